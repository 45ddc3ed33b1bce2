/*
 * Shows the dialog in several shapes, filled with the sample texts at the top. In all cases but
 * the last, `ExampleOpener` hands over whether the dialog is shown and a function that closes it,
 * which the dialog gets as its `onClose`. `LowerGoesFirst` keeps its own state instead, because
 * its two layers have to open and close independently of each other.
 */
import { useState } from 'react';
import { ExampleOpener } from 'modules/ui/ExampleOpener';
import type { Examples } from 'modules/ui/examples';
import { BottomSheet } from './BottomSheet';
import { Button } from '../buttons/Button';
import { Modal, ModalBody, ModalFooter, ModalHeader } from './Modal';
import { Popover } from './Popover';

/**
 * Each text is also the React key of its section in `Answers`, so no two may be alike.
 */
const questions = [
  'What should I wear?',
  'Can we start earlier?',
  'What if it rains?',
  'Is lunch part of it?',
  'Where do we meet?',
];
const answer =
  'Your host writes to you before the day and knows the city in every weather. Ask whatever you like: plans can change until the evening before.';

const beforeButton = { margin: '0.5rem 0 1.5rem' };

const Answers = () =>
  questions.map((question) => (
    <section key={question} style={{ maxWidth: '40rem', marginBottom: '1.5rem' }}>
      <h3>{question}</h3>
      <p>{answer}</p>
    </section>
  ));

/** The sheet below goes first, and the page stays held until the dialog goes too. */
function LowerGoesFirst() {
  // The three buttons lead from the sheet alone to both layers and then to the dialog alone. At
  // that last step `layers.ts` still counts one overlay and keeps the page held; closing the
  // dialog releases it. The dialog was opened from a button in the sheet, which goes with it, so
  // the sheet's own opener is passed on to the dialog and the focus ends on "Change the day".
  const [open, setOpen] = useState({ sheet: false, modal: false });
  // The dialog stands beside the sheet, not in it: a sheet that isn't shown renders nothing, so a
  // dialog among its children would go at the same moment.
  return (
    <>
      <Button size="S" invertedBorder onClick={() => setOpen({ sheet: true, modal: false })}>
        Change the day
      </Button>
      <BottomSheet show={open.sheet} onClose={() => setOpen({ ...open, sheet: false })}>
        <h2>Another day?</h2>
        <p style={beforeButton}>Noor is free on Saturday.</p>
        <Button onClick={() => setOpen({ sheet: true, modal: true })}>Ask Noor</Button>
      </BottomSheet>
      <Modal show={open.modal} onClose={() => setOpen({ ...open, modal: false })}>
        <ModalBody>
          <h2>Noor has your question</h2>
          <p style={beforeButton}>You usually hear from her within two hours.</p>
          <Button invertedBorder onClick={() => setOpen({ sheet: false, modal: true })}>
            Put the sheet away
          </Button>
        </ModalBody>
      </Modal>
    </>
  );
}

/**
 * Each of these dialogs holds a heading, which becomes its name for screen readers; where there
 * are several the first one counts, so the title in the header goes before the questions. In the
 * case with a popover, Escape closes one layer at a time: the popover answers when the key comes
 * up, and the dialog, which wasn't on top when it went down, waits for the next press.
 */
export default {
  title: 'Modal',
  cases: {
    'header, body and footer': (
      <ExampleOpener label="Good to know">
        {(show, close) => (
          <Modal show={show} onClose={close}>
            <ModalHeader hasBorder>
              <h2>Good to know</h2>
            </ModalHeader>
            <ModalBody>
              <Answers />
            </ModalBody>
            <ModalFooter>
              <Button gradient fullWidth onClick={close}>
                Got it
              </Button>
            </ModalFooter>
          </Modal>
        )}
      </ExampleOpener>
    ),
    'a long title and two buttons': (
      <ExampleOpener label="Verfügbarkeit">
        {(show, close) => (
          <Modal show={show} onClose={close}>
            <ModalHeader hasBorder>
              <h2>Verfügbarkeit und Vorlaufzeiten für mehrtägige Veranstaltungen bearbeiten</h2>
            </ModalHeader>
            <ModalBody>{answer}</ModalBody>
            <ModalFooter>
              <Button invertedBorder onClick={close}>
                Noch nicht, zurück!
              </Button>
              <Button gradient onClick={close}>
                Änderungen speichern
              </Button>
            </ModalFooter>
          </Modal>
        )}
      </ExampleOpener>
    ),
    'body alone': (
      <ExampleOpener label="Saved">
        {(show, close) => (
          <Modal show={show} onClose={close}>
            <ModalBody>
              <h2>Saved for later</h2>
              <p style={beforeButton}>You find it among your favourites.</p>
            </ModalBody>
          </Modal>
        )}
      </ExampleOpener>
    ),
    fullscreen: (
      <ExampleOpener label="All questions">
        {(show, close) => (
          <Modal show={show} onClose={close} fullscreen>
            <ModalHeader hasBorder>
              <h2>All questions</h2>
            </ModalHeader>
            <ModalBody>
              <Answers />
            </ModalBody>
            <ModalFooter>
              <Button gradient onClick={close}>
                Back to the tour
              </Button>
            </ModalFooter>
          </Modal>
        )}
      </ExampleOpener>
    ),
    'a popover in it': (
      <ExampleOpener label="Ask the host">
        {(show, close) => (
          <Modal show={show} onClose={close}>
            <ModalBody style={{ minHeight: '25rem' }}>
              <h2>Ask Noor</h2>
              <p style={beforeButton}>When would you like to go?</p>
              <ExampleOpener label="Any time">
                {(isChoosing, choose) => (
                  <Popover show={isChoosing} name="exampleTimes" noBackdrop onClose={choose}>
                    <div style={{ display: 'grid', gap: '0.5rem', padding: '1rem' }}>
                      {['Morning', 'After lunch', 'At sunset'].map((time) => (
                        <Button key={time} size="S" inverted onClick={choose}>
                          {time}
                        </Button>
                      ))}
                    </div>
                  </Popover>
                )}
              </ExampleOpener>
            </ModalBody>
          </Modal>
        )}
      </ExampleOpener>
    ),
    'over a sheet': <LowerGoesFirst />,
  },
} satisfies Examples;
