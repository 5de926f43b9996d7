/*
 * Checks how a page's loads look and behave: what stands in for the content, when a list asks for
 * its next page, how overlapping answers are ordered, and how a form sends and keeps what was
 * typed. Loads come in as plain flags or as promises that a test settles by hand, so each test
 * fixes the order of events itself. One test dispatches to the app's own store, which keeps that
 * state afterwards.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { DeviceContext } from '@/session';
import { store } from '@/store';
import { InputRow } from '../fields/InputRow';
import { Empty } from './Empty';
import { Form } from './Form';
import type { FurtherPages, Loads } from './loads';
import { PageBody } from './PageBody';
import { PagedList } from './PagedList';
import { useFields } from './useFields';
import { useLoads } from './useLoads';
import { usePages } from './usePages';

interface Guard {
  id: string;
  name: string;
}

const asha = { id: '1', name: 'Asha' };
const imran = { id: '2', name: 'Imran' };

const callbacks = () => ({ onLoad: jest.fn(), onRefresh: jest.fn(), onMore: jest.fn() });
type Callbacks = Record<keyof ReturnType<typeof callbacks>, () => void>;

const Team = (props: Loads & FurtherPages & { rows: readonly Guard[]; hasMore?: boolean } & Callbacks) => (
  <PagedList
    {...props}
    idOf={({ id }) => id}
    renderItem={({ item }) => <Text>{item.name}</Text>}
    empty={<Empty text="Nobody yet" />}
  />
);

/**
 * Shown for 'Internal' and also for a failure without a message; 'Network Error' gives the other
 * text.
 */
const server = 'Our server is feeling a little down.';
const offline = 'No internet connection';
const isLoading = false;

// Loading goes before failure, and failure before emptiness. Rows from before are hidden by
// `isLoading` and `error`, but stay under a `refreshError`; without rows that error takes the
// place of "Nobody yet", since it isn't known that there is nothing.
test.each([
  ['answered', { isLoading }, [asha], ['Asha']],
  ['answered with nothing', { isLoading }, [], ['Nobody yet']],
  ['asked for something else', { isLoading: true }, [asha], []],
  ['failed', { isLoading, error: 'Internal' }, [], [server]],
  ['failed for something else', { isLoading, error: true }, [asha], [server]],
  ['failed for lack of a network', { isLoading, error: 'Network Error' }, [], [offline]],
  ['refreshed in vain', { isLoading, refreshError: 'Network Error' }, [asha], [offline, 'Asha']],
  ['refreshed in vain while empty', { isLoading, refreshError: 'Network Error' }, [], [offline]],
])('a list that %s', (_, loads, rows, shown) => {
  render(<Team {...loads} {...callbacks()} rows={rows} />);
  // The result follows the order of this array, not the order on the screen, so the expected lists
  // above have to name the failure before the row.
  const known = [offline, server, 'Asha', 'Nobody yet'].filter((text) => screen.queryByText(text));
  expect(known).toEqual(shown);
});

test('a failed page shows no content and is asked again', () => {
  const onLoad = jest.fn();
  render(
    <PageBody isLoading={false} error="Internal" onLoad={onLoad}>
      <Text>Net pay</Text>
    </PageBody>,
  );
  expect(screen.queryByText('Net pay')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(onLoad).toHaveBeenCalledTimes(1);
});

test.each(['error', 'refreshError'])('a load whose %s is the lack of a network is asked again when it comes back', (kind) => {
  const onLoad = jest.fn();
  // No `onRefresh` is passed, so for both kinds of failure the call is expected at `onLoad`. The
  // first drawing is offline, which makes the return of the network a change that the page can
  // notice.
  const page = (isConnected: boolean) => (
    <DeviceContext.Provider value={{ isConnected } as never}>
      <PageBody isLoading={false} onLoad={onLoad} {...{ [kind]: 'Network Error' }} />
    </DeviceContext.Provider>
  );
  render(page(false));
  expect(onLoad).not.toHaveBeenCalled();
  screen.rerender(page(true));
  expect(onLoad).toHaveBeenCalledTimes(1);
});

describe('the end of a list', () => {
  // The content is 1250 high and 500 of it is visible, so 750 is the furthest offset: 750 + 500 =
  // 1250.
  const scrollTo = (y: number, height = 1250) => {
    const size = { contentSize: { width: 360, height }, layoutMeasurement: { width: 360, height: 500 } };
    fireEvent.scroll(screen.getByText('Asha'), { nativeEvent: { contentOffset: { x: 0, y }, ...size } });
  };
  // Draws the list in its first load, then lets `show` redraw the same list with other flags. The
  // callbacks stay the same throughout, so `asked` counts from the start of the test.
  const open = () => {
    const calls = callbacks();
    const show = (loads: object) => screen.rerender(<Team rows={[asha]} isLoading={false} hasMore {...loads} {...calls} />);
    render(<Team rows={[]} isLoading {...calls} />);
    return { show, asked: () => calls.onMore.mock.calls.length };
  };

  test('asks for one page at a time, later when it can not be asked for at once', () => {
    const { show, asked } = open();
    const reachEnd = (loads: object) => {
      show(loads);
      // Going back to the top first makes each call a new arrival at the end, not a further scroll
      // there.
      scrollTo(0);
      scrollTo(750);
      return asked();
    };
    expect(reachEnd({ isLoadingMore: true })).toBe(0);
    expect(reachEnd({ isRefreshing: true })).toBe(0);
    expect(reachEnd({ hasMore: false })).toBe(0);
    show({});
    // Nobody scrolls here: the list still stands at 750 from the refused tries, and hearing its
    // size again is enough to ask for the page.
    fireEvent(screen.getByText('Asha'), 'contentSizeChange', 360, 1250);
    expect(asked()).toBe(1);
    expect(reachEnd({ moreError: 'Internal' })).toBe(2);
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    expect(asked()).toBe(3);
  });

  test('asks once for whoever scrolls on there, also for a page that fails', () => {
    const { show, asked } = open();
    const scrolled = (y: number) => {
      scrollTo(y);
      return asked();
    };
    show({});
    expect(scrolled(100)).toBe(0);
    // 749 + 500 = 1249 is one short of the end, which is near enough to ask. The step to 750
    // belongs to the same arrival and adds nothing.
    expect(scrolled(749)).toBe(1);
    expect(scrolled(750)).toBe(1);
    show({ moreError: 'Internal' });
    // The failure shows a button for trying again, and scrolling on near the end must not repeat
    // the request by itself.
    expect(scrolled(749)).toBe(1);
    // One layout tells of new rows and of the row below them, before the list is drawn again.
    fireEvent(screen.getByText('Asha'), 'contentSizeChange', 360, 1300);
    fireEvent(screen.getByRole('button', { name: 'Try again' }), 'layout');
    // The content has grown from 1250 to 1300, which counts as a new end, so one more page is
    // asked for. Two events tell of it, yet the count rises from 1 to 2, not to 3.
    expect(asked()).toBe(2);
  });
});

describe('a list kept by its screen', () => {
  type Answer = { rows: Guard[]; hasMore: boolean };
  const open = () => {
    // Holds the questions in the order they were asked, each with the means to settle it, so a
    // test can answer a later one first.
    const asked: { page: number; answer(rows: Guard[]): Promise<void>; fail(): Promise<void> }[] = [];
    const ask = (page: number) =>
      new Promise<Answer>((resolve, reject) =>
        asked.push({
          page,
          answer: (rows) => act(async () => resolve({ rows, hasMore: true })),
          fail: () => act(async () => reject(new Error('Network Error'))),
        }),
      );
    function Screen() {
      const pages = usePages(ask);
      return (
        <>
          <Team {...pages} />
          {(['onRefresh', 'onLoad', 'onMore'] as const).map((name) => (
            <Text key={name} onPress={pages[name]}>
              {name}
            </Text>
          ))}
        </>
      );
    }
    render(<Screen />);
    const names = () => screen.queryAllByText(/Asha|Imran|Neha/).map(({ props }) => props.children);
    return { asked, names, run: (name: 'onRefresh' | 'onLoad' | 'onMore') => act(async () => fireEvent.press(screen.getByText(name))) };
  };

  test('adds pages, puts a row that comes again in its old place and asks a failed page again', async () => {
    const { asked, names, run } = open();
    // Nothing has been asked yet, but the hook starts with `isLoading` true, so the list doesn't
    // claim to be empty.
    expect(screen.queryByText('Nobody yet')).toBeNull();
    await run('onRefresh');
    await asked[0].answer([asha, imran]);
    await run('onMore');
    // Page 2 is still on its way, so this second call is dropped. That makes `asked[2]` below the
    // retry.
    await run('onMore');
    await asked[1].fail();
    expect(names()).toEqual(['Asha', 'Imran']);
    // The failure has closed the question and added no page, so the next number is again 1 + 1 =
    // 2.
    await run('onMore');
    await asked[2].answer([{ id: '1', name: 'Asha Rao' }, { id: '3', name: 'Neha' }]);
    // `usePages` merely joins its pages, so four rows reach the list, two of them with id '1'. The
    // list keeps one per id: the newer content in the older place.
    expect(names()).toEqual(['Asha Rao', 'Imran', 'Neha']);
    expect(asked.map(({ page }) => page)).toEqual([1, 2, 2]);
  });

  test('a refresh overtakes a further page, which never overtakes it', async () => {
    const { asked, names, run } = open();
    await run('onRefresh');
    await asked[0].answer([asha]);
    await run('onMore');
    await run('onRefresh');
    // Dropped, because the refresh is still open; a refresh in turn doesn't wait for an open page.
    await run('onMore');
    expect(asked.map(({ page }) => page)).toEqual([1, 2, 1]);
    await asked[2].answer([imran]);
    // The refresh has replaced this question, so its late answer changes nothing and Asha doesn't
    // come back.
    await asked[1].answer([asha]);
    expect(names()).toEqual(['Imran']);
  });

  test('what was there before never shows for another question', async () => {
    const { asked, names, run } = open();
    await run('onRefresh');
    await asked[0].answer([asha]);
    // `onLoad` empties the list before it asks. The failure then finds no pages and is kept as
    // `error`, not as `refreshError`, so it fills the page.
    await run('onLoad');
    expect(names()).toEqual([]);
    await asked[1].fail();
    expect(names()).toEqual([]);
    screen.getByText(offline);
  });
});

test('a load that nobody has asked for is awaited, or needs a network', () => {
  // Mounts the hook anew each time over the same store, so the last reading sees what was
  // dispatched before it.
  const read = (isConnected: boolean) =>
    renderHook(() => useLoads('payroll', { first: ['payslip', 'profile'], refresh: 'payslipRefresh' }), {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>
          <DeviceContext.Provider value={{ isConnected } as never}>{children}</DeviceContext.Provider>
        </Provider>
      ),
    }).result.current;
  // Neither key has an entry in the store yet. With a network that counts as loading, without one
  // as a failure, so nobody waits for a load that can't begin.
  expect(read(true)).toMatchObject({ isLoading: true, error: false });
  expect(read(false)).toMatchObject({ isLoading: false, error: 'Network Error' });
  act(() => {
    store.dispatch({ type: 'PAYROLL_PAYSLIP', key: 'payslip', payload: {} });
    store.dispatch({ type: 'PAYROLL_PROFILE_ERROR', key: 'profile', payload: 'Internal' });
  });
  // One of the two keys has failed, and that is enough for the whole page to show the failure.
  expect(read(true)).toMatchObject({ isLoading: false, error: 'Internal' });
});

test('a form is sent once; when it is refused, the reason shows and what was typed stays', async () => {
  // The text for the person lies in the answer's `errorMessage`; the error's own message must not
  // show.
  const answer = { status: 409, data: { errorMessage: 'This number is taken' } } as AxiosResponse;
  const refusal = new AxiosError('Request failed with status code 409', '', undefined, undefined, answer);
  const outcomes: ((outcome: { error: unknown }) => void)[] = [];
  const onSubmit = jest.fn(() => new Promise<{ error: unknown }>((resolve) => outcomes.push(resolve)));
  function Correction() {
    const { field, isValid } = useFields({ mobile: '' });
    return (
      <Form submitText="Send" isValid={isValid} onSubmit={onSubmit}>
        <InputRow {...field('mobile')} label="Mobile" regex={/^\d{10}$/} />
      </Form>
    );
  }
  render(<Correction />);
  const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  send();
  // The empty text doesn't match ten digits, so the press must not get through.
  expect(onSubmit).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByLabelText('Mobile'), '9876543210');
  send();
  // The first promise is still pending, so this press has to be ignored.
  send();
  expect(onSubmit).toHaveBeenCalledTimes(1);
  await act(async () => outcomes[0]({ error: refusal }));
  screen.getByText('This number is taken');
  expect(screen.getByLabelText('Mobile').props.value).toBe('9876543210');
  send();
  // The second try is still unanswered, so the reason goes when sending begins, not when it
  // succeeds.
  expect(screen.queryByText('This number is taken')).toBeNull();
  expect(onSubmit).toHaveBeenCalledTimes(2);
});

test('a form takes up what comes late wherever nothing was typed', () => {
  function Contacts({ known }: { known: Record<'phone' | 'email', string> }) {
    const { field } = useFields(known);
    return (['phone', 'email'] as const).map((name) => <InputRow key={name} {...field(name)} label={name} />);
  }
  const shown = () => ['phone', 'email'].map((name) => screen.getByLabelText(name).props.value);
  render(<Contacts known={{ phone: '', email: '' }} />);
  fireEvent.changeText(screen.getByLabelText('phone'), '6000000001');
  screen.rerender(<Contacts known={{ phone: '9000000001', email: 'a@b.in' }} />);
  // Typed values are laid over the starting ones. The typed phone number therefore wins over the
  // late one, while the untouched email takes the late value.
  expect(shown()).toEqual(['6000000001', 'a@b.in']);
});
