import { http } from '..';

/** Holds the answer to the next call back until the returned function is called. The test spies on `http.request`. */
export function holdAnswer(data: unknown) {
  let release = () => undefined as void;
  jest.mocked(http.request).mockReturnValueOnce(new Promise((resolve) => (release = () => resolve({ data }))));
  return release;
}
