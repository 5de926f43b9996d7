/** The app itself refuses a step. Its message is for the person. */
export class RefusedStep extends Error {}
