import { authRoutes } from './auth';
import { olderSignUpRoutes } from './olderSignUp';
import { sessionRoutes } from './session';

export const routes = [authRoutes, sessionRoutes, olderSignUpRoutes];
