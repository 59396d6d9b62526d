import type { WebViewProps } from './contract';

export const WebView = ({ source, testID }: WebViewProps) => (
  <iframe
    data-testid={testID}
    src={source.uri}
    title={source.uri}
    style={{ flex: 1, border: 'none' }}
  />
);
