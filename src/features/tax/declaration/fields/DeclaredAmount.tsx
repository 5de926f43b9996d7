import { memo } from 'react';
import { useAppDispatch } from '@/store';
import type { Edit } from '@/store/types';
import { updateTaxDeclarationStates } from '../../service/declaration';
import { DeclaredApproved } from './DeclaredApproved';

type Shown = Omit<Parameters<typeof DeclaredApproved>[0], 'onChangeText'>;

/** An amount of the draft. Of the forty on the page only the one that is typed into is drawn again. */
export const DeclaredAmount = memo(function DeclaredAmount({ type, field, ...shown }: Shown & Pick<Edit, 'type' | 'field'>) {
  const dispatch = useAppDispatch();
  return (
    <DeclaredApproved {...shown} onChangeText={(value) => dispatch(updateTaxDeclarationStates({ type, field, value }))} />
  );
});
