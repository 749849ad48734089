/*
 * Types navigation by the stack's routes, so a misspelt route name fails to compile.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { P2PRoutes } from './model/types';

export const useP2PNavigation = () => useNavigation<NativeStackNavigationProp<P2PRoutes>>();
