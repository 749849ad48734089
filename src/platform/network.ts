import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';
import { captureException } from './crashReporting';
import type { Remove } from './remove';

export type Connection = { type: 'cellular' | 'wifi' | 'other' | 'none'; isConnected: boolean };

function toConnection(state: NetworkState): Connection {
  const isConnected = state.isConnected ?? state.type !== NetworkStateType.NONE;
  if (!isConnected) return { type: 'none', isConnected };
  if (state.type === NetworkStateType.CELLULAR) return { type: 'cellular', isConnected };
  if (state.type === NetworkStateType.WIFI) return { type: 'wifi', isConnected };
  return { type: 'other', isConnected };
}

/** A phone that can't say counts as connected: requests then find out by themselves. */
export async function getConnection(): Promise<Connection> {
  try {
    return toConnection(await getNetworkStateAsync());
  } catch (error) {
    captureException(error);
    return { type: 'other', isConnected: true };
  }
}

export function onConnectionChange(callback: (connection: Connection) => void): Remove {
  const subscription = addNetworkStateListener((state) => callback(toConnection(state)));
  return () => subscription.remove();
}

/** Resolves once there is a connection. */
export function whenConnected(): Promise<void> {
  return new Promise((resolve) => {
    const look = ({ isConnected }: Connection) => {
      if (!isConnected) return;
      stop();
      resolve();
    };
    const stop = onConnectionChange(look);
    void getConnection().then(look);
  });
}

/**
 * A request that must leave over the cellular line, so that the carrier can vouch for the number. Sending one past
 * a connected Wi-Fi takes native code that this app doesn't have.
 */
export async function makeCarrierRequest(_snaInit: object): Promise<{ status: number; body?: unknown }> {
  throw new Error('Requests over the cellular line are not available');
}
