import { setTimeout as wait } from 'node:timers/promises';
import type { Database } from 'sql.js';

/** A phone as it outlives the starts of the app: what is stored on it, and what the person has allowed. */
export class Device {
  isOnline = true;
  /** The permissions that the person refuses, when asked and in the system's settings. */
  refused?: RegExp;
  /** Errors and refused calls, whether the app has caught them or not. */
  readonly problems: string[] = [];
  readonly files = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  readonly values = new Map<string, string>();
  readonly cookies = new Map<string, string>();
  readonly databases = new Map<string, Database>();
  private readonly answers = new Map<string, ('granted' | 'denied')[]>();
  private isAsking = false;

  constructor(readonly services: string) {}

  /** For what fails on a phone. */
  refuse = (message: string): never => {
    this.problems.push(message);
    throw new Error(message);
  };

  private answersTo = (permission: string) => this.answers.get(permission) ?? [];
  answerTo = (permission: string) => this.answersTo(permission).at(-1) ?? 'undetermined';
  isGranted = (permission: string) => this.answerTo(permission) === 'granted';
  /** Twice refused is refused for good, but for the system's settings. */
  canAsk = (permission: string) => this.isGranted(permission) || this.answersTo(permission).length < 2;
  private answer = (permission: string) =>
    this.answers.set(permission, [...this.answersTo(permission), this.refused?.test(permission) ? 'denied' : 'granted']);

  /** In the system's settings, the person answers anew. */
  openSettings = () => [...this.answers.keys()].forEach(this.answer);

  /** Android tells the answer only to who asked last. */
  async ask(...permissions: string[]) {
    const open = permissions.filter((permission) => !this.isGranted(permission) && this.canAsk(permission));
    if (!open.length) return;
    if (this.isAsking) this.refuse(`${open} is asked for while another question is open`);
    this.isAsking = true;
    await wait(200);
    this.isAsking = false;
    open.forEach(this.answer);
  }

  readFile = (uri: string) => this.files.get(uri) ?? this.refuse(`There is no file ${uri}`);

  takePicture = () => {
    const uri = `file:///cache/${this.files.size}.jpg`;
    this.files.set(uri, '/9j/AAAA');
    return { uri, width: 3000, height: 4000 };
  };

  async send(url: string, request: RequestInit) {
    if (!this.isOnline) throw new Error('Network request failed');
    return fetch(url, request);
  }
}
