interface Content {
  title?: string | null;
  body?: string | null;
  sound?: boolean | string;
  vibrate?: number[];
  data?: object;
  /** Of local notifications. */
  dataString?: string;
}

interface Request {
  identifier: string;
  trigger: object;
  content: Content;
}

interface Behaviour {
  shouldShowBanner: boolean;
  shouldShowList: boolean;
  shouldPlaySound: boolean;
}

/** The phone's notifications, and what the library tells the app of them. */
export class Notifications {
  readonly shown: (Request & { isSilent: boolean })[] = [];
  /** Sounds of messages that aren't shown. */
  loneSounds = 0;
  lastResponse: object | null = null;
  /** Each start of the app sets it. */
  tellApp: (module: string, event: string, body: object) => void = () => undefined;
  private readonly undecided = new Map<string, Request>();

  private receive(request: Request, asksHandler: boolean) {
    const notification = { date: Date.now(), request };
    this.tellApp('ExpoNotificationsEmitter', 'onDidReceiveNotification', notification);
    if (!asksHandler) return;
    this.undecided.set(request.identifier, request);
    this.tellApp('ExpoNotificationsHandlerModule', 'onHandleNotification', { id: request.identifier, notification });
  }

  /** A push message that comes while the app is in front. One with data alone is never shown by the library. */
  receivePush(data: Record<string, string>, text?: { title: string; body: string }) {
    const content = { title: text?.title ?? data.title, body: text?.body ?? data.message, data };
    this.receive({ identifier: `push-${Date.now()}`, trigger: { type: 'push' }, content }, text !== undefined);
  }

  schedule(identifier: string, { data, ...content }: Content, { channelId }: { channelId?: string }) {
    this.receive({ identifier, trigger: { channelId }, content: { ...content, dataString: JSON.stringify(data) } }, true);
    return identifier;
  }

  /** As the app has decided. One without sound and vibration only lies in the list, whatever its channel says. */
  present(identifier: string, { shouldShowBanner, shouldShowList, shouldPlaySound }: Behaviour) {
    const request = this.undecided.get(identifier)!;
    const { sound, vibrate } = request.content;
    const isSilent = !shouldPlaySound || (sound === false && !vibrate);
    if (shouldShowBanner || shouldShowList) this.shown.push({ ...request, isSilent });
    else if (shouldPlaySound) this.loneSounds += 1;
  }

  tap(request: Request) {
    this.lastResponse = { actionIdentifier: 'expo.modules.notifications.actions.DEFAULT', notification: { date: 0, request } };
    this.tellApp('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', this.lastResponse);
  }

  /** A push message that Android itself has shown, while the app was behind or closed. */
  tapPush = (data: Record<string, string>) => this.tap({ identifier: 'push', trigger: { type: 'push' }, content: { data } });
}
