/** Lets a view that has gone away leave an answer behind: after `cancel` the promise rejects with {isCanceled: true}. */
export function makeCancelable<Value>(promise: Promise<Value>) {
  let isCanceled = false;
  const refuse = () => {
    if (isCanceled) throw { isCanceled };
  };
  return {
    promise: promise.finally(refuse),
    cancel: () => {
      isCanceled = true;
    },
  };
}
