/** The gem history from its beginning on: the server always wants a first and a last day. */
export const allDays = { startDate: '1999-04-11', endDate: '2099-04-11' };
