import type { ComponentType } from 'react';
import { WebView as PhoneWebView } from 'react-native-webview';

import type { WebViewProps } from './contract';

export const WebView: ComponentType<WebViewProps> = PhoneWebView;
