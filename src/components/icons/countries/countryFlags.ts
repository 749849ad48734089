import type { ComponentType } from 'react';
import { CanadaFlag, UnitedStatesFlag } from '@/components/icons/flags';
import {
  AmericanSamoaFlag,
  GuamFlag,
  NorthernMarianasFlag,
  PuertoRicoFlag,
  VirginIslandsFlag,
  type FlagProps,
} from './territoryFlags';

export const countryFlags: Record<string, ComponentType<FlagProps> | undefined> = {
  US: UnitedStatesFlag,
  CA: CanadaFlag,
  PR: PuertoRicoFlag,
  VI: VirginIslandsFlag,
  AS: AmericanSamoaFlag,
  GU: GuamFlag,
  MP: NorthernMarianasFlag,
};

/** The flag of one of our countries, to be drawn with a width and a height. */
export const countryFlagImages = (code: string) => countryFlags[code];
