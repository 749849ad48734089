/*
 * A phone on wifi whose connection never changes, so listeners are never called.
 */
import type { Connection } from '../network';

export const getConnection = async (): Promise<Connection> => ({ type: 'wifi', isConnected: true });
export const onConnectionChange = () => () => {};
export const whenConnected = async () => {};
