import { setTimeout as wait } from 'node:timers/promises';
import type { Database } from 'sql.js';
import { Notifications } from './notifications';

/** What the phone's download manager knows of one file. */
interface Download {
  name: string;
  state: 'waiting' | 'running' | 'done' | 'failed';
  address: string;
}

/** A phone as it outlives the starts of the app: what is stored on it, and what the person has allowed. */
export class Device {
  isOnline = true;
  /** Indoors, the location service may be on and find nothing. */
  hasPosition = true;
  /** A full phone may still take a row of a database, but no value, or the other way round. */
  full?: 'values' | 'databases';
  /** How many the camera sees. */
  faces = 1;
  /** The permissions that the person refuses, when asked and in the system's settings. */
  refused?: RegExp;
  /** Errors and refused calls, whether the app has caught them or not. */
  readonly problems: string[] = [];
  readonly files = new Map<string, string>();
  readonly downloads: Download[] = [];
  /** Addresses that the app has handed to the phone's viewer. */
  readonly viewed: string[] = [];
  readonly notifications = new Notifications();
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

  /** How long native work takes, by its name. */
  takeTime = async (_work: string): Promise<void> => undefined;

  checkSpace(store: Device['full']) {
    if (this.full === store) throw new Error('database or disk is full');
  }

  readFile = (uri: string) => this.files.get(uri) ?? this.refuse(`There is no file ${uri}`);

  takePicture = () => {
    const uri = `file:///cache/${this.files.size}.jpg`;
    this.files.set(uri, '/9j/AAAA');
    return { uri, width: 3000, height: 4000 };
  };

  /** Needs no running app. Where the name is taken, Android puts a number behind it. */
  download = (url: string, name: string) => {
    const isTaken = this.downloads.some((download) => download.name === name);
    const id = this.downloads.length;
    const download: Download = {
      name: isTaken ? name.replace(/(\.\w+)?$/, `-${id}$1`) : name,
      state: 'waiting',
      address: `content://downloads/all_downloads/${id}`,
    };
    this.downloads.push(download);
    void this.transfer(url, download);
    return id;
  };

  private async transfer(url: string, download: Download) {
    while (!this.isOnline) await wait(100);
    download.state = 'running';
    await wait(1000);
    const { ok } = await fetch(url);
    if (ok) this.files.set(download.address, url);
    download.state = ok ? 'done' : 'failed';
  }

  async send(url: string, request: RequestInit) {
    if (!this.isOnline) throw new Error('Network request failed');
    return fetch(url, request);
  }
}
