/*
 * Tells its parent when a view becomes fully visible or stops being so, by measuring it in the
 * window at a fixed interval. The first layout, or a later switch to active, starts the timer.
 * Each tick judges the measurement held in the state and requests a new one for a later tick.
 * Going inactive or unmounting clears the timer.
 */
import { createRef, PureComponent } from 'react';
import { View } from 'react-native';
import type { ViewProps } from 'react-native';

import { deviceHeight, deviceWidth } from '@/components/shared/device';

type InViewportProps = ViewProps & {
  /** Called whenever the view becomes fully visible, or stops being so. */
  onChange: (isVisible: boolean) => void;
  active?: boolean;
  /** Milliseconds between two measurements. */
  delay?: number;
};

type InViewportState = { rectTop: number; rectBottom: number; rectWidth?: number };

/**
 * `rectWidth` holds the right edge, left plus width: a view 300 wide at left 100 needs a device at
 * least 400 wide. A bottom of 0 counts as not measured yet.
 */
const isOnScreen = ({ rectTop, rectBottom, rectWidth = 0 }: InViewportState) =>
  rectBottom !== 0 &&
  rectTop >= 0 &&
  rectBottom <= deviceHeight &&
  rectWidth > 0 &&
  rectWidth <= deviceWidth;

export class InViewport extends PureComponent<InViewportProps, InViewportState> {
  override state: InViewportState = { rectTop: 0, rectBottom: 0 };

  private lastValue?: boolean;
  private interval?: ReturnType<typeof setInterval>;
  private readonly myview = createRef<View>();

  private get isActive() {
    return this.props.active ?? true;
  }

  override componentDidUpdate({ active: wasActive = true }: InViewportProps) {
    if (this.isActive && !wasActive) {
      // Forgets the last report, so that the first check after reactivation calls `onChange` even
      // if the answer is the same as before.
      this.lastValue = undefined;
      this.startWatching();
    }
    if (!this.isActive && wasActive) this.stopWatching();
  }

  override componentWillUnmount() {
    this.stopWatching();
  }

  stopWatching() {
    clearInterval(this.interval);
    this.interval = undefined;
  }

  startWatching() {
    // Layout can run many times, and `??=` keeps it to one timer. A changed delay therefore counts
    // only after a stop.
    this.interval ??= setInterval(this.check, this.props.delay ?? 100);
  }

  onLayout = () => {
    if (this.isActive) this.startWatching();
  };

  /** Uses the last measurement, and starts the next. */
  check = () => {
    this.myview.current?.measureInWindow((left, top, width, height) => {
      // The result may arrive after the view was unmounted.
      if (this.interval)
        this.setState({ rectTop: top, rectBottom: top + height, rectWidth: left + width });
    });
    // On the first tick after mounting the state still holds zeros, so the first report is false.
    const isVisible = isOnScreen(this.state);
    if (isVisible === this.lastValue) return;
    this.lastValue = isVisible;
    this.props.onChange(isVisible);
  };

  override render() {
    const { onChange: _onChange, ...view } = this.props;
    // `collapsable={false}` keeps Android from removing the native view, which couldn't be
    // measured then. The ref and `onLayout` follow the spread, so the caller can't replace them.
    return <View {...view} ref={this.myview} collapsable={false} onLayout={this.onLayout} />;
  }
}
