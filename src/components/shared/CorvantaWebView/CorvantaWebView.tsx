export type CorvantaWebViewProps = {
  source: { uri: string; headers?: Record<string, string> };
  onMessageHandler?: (message: string) => void;
  containsPayment?: boolean;
  hideTabBar?: boolean;
  incognito?: boolean;
  injectAuth?: boolean;
  analyticsFlag?: boolean;
  appInstanceIdAndSessionId?: string | null;
  startInLoadingState?: boolean;
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  applicationNameForUserAgent?: string;
};

export function CorvantaWebView(_props: CorvantaWebViewProps) {
  return null;
}
