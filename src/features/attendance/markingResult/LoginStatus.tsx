import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useReplace } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { GroupMode } from './GroupMode';
import { LoginStatusSinlge } from './LoginStatusSinlge';
import { SendingFaces } from './SendingFaces';

/** Without a capture, as after a reload, there is nothing to tell: the dashboard opens instead. */
function useWayBack(isNeeded: boolean) {
  const navigation = useNavigation();
  const replace = useReplace();
  useEffect(() => {
    if (!isNeeded) return;
    const isOpenBelow = navigation.getState()?.routes.some(({ name }) => name === 'Tavrel');
    if (isOpenBelow) navigation.navigate('Tavrel');
    else replace('Tavrel');
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only as the screen opens
  }, []);
}

/** What became of a capture from the dashboard. */
export default function LoginStatus() {
  const attendance = useAppSelector(({ dashboard }) => dashboard.attendance);
  // Keeps the record, which the dashboard clears while this screen is still closing.
  const [record, setRecord] = useState(attendance);
  if (attendance.images && attendance !== record) setRecord(attendance);
  useWayBack(!attendance.images);
  if (!record.images) return <SendingFaces />;
  return record.supervisor ? <GroupMode record={record} /> : <LoginStatusSinlge record={record} />;
}
