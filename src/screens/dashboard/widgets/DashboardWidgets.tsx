import type { FC } from 'react';

type DashboardWidgetsProps = { shouldShowLoyaltyUnavailableNotification: boolean };

/** What the operator and its partners offer, and what the next trip needs. */
export const DashboardWidgets: FC<DashboardWidgetsProps> = () => null;
