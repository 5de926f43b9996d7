/*
 * Checks that an opened request is forgotten once the list lacks it: when the same request comes
 * back, it doesn't open again by itself.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useListed } from './useListed';

it('closes a request for good once the list is without it', () => {
  const request = { uuid: 'a' };
  const { result, rerender } = renderHook(useListed<typeof request>, { initialProps: [request] });
  act(() => result.current[1](request));
  expect(result.current[0]).toBe(request);
  rerender([]);
  rerender([request]);
  expect(result.current[0]).toBeUndefined();
});
