/**
 * In a browser the sandbox is whatever origin served the page.
 */
export const sandboxHost = () => window.location.origin;
