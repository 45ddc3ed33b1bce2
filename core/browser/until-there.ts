const PAUSE = 5000;

/** Fetches a part of the program's code, again and again while the network is bad. */
export const untilThere = <Part>(fetchPart: () => Promise<Part>): Promise<Part> =>
  fetchPart().catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return untilThere(fetchPart);
  });
