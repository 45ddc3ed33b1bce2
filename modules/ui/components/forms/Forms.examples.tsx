/*
 * Shows a form built on useForm in the states it can pass through: faulty fields, sending, failure
 * and success. The hook supplies the props of the form and its fields, and the page swaps the form
 * for a greeting once sending has succeeded.
 */
import type { Examples } from 'modules/ui/examples';
import { Input } from '../inputs/Input';
import { PasswordInput } from '../inputs/PasswordInput';
import { SubmitButton } from './SubmitButton';
import { useForm } from './use-form';
import { ValidationError } from './ValidationError';

const wait = () => new Promise((resolve) => setTimeout(resolve, 1000));

/** Sending takes a second and fails, unless the name is Noor. */
function Example() {
  const form = useForm({
    start: { name: '', password: '' },
    // Null means that nothing is wrong. Seven characters get the text, eight pass, and send runs
    // only when both are null.
    check: ({ name, password }) => ({
      name: name ? null : 'Tell us your name',
      password: password.length < 8 ? 'At least 8 characters' : null,
    }),
    async send({ name }) {
      await wait();
      // A rejected promise is how a failure reaches the hook, which keeps the typed values for
      // another try.
      if (name !== 'Noor') throw new Error('Nobody reads this');
    },
  });
  if (form.isSent) return <p>Welcome, Noor.</p>;
  return (
    <form {...form.props}>
      <Input {...form.field('name')} labelName="Name" placeholder="Name" />
      <PasswordInput {...form.field('password')} autoComplete="new-password" />
      <ValidationError error={form.error} />
      <SubmitButton text="Send" loading={form.isSending} />
    </form>
  );
}

export default {
  title: 'Forms',
  cases: { 'A form: wrong, on its way, refused, sent': <Example /> },
} satisfies Examples;
