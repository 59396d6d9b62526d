export interface ABTesting {
  /** Only stores the group. The service is first called for a reward. */
  setProfileUrl: (url: string) => void;
  /** Resolves to whether the service accepted the reward. */
  sendGoalReward: (goal: string) => Promise<boolean>;
}
