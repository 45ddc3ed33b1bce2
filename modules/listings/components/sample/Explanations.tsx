/*
 * Holds two explanatory dialogs, one on how applying works and one on why an application was
 * declined. Both hand the caller's page and a fixed path of their own to PathDialog, and keep no
 * open or closed state themselves.
 */
import { Stop, Stops } from 'modules/experience/components/sections/Stops';
import { PathDialog } from 'modules/page/components/PathDialog';
import { ModalBody, ModalHeader } from 'modules/ui/components/layers/Modal';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { Strong } from 'modules/ui/components/text/Strong';

/**
 * Shown in this order, which is the order in which an applicant meets them. The when text doubles
 * as React key, so it must differ between steps.
 */
const STEPS = [
  { when: 'Select an experience', what: 'You can select one or multiple experiences at once.' },
  { when: 'Get response', what: 'We will review your application within 4 working days and inform you via email.' },
  { when: 'Get ready to host', what: 'A training will be arranged if needed.' },
];

/**
 * Spreads a step into Stop, so the field names when and what must match its props. The heading's
 * id is what aria-labelledby refers to; rename both together.
 */
export const RecommendationsHowItWorksModal = ({ page }: { page: string }) => (
  <PathDialog lang="en" page={page} path="how-it-works" aria-labelledby="howItWorks">
    <ModalHeader hasBorder>
      <h1 id="howItWorks">How it works</h1>
    </ModalHeader>
    <ModalBody>
      <Stops>
        {STEPS.map((step) => (
          <Stop key={step.when} {...step} />
        ))}
      </Stops>
    </ModalBody>
  </PathDialog>
);

/**
 * Works like the dialog above, with its own path and heading id, so the two can be opened apart.
 */
export const WhyDeclinedModal = ({ page }: { page: string }) => (
  <PathDialog lang="en" page={page} path="why-declined" aria-labelledby="whyDeclined">
    <ModalHeader hasBorder>
      <h1 id="whyDeclined">Declined application</h1>
    </ModalHeader>
    <ModalBody>
      <Strong>Why was my application declined?</Strong>
      <Paragraph>
        Your application may have been declined due to a larger number of hosts that were assigned to the experience before you.
        Other reasons for decline might be low availability.
      </Paragraph>
      <br />
      <Strong>For more information, please check the email we sent you about declined application.</Strong>
    </ModalBody>
  </PathDialog>
);
