/*
 * Checks that a typed comment survives closing and reopening the same request, and that another
 * request starts with its own remark.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ApprovalLogItem } from '@/store/types';
import { useDetail } from './useDetail';

const request = (logId: string, othersRemark = '') => ({ logId, othersRemark }) as ApprovalLogItem;

it('keeps a comment for the request whose decision has failed, and for no other', () => {
  const { result } = renderHook(useDetail);
  const open = (item: ApprovalLogItem) => {
    // Closes before opening, as a decision would, because the comment must outlive the closed
    // sheet.
    act(() => result.current.onCloseBottomSlider());
    act(() => result.current.onOpen(item));
    return result.current.message;
  };
  expect(open(request('asha', 'Forgot'))).toBe('Forgot');
  act(() => result.current.setMessage('Seen at the gate'));
  expect(open(request('asha', 'Forgot'))).toBe('Seen at the gate');
  expect(open(request('imran'))).toBe('');
});
