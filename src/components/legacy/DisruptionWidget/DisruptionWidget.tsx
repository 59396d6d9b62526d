/*
 * Asks the disruption endpoint of one market for a notice and shows it as a card that can be
 * closed. A check runs on mounting, when the app returns to the foreground, and every 30 seconds
 * once the screen has appeared, until it disappears. Each check ends in a state change, from which
 * `render` draws the card or nothing. Closing the card sets a flag that hides it and holds back
 * further checks until a five-minute timer clears it. Unmounting stops both timers and makes a
 * pending response count for nothing.
 */
import { Component } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import type { AppStateStatus } from 'react-native';

import { DeprecatedWidget } from '@/components/legacy/DeprecatedWidget';
import { RenderedHTML } from '@/components/legacy/RenderedHTML';
import { DISRUPTION_COLOUR_WARNING } from '@/components/legacy/theme';
import { SCREEN_EVENTS } from '@/data/bookings/legacyShapes/screenEvents';
import type { appearanceType } from '@/data/bookings/legacyShapes/screenEvents';
import { apiClient, ENDPOINTS } from '@/data/clients';
import { uppercaseI18n } from '@/localisation';
import type { MarketCode } from '@/localisation';

const CHECK_EVERY_MS = 30 * 1000;
const DISMISSED_FOR_MS = 5 * 60 * 1000;

type DisruptionWidgetProps = {
  locale: MarketCode;
  appState?: AppStateStatus | 'uninitialized';
  /** The last event of the screen around it. */
  appearanceState: appearanceType;
};

/**
 * Contains every key of the state, and `setState` merges. Setting this object therefore ends a
 * dismissal too, while the result of `readNotice` leaves `hasBeenDismissed` as it is.
 */
const initialState = { hasBeenDismissed: false, visible: false, message: '' };

/** A current notice is marked as such and has a text. */
function readNotice(body: unknown) {
  if (typeof body !== 'object' || body === null) return undefined;
  const { disruption, message } = body as Record<string, unknown>;
  // Only the boolean counts, so a text such as "true" is no disruption.
  if (disruption !== true) return undefined;
  // A message that isn't a string becomes an empty one, and `render` then draws nothing.
  return { visible: true, message: typeof message === 'string' ? message : '' };
}

/**
 * Applies to the next layout change only, so it has to be called right before the `setState` it
 * should animate.
 */
const animateNextLayout = () =>
  LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

/** Shows the operator's notice while trains are disrupted. It fetches the notice itself. */
export class DisruptionWidget extends Component<DisruptionWidgetProps, typeof initialState> {
  override state = initialState;

  private disruptionCheckTimeout?: ReturnType<typeof setInterval>;
  private endOfDismissal?: ReturnType<typeof setTimeout>;
  /**
   * Requests aren't cancelled on unmounting. This flag makes their late results be dropped
   * instead.
   */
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
    // The interval goes on ticking during a dismissal, and its checks end here. The first tick
    // after the dismissal sends a request again, without anything having to be restarted.
    if (this.state.hasBeenDismissed) return;
    const { url, basePath } = ENDPOINTS.disruption;
    try {
      const { data } = await apiClient.get(`${url}/${this.props.locale}${basePath}`);
      if (!this.isAlive) return;
      animateNextLayout();
      this.setState(readNotice(data) ?? initialState);
    } catch {
      // If the request fails, nothing is known of a disruption, so nothing is shown.
      if (this.isAlive) this.setState(initialState);
    }
  };

  closeDisruptionWidget = () => {
    animateNextLayout();
    // The message stays in the state, so the notice can return after five minutes before any new
    // response arrives.
    this.setState({ hasBeenDismissed: true });
    // A late response can show a closed notice again, but the wait goes on.
    clearTimeout(this.endOfDismissal);
    this.endOfDismissal = setTimeout(
      () => this.setState({ hasBeenDismissed: false }),
      DISMISSED_FOR_MS,
    );
  };

  onAppStateChange({ appState }: DisruptionWidgetProps) {
    // Only a return to the app counts: 'background' to 'active' checks again, 'uninitialized' to
    // 'active' doesn't, as mounting has already sent a request.
    const wasAway = appState === 'inactive' || appState === 'background';
    if (wasAway && this.props.appState === 'active') void this.disruptionCheck();
  }

  onAppearanceStateChange(previous: DisruptionWidgetProps) {
    const { appearanceState } = this.props;
    // Updates also follow from the widget's own `setState`. Without this comparison every response
    // would lead to the next check at once, in an endless loop.
    if (appearanceState === previous.appearanceState) return;
    // The screen stays as visible or hidden as it was, so a running interval is kept.
    if (appearanceState === SCREEN_EVENTS.bottomTabReselected) return;

    // Stops the old interval before a new one may start, so there is never more than one.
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
