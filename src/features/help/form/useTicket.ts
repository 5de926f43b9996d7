import { useTranslate } from '@/languages';
import { useSending } from '@/ui/kit/page/useSending';
import { askerOf } from '../desk/askerOf';
import { createTicket } from '../desk/createTicket';
import { issueTypeOf } from '../desk/issueTypes';
import { getZendeskData } from '../desk/newTicket';
import { onPressSubmit, onPressSubmitError } from '../pageEvents';
import { isComplete } from './fields';
import { useLeaveForHome } from './useLeaveForHome';
import type { useQueryForm } from './useQueryForm';

/** Raises what the form asks as a ticket, and closes the form after a success. */
export function useTicket({ values, userData, sites, isValid }: ReturnType<typeof useQueryForm>) {
  const translate = useTranslate();
  const leaveForHome = useLeaveForHome();
  const issue = issueTypeOf(values.module, values.subCategory);
  const sending = useSending(async () => {
    if (!issue) return;
    onPressSubmit(values.module, issue.name);
    const asker = { ...askerOf(userData), email: values.email, company: values.company, phoneNumber: values.mobileNumber };
    // A site that was picked under attendance also says with another module where the person works.
    const question = { module: values.module, issue, description: values.description || 'NA', siteName: values.site };
    const { data } = await createTicket(getZendeskData(asker, question));
    if (data?.ticket?.id) return leaveForHome();
    onPressSubmitError(values.module, values.subCategory);
    return { error: translate('fendra_app.helpAndSupport.submit_error') };
  });
  return { ...sending, canSend: !!issue && isValid && isComplete(values, sites.names.length > 0) };
}
