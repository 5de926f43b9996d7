// Phones need none of this.
export {};
