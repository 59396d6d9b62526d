/*
 * Runs the whole joining of the club and tells the caller, through isJoining, that it is under
 * way. The steps go in a fixed order: become a member, order the newsletter if wanted, then close
 * the modal. A failure in the first step stops the run with an error message, while a failed
 * newsletter order is ignored.
 */
import { useRef, useState } from 'react';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { apolloClient, explainFailure, UnknownOutcome } from '@/data/clients';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import type { Customer } from '@/data/customer/state';
import {
  MarketingPreferencesOptInEnum,
  MarketingPreferencesSubmittedFrom,
} from '@/data/schema/gateway.generated';
import { getLocaleLanguage, i18n } from '@/localisation';
import { MarketingPreferencesOptInDocument } from '@/screens/loyalty/documents/gateway.generated';
import { joinClub } from '@/screens/loyalty/joinClub';
import { isMember } from '@/screens/loyalty/rules/isMember';

/** Joins the club, orders the newsletter and closes the page. */
export function useJoining() {
  const { dismissModal, isOpen } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const { locale } = useAppSelector(state => state.locale);
  const account = useAppSelector(state => state.user.account);
  const [isJoining, setIsJoining] = useState(false);
  /** Joining twice fails, so after a later failure the next attempt continues from there. */
  const hasJoined = useRef(false);

  const becomeMember = async (): Promise<Customer> => {
    // Skipped for an account that is a member already, and on a retry after a join that went
    // through.
    if (!hasJoined.current && !isMember(account?.profile?.loyalty)) await joinClub();
    // Set before the refetch, so that if the refetch throws, the next attempt repeats only the
    // refetch.
    hasJoined.current = true;
    const { customer } = await refetchCustomer({ afterChange: true });
    // The next customer has ordered no newsletter.
    if (!customer || customer.customerId !== account?.customerId) throw new UnknownOutcome();
    return customer;
  };

  const orderNewsletter = async ({ email }: Customer) => {
    await apolloClient.mutate({
      mutation: MarketingPreferencesOptInDocument,
      variables: {
        profile: {
          emailAddress: email ?? '',
          preferredLanguage: (getLocaleLanguage(locale) ?? '').toUpperCase(),
        },
        submittedFrom: MarketingPreferencesSubmittedFrom.JOIN_CLUB_CORVANTA,
        preferences: [MarketingPreferencesOptInEnum.CLUB_CORVANTA_NEWSLETTER],
      },
    });
  };

  const join = async ({ wantsNewsletter }: { wantsNewsletter: boolean }) => {
    setIsJoining(true);
    let member: Customer;
    try {
      member = await becomeMember();
    } catch (error) {
      // The failure path clears the flag, so that the user can try again.
      setIsJoining(false);
      setFeedbackState({
        isError: true,
        message: i18n.t(explainFailure(error, 'cognito.error.serviceError')),
      });
      return;
    }
    // The customer is a member now, with or without the newsletter.
    if (wantsNewsletter) await orderNewsletter(member).catch(() => {});
    // Asked only after the requests, since the page can be closed while they run. In that case a
    // message reports the success instead.
    if (isOpen()) await dismissModal();
    else setFeedbackState({ message: i18n.t('joinClubCorvanta.success.title') });
  };

  return { join, isJoining };
}
