/** A phone moves the focus by itself. */
export const useBoxKeys = (_open: () => void) => ({});

export const useListKeys = () => ({});
