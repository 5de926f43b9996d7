/** @jest-environment node */
import { sandboxValues as settings } from '../src/platform/config/keys';
import { startSandbox } from './index';
import { send } from './testing';

test('a ticket is found by its employee, and rated only while the support persona asks', async () => {
  const { url, close } = await startSandbox({ port: 0 });
  // The key can be replaced for a single call, which lets the test act as the rating user or with
  // a wrong key.
  const ask = (method: string, path: string, body?: object, key: string = settings.ZENDESK_KEY) =>
    send(`${url}/desk${path}`, { method, headers: { Authorization: `Basic ${key}` }, body });
  // Gives the ids of the employee's tickets in one status, in the order of the answer: the new
  // 9004 comes before 9001.
  const find = async (status: string) => {
    const query = encodeURIComponent(`custom_field_${settings.ZENDESK_FIELD_EMPLOYEE_CODE}:emp-asha status:${status} `);
    return (await ask('GET', `/search?query=${query}`)).body.results.map(({ id }: { id: number }) => id);
  };
  const custom_fields = [{ id: Number(settings.ZENDESK_FIELD_EMPLOYEE_CODE), value: 'emp-asha' }];
  const ticket = { requester: { name: 'Asha', email: 'asha@demo.invalid' }, comment: { body: 'Help' }, tags: [], custom_fields };
  // No status was sent; a new ticket starts as open.
  expect((await ask('POST', '/tickets', { ticket })).body.ticket).toMatchObject({ id: 9004, status: 'open' });
  expect(await find('open')).toEqual([9004, 9001]);
  expect(await find('solved')).toEqual([9002]);

  const rate = () =>
    ask('POST', '/tickets/9002/satisfaction_rating', { satisfaction_rating: { score: 'bad' } }, settings.ZENDESK_DUMMY_USER_TOKEN);
  // Changing the requester's name is the switch for ratings: 9002 refuses one until the support
  // persona is its requester.
  const requester = (name: string) => ask('PUT', '/tickets/9002', { ticket: { requester: { name, email: 'x@demo.invalid' } } });
  expect((await rate()).status).toBe(403);
  await requester('QeltuSupport');
  expect((await rate()).status).toBe(200);
  // Giving the ticket back to the employee must not lose the rating.
  expect((await requester('Asha')).body.ticket.satisfaction_rating).toEqual({ score: 'bad' });
  expect((await ask('GET', '/search?query=x', undefined, 'wrong')).status).toBe(401);
  await close();
});
