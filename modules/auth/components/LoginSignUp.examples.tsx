/*
 * Shows the log-in and sign-up panel in three states, from its bare default to one with every
 * option on and a button for guests.
 */
import type { Examples } from 'modules/ui/examples';
import { LoginSignUp } from './LoginSignUp';

export default {
  title: 'LoginSignUp',
  cases: {
    'where an account is needed': <LoginSignUp />,
    'on its log-in': <LoginSignUp showLoginInitially />,
    'with everything that a sign-up can ask, and a way around it': (
      <LoginSignUp
        options={{ gender: true, firstname: true, lastname: true, country: true, phoneNumber: true }}
        onLoginAsGuest={() => {}}
      />
    ),
  },
} satisfies Examples;
