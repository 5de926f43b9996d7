import type { ComponentType } from 'react';

export interface Span {
  finish(): void;
}
export interface Transaction extends Span {
  startChild(options: { op: string; description: string }): Span;
}

/** Without a service nothing is sent; exceptions then show as warnings in the console. */
export interface CrashReports {
  start(): void;
  captureException(error: unknown, extra?: Record<string, unknown>): void;
  startTransaction(name: string): Transaction;
  setUser(user: { id: string } | null): void;
  setContext(name: string, context: Record<string, unknown>): void;
  /** Follows the routes of the navigation container. */
  attachNavigation(container: unknown): void;
  wrapRoot(root: ComponentType): ComponentType;
  /** The same screen, with the time it takes to appear reported under this name. */
  profile<Props extends object>(name: string, screen: ComponentType<Props>): ComponentType<Props>;
}
