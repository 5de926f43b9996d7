// Here lists need no help to fill in time.
export {};
