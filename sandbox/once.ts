/** Made when somebody first asks: nothing that takes long may hold up the start. */
export function once<Value>(make: () => Value) {
  let made: { value: Value } | undefined;
  return () => (made ??= { value: make() }).value;
}
