import WalletManager from 'react-native-wallet-manager';

import { PassbookManager } from '.';

jest.mock('react-native-wallet-manager', () => ({
  __esModule: true,
  default: { canAddPasses: jest.fn(), addPassFromUrl: jest.fn() },
}));

const PASS = 'https://tickets.example.com/NWTC42/809156001/ticket.pkpass';

const refuse = (code: string) =>
  jest.mocked(WalletManager.addPassFromUrl).mockRejectedValue(Object.assign(new Error(), { code }));

test.each(['USER_CANCELLED', 'PASS_ALREADY_EXISTS'])('"%s" isn’t a failure', async code => {
  refuse(code);
  await expect(PassbookManager?.add(PASS)).resolves.toBeUndefined();
  expect(WalletManager.addPassFromUrl).toHaveBeenCalledWith(PASS);
});

test("a pass that can't be loaded is a failure", async () => {
  refuse('NETWORK_ERROR');
  await expect(PassbookManager?.add(PASS)).rejects.toMatchObject({ code: 'NETWORK_ERROR' });
});
