/** What the promise gives, or a failure when it gives nothing within the time, in milliseconds. */
export function inTime<T>(promise: Promise<T>, time: number): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('Timed out')), time);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
