/**
 * For calls to outside services that nobody waits for. They may throw at once or reject later, and
 * neither may reach the caller.
 */
export function unwatched(call: () => unknown): void {
  new Promise(resolve => {
    resolve(call());
  }).catch((error: unknown) => console.log('An outside service refused a call', error));
}
