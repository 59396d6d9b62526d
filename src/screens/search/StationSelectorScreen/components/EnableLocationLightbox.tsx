/*
 * Shows a modal card whose button leads to the phone's settings, and closes it once the permission
 * arrives through the props. It keeps no state: the parent decides on the visibility and is told
 * about each wish to close, with true only if the location was enabled.
 */
import { PureComponent } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import locationPicture from '@/assets/location.png';
import { LightboxContent } from '@/components/legacy';
import { BACKGROUND_COLOUR_LIGHTBOX_SEMI_TRANSPARENT } from '@/components/legacy/theme';
import { openAppSettings } from '@/core/services/permissions';
import { i18n } from '@/localisation';

import { HeadlineContent } from './HeadlineContent';

type EnableLocationLightboxProps = {
  isVisible: boolean;
  /** Called with whether the location has been switched on. */
  dismissLightBox: (isLocationEnabled: boolean) => void;
  /** Closes the lightbox. */
  locationPermissionEnabled?: boolean;
};

/** Explains that the location can only be switched on in the phone's settings, and opens them. */
export class EnableLocationLightbox extends PureComponent<EnableLocationLightboxProps> {
  /**
   * Runs after updates but not after mounting, and also while the card is hidden. The parent may
   * therefore be called with true repeatedly and has to tolerate that. As a PureComponent it skips
   * updates with unchanged props, so a stable dismissLightBox avoids needless calls.
   */
  override componentDidUpdate() {
    if (this.props.locationPermissionEnabled) this.props.dismissLightBox(true);
  }

  /**
   * An arrow function, because it is handed on without its object. The default covers calls
   * without an argument, such as the one from onRequestClose.
   */
  onDismissLightBox = (isLocationEnabled = false) => this.props.dismissLightBox(isLocationEnabled);

  /**
   * Leaves the card open. It goes away when the permission changes or the traveller dismisses it.
   */
  onCTAPress = () => {
    void sendDataLayer({ event: ANALYTICS_EVENT.LAUNCH_APP_SETTINGS_FOR_LOCATION });
    void openAppSettings();
  };

  /**
   * Looked up on each render and not at load, when the language might not be settled.
   */
  getTranslations() {
    return {
      title: i18n.t('stationScreen.enableLocation.title'),
      text: i18n.t('notifications.text.locationOff'),
      button: i18n.t('popup.enableNotifications.cta'),
    };
  }

  override render() {
    const { title, text, button } = this.getTranslations();
    return (
      <Modal
        aria-label={title}
        transparent
        animationType="fade"
        visible={this.props.isVisible}
        onRequestClose={() => this.onDismissLightBox()}
      >
        <View style={styles.overlay}>
          <LightboxContent dismissLightBox={this.onDismissLightBox}>
            <HeadlineContent
              icon={locationPicture}
              title={title}
              contentCopy={text}
              cta={{ label: button, onPress: this.onCTAPress }}
              styles={inLightbox}
            />
          </LightboxContent>
        </View>
      </Modal>
    );
  }
}

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOUR_LIGHTBOX_SEMI_TRANSPARENT,
  },
});

/** The card already has space around it. */
const inLightbox = StyleSheet.create({
  wrapper: { marginHorizontal: 0, paddingVertical: 0 },
  text: { paddingHorizontal: 0 },
});
