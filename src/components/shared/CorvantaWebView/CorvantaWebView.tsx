import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaError } from '@/components/shared/CorvantaError';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { isIOS } from '@/config/device';
import { isOperatorPage } from '@/config/operatorPages';
import { useIsCovered } from '@/core/navigation/visibility';
import { i18n } from '@/localisation';
import { AboveKeyboard } from '@/platform/keyboard';
import { WebView } from '@/platform/webView';
import type { PageMessage, PageRequest, WebViewProps } from '@/platform/webView/contract';

import { reportHttpError, reportLoadFailure } from './pageFailures';
import { isTokenEcho, writeTokenScripts } from './tokenScripts';
import { usePreparedPage } from './usePreparedPage';
import type { Analytics } from './usePreparedPage';

type PhoneSettings = Pick<
  WebViewProps,
  'startInLoadingState' | 'onShouldStartLoadWithRequest' | 'applicationNameForUserAgent'
>;

export type CorvantaWebViewProps = PhoneSettings &
  Partial<Analytics> & {
    source: PageRequest['source'];
    /** Called with the text of each message that one of the operator's pages posts. */
    onMessageHandler?: (message: string) => void;
    /** Set if the page may take a payment. iPhones then offer Apple Pay, but no tokens. */
    containsPayment?: boolean;
    /** Deletes everything the page stores when it closes. */
    incognito?: boolean;
    /** Passes the customer's tokens to the operator's pages. */
    injectAuth?: boolean;
    /** Parts of the address that must not appear in reports, such as a surname. */
    privateValues?: readonly string[];
  };

const TOKEN_HEADERS = ['id_token', 'access_token', 'refresh_token'];

/** The customer's tokens are sent to the operator's own pages only. */
function withoutForeignTokens({ uri, headers }: PageRequest['source']): PageRequest['source'] {
  if (!headers || isOperatorPage(uri)) return { uri, headers };
  const others = Object.entries(headers).filter(([name]) => !TOKEN_HEADERS.includes(name));
  return { uri, headers: Object.fromEntries(others) };
}

const Loading = () => (
  <View style={StyleSheet.absoluteFill}>
    <CorvantaLoader />
  </View>
);

const Failure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={StyleSheet.absoluteFill}>
    <CorvantaError
      title={i18n.t('common.offline.title')}
      body={i18n.t('common.offline.msg')}
      ctaLabel={i18n.t('common.tryAgain')}
      onPress={onRetry}
    />
  </View>
);

/** Shows a page of the operator or of a partner inside the app. */
export function CorvantaWebView({
  source: { uri, headers },
  onMessageHandler,
  containsPayment = false,
  incognito = false,
  injectAuth = false,
  analyticsFlag = false,
  appInstanceIdAndSessionId,
  privateValues,
  ...phoneSettings
}: CorvantaWebViewProps) {
  const isCovered = useIsCovered();
  const { tokens, ...prepared } = usePreparedPage({ uri, headers }, injectAuth, {
    analyticsFlag,
    appInstanceIdAndSessionId,
  });
  const source = useMemo(() => withoutForeignTokens(prepared.source), [prepared.source]);
  const relay = ({ nativeEvent: { data, url } }: { nativeEvent: PageMessage }) => {
    if (isOperatorPage(url) && !isTokenEcho(data)) onMessageHandler?.(data);
  };
  const page = { source, privateValues };
  // Waits for the tokens. A page that finds none would treat the customer as a guest.
  const isReady = !injectAuth || tokens !== undefined;

  return (
    <View testID="webview-wrapper" style={styles.wrapper}>
      {isReady ? (
        <AboveKeyboard>
          <WebView
            {...phoneSettings}
            {...(tokens !== undefined && writeTokenScripts(tokens))}
            testID="webview"
            source={source}
            cacheEnabled={false}
            incognito={incognito}
            enableApplePay={containsPayment && isIOS}
            renderLoading={Loading}
            Failure={Failure}
            takesBackButton={!isCovered}
            onMessage={relay}
            onError={event => reportLoadFailure(event, page)}
            onHttpError={event => reportHttpError(event, page)}
          />
        </AboveKeyboard>
      ) : (
        <CorvantaLoader />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { flex: 1 },
});
