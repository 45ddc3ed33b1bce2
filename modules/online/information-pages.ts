/** What there is to read about online experiences, by its place in addresses. */
export const INFORMATION_PAGES = {
  faq: {
    title: 'F.A.Q.',
    question: 'Frequently asked questions',
    text: 'We are here to help! Find the answers to all frequently asked questions.',
  },
  help: {
    title: 'Help',
    question: 'Help me out',
    text: 'Have other questions? We’d be delighted to help.',
  },
  'how-it-works': {
    title: 'How it works',
    question: 'How does it work?',
    text: 'You can book in three simple steps. Find out how here!',
  },
} as const;
