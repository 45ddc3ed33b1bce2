/** Asks who is there, in the window of a sign-in service: an answer, or that the window was closed or never opened. */
export const ask = (vendor) =>
  new Promise((resolve) => {
    const page = window.open(`/sandbox/sign-in/${vendor}/`, '_blank', 'width=480,height=640');
    if (!page) return resolve({ refused: 'window' });
    const finish = (answer) => {
      clearInterval(watch);
      window.removeEventListener('message', hear);
      page.close();
      resolve(answer);
    };
    const hear = ({ source, origin, data }) => source === page && origin === window.location.origin && finish(data);
    const watch = setInterval(() => page.closed && finish({ refused: 'closed' }), 200);
    window.addEventListener('message', hear);
  });
