import type { IncomingMessage } from 'node:http';
import { answerOrFail } from '../../sandbox';
import { createControl } from '../../sandbox/control';
import { Call } from '../../sandbox/http/call';
import { answer } from '../../sandbox/http/answer';
import { sites, spareSites } from '../../sandbox/organisation/sites';
import { createWorld } from '../../sandbox/world';
import { Device } from '../native/device';
import { pause } from './time';

const services = 'http://sandbox';
const anyHour = sites.find(({ id }) => id === 'site-annexe')!.shifts[0]!;
// A second site at the gate whose shift may be started at any hour.
spareSites[0]!.shifts = [{ ...anyHour, id: 'shift-store-any', siteId: 'site-store' }];

function toCall(url: string, { method, headers, body }: RequestInit) {
  const all = { ...Object.fromEntries(new Headers(headers)), host: new URL(url).host };
  return new Call({ url, method, headers: all } as unknown as IncomingMessage, Buffer.from(String(body ?? '')));
}

const crew = ['emp-asha', 'emp-karan', 'emp-ravi'];

/** A phone whose services answer in the same process, over a network of its own. */
export class Phone extends Device {
  readonly world = createWorld();
  readonly control = createControl(this.world);
  // All in milliseconds.
  positionTakes = 300;
  /** Each way through the network. */
  networkTakes = 100;
  /** How far its clock is ahead. */
  clockError = 0;
  /** How often each marking reached the service or its fault, by its request id. */
  readonly tries = new Map<string, number>();

  constructor() {
    super(services);
    this.control.setMoreSites(1);
    // They may start at any hour, and no supervisor marks them.
    for (const employee of this.world.organisation.employees)
      if (crew.includes(employee.uuid)) Object.assign(employee, { defaultLocation: 'site-annexe', reportsTo: 'emp-meera' });
  }

  now = () => Date.now() + this.clockError;

  override takeTime = (work: string) => {
    if (/getCurrentPosition/.test(work)) return pause(this.positionTakes);
    return pause(/takePicture/.test(work) ? 600 : /FileSystemFile/.test(work) ? 150 : 4);
  };

  private async travel() {
    await pause(this.networkTakes);
    if (!this.isOnline) throw new Error('Network request failed');
  }

  private async exchange(call: Call) {
    await this.travel();
    const requestId = call.query.get('req_uuid') ?? '';
    this.tries.set(requestId, (this.tries.get(requestId) ?? 0) + 1);
    this.world.lastUse = Date.now(); // or each night would bring a new organisation
    const reply = await answerOrFail(call, this.world);
    await this.travel();
    if (reply === 'silence') return new Promise<never>(() => undefined);
    if (reply === 'cut') throw new Error('Network request failed');
    return reply;
  }

  /** The service's answer, past the network and its faults. */
  reach = (url: string, request: RequestInit) => answer(toCall(url, request), this.world);

  override async send(url: string, request: RequestInit): Promise<Response> {
    const call = toCall(url, request);
    const timeout = new Promise<never>((_, reject) => request.signal?.addEventListener('abort', () => reject(new Error('timeout'))));
    const reply = await Promise.race([this.exchange(call), timeout]);
    const bytes = Buffer.from(reply.body);
    return { status: reply.status, headers: new Map(Object.entries(reply.headers)), arrayBuffer: async () => bytes } as never;
  }
}
