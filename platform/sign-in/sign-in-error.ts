/** Why a service didn't tell who somebody is. `status` is the service's own word for it. */
export class SignInError extends Error {
  constructor(
    message: string,
    readonly status?: string,
  ) {
    super(message);
  }
}
