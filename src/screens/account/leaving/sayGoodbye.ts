import { AccountDeletedScreen } from '@/core/navigation/names';
import { showModal } from '@/core/navigation/navigator';
import { dispatch, getState } from '@/core/store/access';
import { signOut } from '@/data/customer/logoutUser';

/**
 * For an account that is gone. The phone forgets it at once, since the app may be closed while the
 * message stands. The account's screens close below it. Does nothing if somebody else has signed in
 * since.
 */
export async function sayGoodbye(email: string): Promise<void> {
  const { account } = getState().user;
  if (account && account.email !== email) return;
  void showModal({ name: AccountDeletedScreen }, { swipeToDismiss: false });
  await dispatch(signOut());
}
