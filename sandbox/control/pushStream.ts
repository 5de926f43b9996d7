/*
 * Keeps the answer to each listening browser open and writes every push to all of them as a
 * server-sent event. An answer leaves the set, and its timer stops, only when its connection
 * closes.
 */
import type { ServerResponse } from 'node:http';

export interface PushText {
  title: string;
  body: string;
  branchIoLink?: string;
}

/**
 * In milliseconds. Lines that start with a colon are comments, which browsers skip.
 */
const heartbeat = 25_000;

/** Hands push messages to every open browser. */
export class PushStream {
  private listeners = new Set<ServerResponse>();

  listen(response: ServerResponse, headers: Record<string, string>) {
    response.writeHead(200, { ...headers, 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
    response.write(': open\n\n');
    const timer = setInterval(() => response.write(': still here\n\n'), heartbeat);
    this.listeners.add(response);
    response.on('close', () => {
      clearInterval(timer);
      this.listeners.delete(response);
    });
  }

  /** Gives the number of browsers reached. */
  send(data: PushText): number {
    for (const response of this.listeners) response.write(`data: ${JSON.stringify({ data })}\n\n`);
    return this.listeners.size;
  }
}
