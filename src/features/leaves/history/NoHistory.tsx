/*
 * Fills an empty history with a notice. Its texts depend on whether days are left: either nothing
 * was taken yet, or everything is used up.
 */
import { useTranslate } from '@/languages';
import { Notice } from '@/ui/kit/page/Notice';
import { icons } from '@/ui/pictures';

/** Nothing was applied for in this cycle. */
export function NoHistory({ canApply }: { canApply: boolean }) {
  const translate = useTranslate();
  // The const assertions keep the keys as literal types; as plain strings they would no longer fit
  // what translate takes.
  const [title, advice] = canApply
    ? (['fendra_app.leaves.no_leave_history_found', 'fendra_app.leaves.you_have_not_taken_any_leaves_yet'] as const)
    : (['fendra_app.leaves.x_leaves_left', 'fendra_app.leaves.sorry_you_have_already_utilized_all_your_leaves'] as const);
  return <Notice picture={icons.emptyLog} pictureSize={120} title={translate(title).trim()} text={translate(advice)} />;
}
