/** What whoever starts the backend can put right: they read the text, and no trace of the code. */
export class Advice extends Error {}
