import { getInRadiusSiteData, getOutRadiusSiteData } from '@/features/attendance';
import { getLatLong } from '@/services/geofence';
import { load, type Outcome } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { isLoading } from '@/store/selectors';
import type { Site } from '@/store/types';

/** "" is the signed-in person. */
export const siteListKey = (empId: string) => `empSiteList ${empId}`;

/** The sites at which an employee can take leave, those around the phone first. Without a position there are none. */
export const getEmpSiteList = ({ empId }: { empId: string }): AppThunk<Promise<Outcome<Site[]>>> =>
  load({
    name: 'Sites of an employee',
    key: siteListKey(empId),
    kinds: {
      load: actionTypes.EMP_SITE_LIST_LOAD,
      data: actionTypes.EMP_SITE_LIST_DATA,
      error: actionTypes.EMP_SITE_LIST_ERROR,
    },
    record: siteListKey(empId),
    async ask() {
      const { latitude, longitude } = await getLatLong();
      const query = { latitude, longitude, empId };
      const answers = await Promise.all([getInRadiusSiteData(query), getOutRadiusSiteData(query)]);
      if (answers.every(({ sites }) => !sites)) throw new Error('No sites could be loaded');
      return answers.flatMap(({ sites = [] }) => sites);
    },
    toPayload: (sites) => ({ empId, sites }),
  });

/** Loads the signed-in person's sites, unless they are loaded or on their way. */
export const needEmpSiteList = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  if (!state.leaves.empSiteArray[''] && !isLoading(state, 'leaves', siteListKey(''))) void dispatch(getEmpSiteList({ empId: '' }));
};
