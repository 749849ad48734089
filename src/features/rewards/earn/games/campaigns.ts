/*
 * Works out what the game and app cards show: rewards in dollars, days left and progress.
 * offerFiguresOf serves campaigns on offer and progressOf those under way; both are plain
 * functions that are given the time, and both rest on the same helpers for tasks and days. The
 * hooks below them supply a time read once, when the component mounts, so the figures don't shift
 * between renders.
 */
import { useState } from 'react';
import type { PlaytimeCampaign, PlaytimeCampaignAction } from '@/platform/playtime';

/** The explore page shows games, unless it is told to show apps. */
export const DEFAULT_IS_GAME_OFFERS = true;
export const TAB_LIST = { explore: 'explore', inProgress: 'inProgress' } as const;
export type CampaignTab = (typeof TAB_LIST)[keyof typeof TAB_LIST];

/**
 * An end with exactly this text counts as no end.
 */
const NEVER = '0001-01-01T00:00:00.000Z';
const DAY = 86_400_000;

const inDollars = (coins = 0) => coins / 100;

/** Begun days count as whole ones. Below 0 once it is over for a day; null for a campaign without an end. */
function daysUntil(end: string | undefined, now: number): number | null {
  // A missing end, NEVER and text that isn't a date all come out as NaN, and so as null below.
  const time = end && end !== NEVER ? Date.parse(end) : NaN;
  // 36 hours ahead give 2. 12 hours ago gives zero, and the result falls below it only from 24
  // hours ago on.
  return Number.isNaN(time) ? null : Math.ceil((time - now) / DAY);
}

function tasksOf({ event }: PlaytimeCampaign): PlaytimeCampaignAction[] {
  const lists = [event?.sequentialActions, event?.bonusActions, event?.timeBasedActions];
  return lists.flatMap((list) => list ?? []);
}

/**
 * NaN is of type number too, and a single one would turn Math.max into NaN.
 */
const isNumber = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);

export function offerFiguresOf(campaign: PlaytimeCampaign, now: number) {
  const given = campaign.promotion?.boostFactor;
  const boostFactor = isNumber(given) && given > 0 ? given : 1;
  const amounts = tasksOf(campaign).map(({ amount }) => amount);
  // The leading 0 is the answer for a campaign without tasks, where Math.max would give -Infinity,
  // and it outweighs negative amounts.
  const maxPerTaskAmount = inDollars(Math.max(0, ...amounts.filter(isNumber)));
  const total = campaign.event?.totalCoinsPossible;
  const baseTotalAmount = isNumber(total) && total > 0 ? inDollars(total) : 0;
  const days = daysUntil(campaign.campaignExpiresAt, now);
  return {
    maxPerTaskAmount,
    baseTotalAmount,
    boostedTotalAmount: baseTotalAmount * boostFactor,
    boostedMaxPerTaskAmount: maxPerTaskAmount * boostFactor,
    hasBonusMultiplier: boostFactor > 1,
    boostFactor,
    daysRemaining: days === null ? null : Math.max(0, days),
    isUnexpiring: days === null,
  };
}

export type OfferFigures = ReturnType<typeof offerFiguresOf>;

export function progressOf(campaign: PlaytimeCampaign, now: number) {
  const { event } = campaign;
  // A campaign without an event is treated as unexpiring, even if it has an end.
  const days = event ? daysUntil(campaign.campaignExpiresAt, now) : null;
  const currentReward = inDollars(event?.totalCoinsCollected);
  const totalReward = inDollars(event?.totalCoinsPossible);
  return {
    tasksRemaining: tasksOf(campaign).filter(({ rewardedAt }) => !rewardedAt).length,
    daysRemaining: days === null ? null : Math.max(0, days),
    isUnexpiring: days === null,
    isExpired: days !== null && days < 0,
    currentReward,
    totalReward,
    /** Beyond 100 where more was collected than there is. */
    progressPercentage: totalReward > 0 ? (currentReward / totalReward) * 100 : 0,
  };
}

/** A card keeps the day on which it came up. */
const useNow = () => useState(Date.now)[0];

/** In dollars. */
export const useGameOfferCalculations = (campaign: PlaytimeCampaign) => offerFiguresOf(campaign, useNow());
export const useInProgressCampaignCalculations = (campaign: PlaytimeCampaign) =>
  progressOf(campaign, useNow());

/** The shopper has installed it, or earned with it. */
export const isBegun = (campaign: PlaytimeCampaign) =>
  Boolean(campaign.installedAt || tasksOf(campaign).some(({ rewardedAt }) => rewardedAt));

/**
 * An empty campaignUUID gives way to appID as well.
 */
export const campaignId = ({ campaignUUID, appID }: PlaytimeCampaign) => campaignUUID || appID;

/**
 * The index keeps keys apart when the same campaign is listed twice.
 */
export const campaignKey = (campaign: PlaytimeCampaign, index: number) => `${campaignId(campaign)}-${index}`;
