/** For addresses that a member enters for good: sign-up, password reset, change of address. */
export const emailRegEx = /^[A-Za-z0-9._-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,4}$/;

/** For signing in, with whatever address an account was made long ago. */
export const emailRegEx2 = /^[A-Za-z0-9._%+-]+@[A-Za-z0-9-]+(\.[A-Za-z0-9-]+)+$/;
