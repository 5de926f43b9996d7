export interface Fault {
  /** Any method when absent. */
  method?: string;
  /** Path of the calls; "*" stands for any text. The query counts only when the pattern has a "?". */
  path: string;
  /** How many calls it strikes: 1 when absent. */
  times?: number | 'always';
  /** Milliseconds that the answer comes late. */
  delay?: number;
  /** What the answer waits for, in the same process. */
  until?: Promise<void>;
  /** Answered in place of the service, with `body` as JSON or text. */
  status?: number;
  body?: unknown;
  /** Cuts the connection: "request" before the service does anything, "answer" after it has done its work. */
  lose?: 'request' | 'answer';
  /** Leaves the connection open instead of cutting it: whoever asks waits until they give up. */
  isSilent?: boolean;
}

const fits = (pattern: string, address: string) =>
  new RegExp(`^${pattern.split('*').map((part) => part.replace(/[\\^$.|?+()[\]{}]/g, '\\$&')).join('.*')}$`).test(address);

/** The first fault that strikes a call; it is used up after its number of times. */
export function takeFault(faults: Fault[], method: string, address: string): Fault | undefined {
  const fault = faults.find(
    (each) => (each.method ?? method) === method && fits(each.path, each.path.includes('?') ? address : address.split('?')[0]),
  );
  if (fault && fault.times !== 'always') {
    fault.times = (fault.times ?? 1) - 1;
    if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1);
  }
  return fault;
}
