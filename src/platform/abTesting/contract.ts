export interface ABTesting {
  /** Only remembered: the service hears nothing before the first reward. */
  setProfileUrl: (url: string) => void;
  /** Answers whether the service took the reward. */
  sendGoalReward: (goal: string) => Promise<boolean>;
}
