/** The user that flags are evaluated for. */
export type FlagContext = {
  kind: 'multi';
  /**
   * In a `multi` context, `user` and `app` are separate kinds, each with its own key.
   */
  user: { key: string; anonymous: boolean };
  app: { key: string; environment: string; locale: string; version: string };
};

/**
 * Gets no value, so a listener has to read the flag again.
 */
export type FlagListener = () => void;

export interface FeatureFlagClient {
  configure: (mobileKey: string, context: FlagContext) => Promise<void>;
  identify: (context: FlagContext) => Promise<void>;
  boolVariation: (key: string, defaultValue: boolean) => Promise<boolean>;
  registerFeatureFlagListener: (key: string, listener: FlagListener) => void;
  /**
   * Needs the same function that was registered, not an equal one.
   */
  unregisterFeatureFlagListener: (key: string, listener: FlagListener) => void;
}

export type CreateFeatureFlagClient = () => FeatureFlagClient;
