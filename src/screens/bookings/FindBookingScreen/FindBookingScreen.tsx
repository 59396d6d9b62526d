/*
 * Lets the traveller look up a booking by reference and surname. The form checks both fields
 * against findBookingSchema, and useSubmit ties it to findBooking, which stores the booking and
 * opens the next screen itself. What comes back here is `failure`: it picks one message, which is
 * shown at the top of the page and also announced, while the page scrolls up to it. WithTabBar
 * wraps the component and provides the locale that the search needs.
 */
import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { ScrollView, View } from 'react-native';

import { FIND_BOOKING_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaKeyboardAwareScrollView } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { checkWith, TextField, useSubmit } from '@/components/shared/form';
import { Notification } from '@/components/shared/Notification';
import { Pictogram } from '@/components/shared/Pictogram';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { WithTabBar } from '@/core/screens/WithTabBar';
import type { WithTabBarProps } from '@/core/screens/WithTabBar';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';

import { findBookingSchema } from './findBookingSchema';
import { styles } from './FindBookingScreen.styles';
import { useFindBooking } from './useFindBooking';

const FindBooking = ({ locale }: WithTabBarProps) => {
  useTrackScreenView(FIND_BOOKING_SCREEN);
  // The empty string stands in when there is no account or no surname, so the text field has a
  // string as its value from the start.
  const customersLastName = useAppSelector(state => state.user.account?.lastName) ?? '';
  const { findBooking, failure } = useFindBooking(locale);

  const errors = i18n.t('bookingScreenVireo.errors');
  // This holds the server error text even when nothing has failed, so `message` may be used only
  // together with a check of `failure`, as the announcement and the notification do.
  const message = failure === 'offline' ? i18n.t('common.offline.msg') : errors.serverError;
  useAnnouncement(failure && message);
  // With onBlur a field is first checked when the traveller leaves it, so a reference that is
  // still being typed isn't called too short.
  const form = useForm({
    mode: 'onBlur',
    defaultValues: { pnr: '', lastName: customersLastName },
    resolver: checkWith(() => findBookingSchema(errors)),
  });
  const { reset } = form;
  const { submit, isSubmitting } = useSubmit(form, findBooking);

  // defaultValues count only when the form is made. If the surname of the account arrives or
  // changes later, this reset puts it in the field. It also empties the reference, even a
  // half-typed one, so the effect must not depend on anything that changes during typing.
  useEffect(() => reset({ pnr: '', lastName: customersLastName }), [customersLastName, reset]);

  // On a small phone the message would be above the visible part of the page.
  const page = useRef<ScrollView>(null);
  // findBooking clears the failure before it asks the service. A second failure of the same kind
  // therefore goes through undefined, and the page scrolls up again.
  useEffect(() => {
    if (failure) page.current?.scrollTo({ y: 0 });
  }, [failure]);

  const searchText = i18n.t('bookingScreenVireo.cta.search');
  return (
    <ScrollView ref={page} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      {failure && (
        <View style={styles.serverError}>
          <Notification variant="error">
            <CorvantaText variant="BodyM">{message}</CorvantaText>
          </Notification>
        </View>
      )}
      <CorvantaKeyboardAwareScrollView extraScrollHeight={20} enableOnAndroid>
        <View style={styles.pictogram}>
          <Pictogram icon="downloadDark" size={64} />
        </View>
        <View style={styles.heading}>
          <Heading text={i18n.t('bookingScreenVireo.text.subTitle1')} />
          <Heading text={i18n.t('bookingScreenVireo.text.subTitle2')} />
        </View>
        <View style={styles.border} />
        <TextField
          form={form}
          name="pnr"
          label={i18n.t('bookingScreenVireo.text.bookingReference')}
          autoCapitalize="characters"
          autoComplete="off"
          autoCorrect={false}
          next="lastName"
        />
        <TextField
          form={form}
          name="lastName"
          label={i18n.t('bookingScreenVireo.text.lastName')}
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="search"
          onSubmitEditing={submit}
        />
        <Button
          text={searchText}
          accessibilityLabel={searchText}
          testId="findBooking-save"
          isLoading={isSubmitting}
          onPressHandler={submit}
        />
      </CorvantaKeyboardAwareScrollView>
    </ScrollView>
  );
};

const Heading = ({ text }: { text: string }) => (
  <CorvantaText variant="BrandSemiHeadingXS" style={styles.centred}>
    {text}
  </CorvantaText>
);

export const FindBookingScreen: ScreenComponent<'FindBookingScreen'> = WithTabBar(FindBooking);

// Being a function, it translates the title when the options are asked for, not when the module is
// loaded.
FindBookingScreen.options = () => ({
  topBar: { title: { text: i18n.t('bookingScreenVireo.text.title') } },
});
