/*
 * Checks that a `memo` component reloads with its newest properties, once when its subject is
 * among those told, and no more after it is unmounted.
 */
import { render } from '@testing-library/react-native';
import { memo } from 'react';
import { tellChanged, useReloadAfterChange } from './changes';

it('loads what is shown now, also in a component that is drawn only for other properties', () => {
  const reload = jest.fn();
  const List = memo(function List({ site }: { site: string }) {
    useReloadAfterChange('logs', () => reload(site));
    return null;
  });
  const view = render(<List site="north" />);
  view.rerender(<List site="south" />);
  tellChanged('leaves', 'logs');
  view.unmount();
  tellChanged('logs');
  expect(reload.mock.calls).toEqual([['south']]);
});
