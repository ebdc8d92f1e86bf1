/** A build without a password cannot be unlocked. */
export const isRightPassword = (typed: string, password: string | undefined) =>
  Boolean(password) && typed.toLocaleLowerCase().trim() === password;
