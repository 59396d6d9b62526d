/*
 * Checks how `PassbookManager.add` treats the error codes of the wallet package: two of them end
 * quietly, others reach the caller. The package and the links are mocked, so no sheet or link
 * opens.
 */
import WalletManager from 'react-native-wallet-manager';

import { PassbookManager } from '.';
import { links } from '../links';

jest.mock('react-native-wallet-manager', () => ({
  __esModule: true,
  default: { canAddPasses: jest.fn(), addPassFromUrl: jest.fn() },
}));

jest.mock('../links', () => ({ links: { open: jest.fn(() => Promise.resolve()) } }));

const PASS = 'https://tickets.example.com/NWTC42/809156001/ticket.pkpass';

/**
 * The code sits on a real `Error`, since `add` ignores codes on anything else. The rejection
 * outlasts `clearAllMocks`, so each test sets its own first.
 */
const refuse = (code: string) =>
  jest.mocked(WalletManager.addPassFromUrl).mockRejectedValue(Object.assign(new Error(), { code }));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['a closed sheet', 'USER_CANCELLED', []],
  ['a pass that was added before, which opens,', 'PASS_ALREADY_EXISTS', [[PASS]]],
])('%s isn’t a failure', async (_, code, opened) => {
  refuse(code);
  await expect(PassbookManager?.add(PASS)).resolves.toBeUndefined();
  expect(WalletManager.addPassFromUrl).toHaveBeenCalledWith(PASS);
  expect(jest.mocked(links.open).mock.calls).toEqual(opened);
});

test("a pass that can't be loaded is a failure", async () => {
  refuse('NETWORK_ERROR');
  await expect(PassbookManager?.add(PASS)).rejects.toMatchObject({ code: 'NETWORK_ERROR' });
});
