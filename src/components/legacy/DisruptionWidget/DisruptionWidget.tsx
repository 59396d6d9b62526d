import { Component } from 'react';
import { LayoutAnimation, StyleSheet, View, type AppStateStatus } from 'react-native';

import { DeprecatedWidget } from '@/components/legacy/DeprecatedWidget';
import { RenderedHTML } from '@/components/legacy/RenderedHTML';
import { DISRUPTION_COLOUR_WARNING } from '@/components/legacy/theme';
import { SCREEN_EVENTS, type appearanceType } from '@/data/bookings/legacyShapes/screenEvents';
import { apiClient, ENDPOINTS } from '@/data/clients';
import { uppercaseI18n, type MarketCode } from '@/localisation';

const CHECK_EVERY_MS = 30 * 1000;
const DISMISSED_FOR_MS = 5 * 60 * 1000;

type DisruptionWidgetProps = {
  locale: MarketCode;
  appState?: AppStateStatus | 'uninitialized';
  /** What last happened to the screen around it. */
  appearanceState: appearanceType;
};

const initialState = { hasBeenDismissed: false, visible: false, message: '' };

/** A notice that is current says so and brings its text. */
function readNotice(body: unknown) {
  if (typeof body !== 'object' || body === null) return undefined;
  const { disruption, message } = body as Record<string, unknown>;
  if (disruption !== true) return undefined;
  return { visible: true, message: typeof message === 'string' ? message : '' };
}

const animateNextLayout = () =>
  LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

/** Asks by itself whether trains are disrupted, and shows the operator's notice while they are. */
export class DisruptionWidget extends Component<DisruptionWidgetProps, typeof initialState> {
  override state = initialState;

  private disruptionCheckTimeout?: ReturnType<typeof setInterval>;
  private endOfDismissal?: ReturnType<typeof setTimeout>;
  private isAlive = false;

  override componentDidMount() {
    this.isAlive = true;
    void this.disruptionCheck();
  }

  override componentDidUpdate(previous: DisruptionWidgetProps) {
    this.onAppStateChange(previous);
    this.onAppearanceStateChange(previous);
  }

  override componentWillUnmount() {
    this.isAlive = false;
    clearInterval(this.disruptionCheckTimeout);
    clearTimeout(this.endOfDismissal);
  }

  disruptionCheck = async () => {
    if (this.state.hasBeenDismissed) return;
    const { url, basePath } = ENDPOINTS.disruption;
    try {
      const { data } = await apiClient.get(`${url}/${this.props.locale}${basePath}`);
      if (!this.isAlive) return;
      animateNextLayout();
      this.setState(readNotice(data) ?? initialState);
    } catch {
      // Without an answer nobody knows of a disruption, and there is nothing to tell.
      if (this.isAlive) this.setState(initialState);
    }
  };

  closeDisruptionWidget = () => {
    animateNextLayout();
    this.setState({ hasBeenDismissed: true });
    // An answer on its way can have ended the last dismissal early, but not its wait.
    clearTimeout(this.endOfDismissal);
    this.endOfDismissal = setTimeout(
      () => this.setState({ hasBeenDismissed: false }),
      DISMISSED_FOR_MS,
    );
  };

  onAppStateChange({ appState }: DisruptionWidgetProps) {
    const wasAway = appState === 'inactive' || appState === 'background';
    if (wasAway && this.props.appState === 'active') void this.disruptionCheck();
  }

  onAppearanceStateChange(previous: DisruptionWidgetProps) {
    const { appearanceState } = this.props;
    if (appearanceState === previous.appearanceState) return;
    if (appearanceState === SCREEN_EVENTS.bottomTabReselected) return;

    clearInterval(this.disruptionCheckTimeout);
    if (appearanceState === SCREEN_EVENTS.didDisappear) return;
    void this.disruptionCheck();
    this.disruptionCheckTimeout = setInterval(() => void this.disruptionCheck(), CHECK_EVERY_MS);
  }

  override render() {
    const { hasBeenDismissed, visible, message } = this.state;
    if (hasBeenDismissed || !visible || !message) return null;
    return (
      <DeprecatedWidget
        headerText={uppercaseI18n('dashboardScreen.CTA.travelUpdates')}
        headerColor={DISRUPTION_COLOUR_WARNING}
        dismissFunction={this.closeDisruptionWidget}
      >
        <View style={styles.body}>
          <RenderedHTML html={message} linkType="global_disruption_widget" />
        </View>
      </DeprecatedWidget>
    );
  }
}

const styles = StyleSheet.create({ body: { padding: 14 } });
