/*
 * Derives the analytics environment and the stage check from one build setting, STAGE.
 */
import { buildSettings } from './buildSettings';

export enum Stage {
  LOCAL = 'LOCAL',
  STAGING = 'STAGING',
  PRODUCTION = 'PRODUCTION',
  SANDBOX = 'SANDBOX',
}

/** The environment that tags the analytics clients. */
export enum ENV {
  STAGING = 'STAGING',
  PRODUCTION = 'PRODUCTION',
  SANDBOX = 'SANDBOX',
  LOCAL = 'LOCAL',
  P2P = 'P2P',
}

/**
 * An absent or unlisted STAGE gives PRODUCTION here, while `isCurrentStage` compares the raw
 * setting without that fallback.
 */
export const CURRENT_ENV: ENV =
  buildSettings.STAGE && buildSettings.STAGE in ENV
    ? ENV[buildSettings.STAGE as keyof typeof ENV]
    : ENV.PRODUCTION;

export const isCurrentStage = (stage: Stage): boolean => stage === buildSettings.STAGE;
