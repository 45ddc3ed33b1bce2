/*
 * Writes to hosts and to a travel expert, and checks that words typed before signing up or logging
 * in arrive once. What was typed has to survive reloads, a detour through the login and a failed
 * sending, and must not go out again by itself. The page alone can't prove that, so `messagesTo`
 * asks the backend which messages it holds for a contact, and the tests compare the whole list: an
 * empty one means nothing was sent, and a double would show as a second entry.
 */
import type { Page } from '@playwright/test';
import type { ChatPage } from 'core/records/message';
import { expect, logIn, test } from '../walk';

const PRATI = '/experience/a-family-eats-its-way-through-prati-5168d97d/';
/**
 * Both the experience above and the host's page in the second test write to this account.
 */
const HOST = '9e216b6c-0000-4000-8000-00009e216b6c';

const EXPERT = 'a0000000-0000-4000-8000-000000000013';

/** What the account has written to somebody, as the backend keeps it. */
async function messagesTo(page: Page, contactId: string) {
  const { hits } = (await (await page.request.get(`/api/v2/chat/${contactId}/0/20`)).json()) as ChatPage;
  // A message with parameters may carry its words there; otherwise they are taken from the body.
  // An empty text in the parameters is kept, since `??` passes over only null and undefined.
  return hits.map(({ body, parameters }) => parameters?.message ?? body);
}

/**
 * Needs the sign-up form to be open already. Submitting it also lets the waiting request go out,
 * so callers look for the result of the sending next.
 */
async function signUp(page: Page) {
  await page.getByTestId('SignupEmail').fill('maya@example.com');
  await page.getByTestId('SignupFirstname').fill('Maya');
  await page.getByTestId('SignupLastname').fill('Chen');
  await page.getByTestId('SignupPassword').fill('open-sesame');
  await page.getByTestId('SignupSubmit').click();
}

test('a visitor asks for an offer, signs up on the way and finds the request in the conversation @phone', async ({ page }) => {
  await page.goto(`${PRATI}?adults=2&children=1&origin=plan`);
  // The page may hold this button more than once, and a hidden copy could never be clicked, so
  // only visible ones are considered.
  await page.getByTestId('contactButton').locator('visible=true').first().click();
  await expect(page.getByTestId('openAdultsSelector')).toHaveText('2 Adults');
  await page.getByLabel(/customize/).fill('No mushrooms');
  await page.getByTestId('requestPO').click();
  // The first press sends nothing: the question about the group is still open, and the focus moves
  // there.
  await expect(page.getByLabel(/traveling with/)).toBeFocused();
  await page.getByLabel(/traveling with/).fill('My sister');
  await page.getByTestId('openTimePicker').click();
  await page.getByTestId('timesList').getByText('16:00').click();
  // The draft has to outlive the page, including the time, which was picked from a list and not
  // typed.
  await page.reload();
  await expect(page.getByLabel(/customize/)).toHaveValue('No mushrooms');
  await expect(page.getByTestId('openTimePicker')).toHaveText('16:00');

  await page.getByTestId('requestPO').click();
  await expect(page.getByTestId('SignupForm')).toBeVisible();
  // Reloaded in the middle of signing up, so the request can't be kept in the memory of the page
  // alone.
  await page.reload();
  await signUp(page);
  await expect(page.getByRole('heading', { name: 'Message Sent' })).toBeVisible();
  // The numbers of travelers stay in the address, while `origin=plan` has to be gone.
  await expect(page).toHaveURL(/\/success\/\?adults=2&children=1$/);
  expect(await messagesTo(page, HOST)).toEqual(['Things I’d like to see:\nNo mushrooms\n\nMy group:\nMy sister']);
  await page.getByRole('button', { name: 'Go to your inbox' }).click();
  await expect(page.getByRole('log').getByText('No mushrooms')).toHaveCount(1);
});

test('what couldn’t be sent stays, and goes out once when somebody sends it again', async ({ page, fail, recover }) => {
  await logIn(page);
  await page.goto('/host/alessia-rinaldi/contact/ask-question/');
  const question = page.getByRole('textbox');
  await question.fill('Do you know a vegan place?');
  await fail({ path: '/api/v1/messages', status: 500 });
  await page.getByTestId('requestPO').click();
  await expect(page.getByRole('alert').getByText('Could not send this message')).toBeVisible();
  await expect(question).toHaveValue('Do you know a vegan place?');
  // The fault is lifted before going forward, so that a message sent by mistake would now really
  // arrive and be noticed.
  await recover();
  // The failure has led back to the form, so the step of sending lies ahead in the history. Going
  // there again must not send anything, which the empty list below confirms.
  await page.goForward();
  await page.waitForTimeout(1000); // it leads back to the form
  await page.reload();
  await expect(question).toHaveValue('Do you know a vegan place?');
  expect(await messagesTo(page, HOST)).toEqual([]);

  // Ends the session behind the page's back; the reload then shows the form to a visitor who has
  // to log in before sending.
  await page.request.post('/api/v1/authentication/logout');
  await page.reload();
  await page.getByTestId('requestPO').click();
  await page.getByTestId('LoginLink').click();
  await page.getByTestId('LoginEmail').fill('guest@example.com');
  await page.getByTestId('LoginPassword').fill('local-only');
  await page.getByTestId('LoginSubmit').click();
  await expect(page.getByRole('heading', { name: 'Message Sent' })).toBeVisible();
  expect(await messagesTo(page, HOST)).toEqual(['Do you know a vegan place?']);
  await page.goBack();
  // Once the message is sent its draft is dropped, so going back doesn't invite the guest to send
  // it twice.
  await expect(question).toHaveValue('');
});

test('words to the travel expert reach the conversation, which says when they couldn’t be sent', async ({
  page,
  fail,
  recover,
}) => {
  await page.goto('/personalize/?country=italy&city=rome');
  const message = page.getByLabel('Send Lotte a message');
  const send = page.getByRole('button', { name: 'Send', exact: true });
  await expect(send).toBeDisabled();
  await message.fill('Only by train, please');
  await send.click();
  await page.getByTestId('LoginLink').click();
  await expect(page).toHaveURL('/personalize/login/?country=italy&city=rome');
  // The message has to stay beside the login form, even after a reload.
  await page.reload();
  await expect(message).toHaveValue('Only by train, please');

  // Set before logging in, because the message goes out as soon as the login succeeds.
  await fail({ path: '/api/v1/messages', status: 500 });
  await page.getByTestId('LoginEmail').fill('guest@example.com');
  await page.getByTestId('LoginPassword').fill('local-only');
  await page.getByTestId('LoginSubmit').click();
  await expect(page.getByText('Could not send this message')).toBeVisible();
  await recover();
  await page.reload();
  const conversation = page.getByRole('log');
  // After the reload the unsent message still stands in the conversation, with its own button to
  // send it again.
  await conversation.getByRole('button', { name: 'Send again' }).click();
  await expect(page.getByText('Could not send this message')).toBeHidden();
  await expect(conversation.getByText('Only by train, please')).toHaveCount(1);
  // The conversation may show the text before the backend holds it, so the backend is polled. The
  // city from the address, `city=rome`, is added below the visitor's words.
  await expect.poll(() => messagesTo(page, EXPERT)).toEqual(['Only by train, please\nCity: Rome']);
});
