/*
 * Chooses between the manager's and the employee's view of a resignation and frames it with the
 * matching header. useResignationRequest supplies the role, the record, the rules and the loading
 * state, and both views take the same props.
 */
import { HelpAndSupportHeader } from '@/ui/kit/header/HelpAndSupportHeader';
import { AboveKeyboard } from '@/ui/kit/page/AboveKeyboard';
import { Page } from '@/ui/kit/page/Page';
import { officialStyles } from '../shared/officialStyles';
import { DetailHeader } from './DetailHeader';
import { OwnRequest } from './OwnRequest';
import { ReporteeRequest } from './ReporteeRequest';
import { useResignationRequest } from './useResignationRequest';

/** A resignation: the employee asks for it, changes it or takes it back, and the manager accepts it. */
export default function SeparationRequestPage() {
  const { isManager, record, rules, loads } = useResignationRequest();
  // The capital letter is needed, as JSX would read a lower-case name as a built-in element.
  const Request = isManager ? ReporteeRequest : OwnRequest;
  return (
    <Page
      header={
        isManager ? (
          <DetailHeader firstName={record.firstName} lastName={record.lastName} defaultRole={record.defaultRoleName} />
        ) : (
          <HelpAndSupportHeader title="Separation request" headerContaionerStyle={officialStyles.header} />
        )
      }
    >
      <AboveKeyboard>
        <Request record={record} rules={rules} loads={loads} />
      </AboveKeyboard>
    </Page>
  );
}
