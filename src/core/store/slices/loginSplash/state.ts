/**
 * `lastSeenTime` is an ISO 8601 text in UTC, null until first set.
 */
export type LoginSplashState = { numberOfLaunches: number; lastSeenTime: string | null };

export const initialLoginSplash: LoginSplashState = { numberOfLaunches: 0, lastSeenTime: null };
