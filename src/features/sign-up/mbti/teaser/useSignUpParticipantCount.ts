import { useState } from 'react';

const START = Date.parse('2026-05-01T00:00:00.000Z');
const DAY_MS = 86_400_000;
const FIRST_COUNT = 10_968;
const PER_DAY = 147;

export const countParticipants = (now: number) =>
  FIRST_COUNT + Math.max(0, Math.floor((now - START) / DAY_MS)) * PER_DAY;

/** Stays the same for as long as it is on screen, also past midnight. */
export const useSignUpParticipantCount = () => useState(() => countParticipants(Date.now()))[0];
