import { createContext } from 'react';
import type { Identity, Policies } from './identity';

interface DeviceState {
  isPotrait?: boolean;
  /** The device is connected and the internet is reachable. */
  isConnected: boolean;
  /** The person may mark attendance for others. */
  isSupervisor: boolean;
  onRoleChange(isSupervisor: boolean): void;
  changeIsConnected(isConnected: boolean): void;
}

export const DeviceContext = createContext<DeviceState>({
  isPotrait: true,
  isConnected: true,
  isSupervisor: false,
  onRoleChange: () => undefined,
  changeIsConnected: () => undefined,
});

interface AuthState {
  user: Identity | Record<string, never>;
  policy: Policies;
  logout(): void;
}

export const AuthContext = createContext<AuthState>({ user: {}, policy: {}, logout: () => undefined });
