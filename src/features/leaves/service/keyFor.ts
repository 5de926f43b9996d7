/** Gives each employee's load a key of its own; "" is the signed-in person. */
export const keyFor = (key: string, empId: string) => (empId ? `${key} ${empId}` : key);
