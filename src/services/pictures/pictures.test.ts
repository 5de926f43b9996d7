/*
 * Runs the picture thunks against the real store, with a set of paths as the disk and a stubbed
 * `http.request`. Each test compares what the store shows with what the disk still holds, as the
 * two must agree after every replacement, failure and logout.
 */
import { http } from '@/session';
import { store } from '@/store';
import { getAllEmpFaceRegFic, getEmployeeFace, getProfilePic, removeFaceAndProfileOnLogout } from '.';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockDisk = new Set<string>();
let mockIsFull = false;

jest.mock('@/platform/files', () => ({
  files: {
    documentPath: (name: string) => `/documents/${name}`,
    listDocuments: async () => [...mockDisk].map((path) => path.replace('/documents/', '')),
    writeBytes: async (path: string) => {
      // Team files carry the employee id in their name, so the id `unlucky` makes just that one
      // write fail.
      if (mockIsFull || path.includes('unlucky')) throw new Error('disk full');
      mockDisk.add(path);
    },
    remove: async (path: string) => void mockDisk.delete(path),
  },
}));

const send = jest.spyOn(http, 'request');
const shown = () => store.getState().dashboard;

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch({ type: 'LOGOUT' });
  mockDisk.clear();
  mockIsFull = false;
  send.mockReset().mockResolvedValue({ data: new ArrayBuffer(4) });
});

it('shows the newest picture and keeps no older one, each kind for itself', async () => {
  await store.dispatch(getEmployeeFace('faces/emp.jpg'));
  await store.dispatch(getProfilePic('profiles/emp.jpg'));
  const { empPic: first } = shown();
  await store.dispatch(getEmployeeFace('faces/emp.jpg'));
  const { empPic, profilePic } = shown();
  // The same address was loaded twice, yet the second file has a name of its own, so deleting the
  // old one can't hit it.
  expect(empPic).not.toBe(first);
  expect([...mockDisk].sort()).toEqual([empPic, profilePic].sort());

  await store.dispatch(removeFaceAndProfileOnLogout());
  expect([shown().empPic, shown().profilePic, mockDisk.size]).toEqual(['', '', 0]);
});

it('keeps the old picture when the new one cannot be loaded or stored', async () => {
  await store.dispatch(getEmployeeFace('faces/emp.jpg'));
  const { empPic } = shown();
  // Only this one call fails; the next load gets its bytes again and fails at the full disk
  // instead.
  send.mockRejectedValueOnce(new Error('Network Error'));
  await store.dispatch(getEmployeeFace('faces/emp.jpg'));
  expect(shown().error.empPic).toBe('Network Error');
  mockIsFull = true;
  await store.dispatch(getEmployeeFace('faces/emp.jpg'));
  expect([shown().empPic, [...mockDisk]]).toEqual([empPic, [empPic]]);
});

it('leaves out the one face of a team that cannot be had', async () => {
  send.mockImplementation(async ({ url }) => {
    if (url?.includes('gone')) throw new Error('404');
    return { data: new ArrayBuffer(4) };
  });
  // One face succeeds, and each other entry drops out elsewhere: at the write, at the fetch, and
  // for want of an address.
  await store.dispatch(getAllEmpFaceRegFic({ asha: 'faces/asha.jpg', unlucky: 'faces/u.jpg', gone: 'faces/gone.jpg', none: '' }));
  expect(store.getState().logs.empFacePicObj).toEqual({ asha: expect.stringContaining('teamsEmpPic-asha-') });
});
