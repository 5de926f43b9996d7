import { getEmpFormattedData, getEmpFormattedDetails, getFormattedFilter } from './employees';
import { getShiftTiming } from './shiftTiming';

const mobile = (contact: string, isPrimary: boolean) => ({ type: 'MOBILE' as const, contact, isPrimary });
const row = { nameInLowerCase: 'asha rao', contacts: [mobile('1', false), mobile('2', true), mobile('3', true)] };

it('shapes the rows of both services, and tells a missing face from an unknown one', () => {
  const empFaceObj = { asha: 'faces/asha.jpg', neha: '' };
  const ofEmployees = { defaultRoleName: 'defaultRole', empId: 'uuid' } as const;
  const empList = [{ ...row, uuid: 'asha', defaultRole: 'Guard' }, { uuid: 'neha' }, { uuid: 'imran' }, null];
  const rows = getEmpFormattedData({ empList, requiredKeys: ofEmployees, empFaceObj });
  expect(rows[0]).toMatchObject({ empId: 'asha', roleName: 'Guard', contactNumber: '2', isSuspended: false });
  expect(rows.map(({ empFace }) => empFace)).toEqual(['faces/asha.jpg', '', undefined, undefined]);
  expect(rows[3]).toMatchObject({ empId: '', nameInLowerCase: '', contactNumber: '' });

  const ofAttendance = { defaultRoleName: 'defaultRoleName', empId: 'empId' } as const;
  const listed = { ...row, empId: 'asha', defaultRoleName: 'Guard', contacts: [mobile('1', false)] };
  expect(getEmpFormattedData({ empList: [listed], requiredKeys: ofAttendance, empFaceObj, isFacePending: true })).toEqual([
    expect.objectContaining({ empId: 'asha', roleName: 'Guard', contactNumber: '', empFace: '' }),
  ]);
});

it("sorts an employee's tags into default and others", () => {
  const tag = (uuid: string, category: 'geographical' | 'functional') => ({ uuid, category, name: uuid, type: '', orgId: '' });
  const [north, south, guard] = [tag('north', 'geographical'), tag('south', 'geographical'), tag('guard', 'functional')];
  const tags = { north, south, guard };
  const details = getEmpFormattedDetails({ uuid: 'asha', defaultLocation: 'north', defaultRole: 'gone' }, {}, tags);
  expect(details).toMatchObject({ defaultLocation: north, otherSite: [south], defaultRole: {}, otherRole: [guard], empFace: '' });
  expect(getEmpFormattedDetails({}, undefined, {})).toMatchObject({ empFace: undefined, otherSite: [], defaultLocation: {} });
  expect(getFormattedFilter([{ uuid: 'a' }, null])).toEqual([{ uuid: 'a', name: '', type: '', category: '', orgId: '' }]);
});

it('writes the times of a shift', () => {
  const startTime = { hours: 9, minutes: 0, period: 'PM' } as const;
  expect(getShiftTiming({ startTime, endTime: { hours: 6, minutes: 30 } })).toBe('09:00PM to 06:30AM');
  expect(getShiftTiming({ startTime, formatTo: 'h:mm A' })).toBe('9:00 PM to 12:00 AM');
});
