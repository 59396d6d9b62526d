import { createHash, createHmac, randomBytes } from 'node:crypto';

/**
 * The pool's side of the Secure Remote Password protocol. It verifies that the app knows the
 * password, without sending or storing the password or anything equivalent.
 */

/** The 3072-bit group of RFC 5054, with generator 2. */
const N = BigInt(
  `0x${[
    'FFFFFFFFFFFFFFFFC90FDAA22168C234C4C6628B80DC1CD129024E088A67CC74020BBEA63B139B22',
    '514A08798E3404DDEF9519B3CD3A431B302B0A6DF25F14374FE1356D6D51C245E485B576625E7EC6',
    'F44C42E9A637ED6B0BFF5CB6F406B7EDEE386BFB5A899FA5AE9F24117C4B1FE649286651ECE45B3D',
    'C2007CB8A163BF0598DA48361C55D39A69163FA8FD24CF5F83655D23DCA3AD961C62F356208552BB',
    '9ED529077096966D670C354E4ABC9804F1746C08CA18217C32905E462E36CE3BE39E772C180E8603',
    '9B2783A2EC07A28FB5C55DF06F4C52C9DE2BCBF6955817183995497CEA956AE515D2261898FA0510',
    '15728E5A8AAAC42DAD33170D04507A33A85521ABDF1CBA64ECFB850458DBEF0A8AEA71575D060C7D',
    'B3970F85A6E1E4C7ABF5AE8CDB0933D71E8C94E04A25619DCEE3D2261AD2EE6BF12FFA06D98A0864',
    'D87602733EC86A64521F2B18177B200CBBE117577A615D6C770988C0BAD946E208E24FA074E5AB31',
    '43DB5BFCE0FD108E4B82D120A93AD2CAFFFFFFFFFFFFFFFF',
  ].join('')}`,
);
const G = 2n;

function power(base: bigint, exponent: bigint): bigint {
  let result = 1n;
  let square = base % N;
  for (let left = exponent; left > 0n; left >>= 1n) {
    if (left & 1n) result = (result * square) % N;
    square = (square * square) % N;
  }
  return result;
}

/** Pads to whole bytes, and adds a zero if the first bit would be read as a sign. */
function toBytes(number: bigint): Buffer {
  const digits = number.toString(16);
  const hex = digits.length % 2 === 0 ? digits : `0${digits}`;
  return Buffer.from(/^[89a-f]/.test(hex) ? `00${hex}` : hex, 'hex');
}

const toNumber = (hex: string) => BigInt(`0x${hex}`);

const hash = (...parts: (Buffer | string)[]) =>
  parts.reduce((sum, part) => sum.update(part), createHash('sha256')).digest();

const hashToNumber = (...numbers: bigint[]) =>
  toNumber(hash(...numbers.map(toBytes)).toString('hex'));

const K = hashToNumber(N, G);

/** Stored instead of a password. */
export type Verifier = { salt: bigint; verifier: bigint };

/** `owner` consists of the pool's name and the user's id. */
function derive(owner: string, password: string, salt: bigint): bigint {
  const secret = hash(toBytes(salt), hash(`${owner}:${password}`)).toString('hex');
  return power(G, toNumber(secret));
}

export function makeVerifier(owner: string, password: string): Verifier {
  const salt = toNumber(randomBytes(16).toString('hex'));
  return { salt, verifier: derive(owner, password, salt) };
}

export const isPassword = (owner: string, password: string, { salt, verifier }: Verifier) =>
  derive(owner, password, salt) === verifier;

export type Challenge = {
  /** Sent to the app, in hexadecimal. */
  salt: string;
  publicValue: string;
  secretBlock: string;
  /** Whether the response proves the password. */
  isProof: (signature: string, timestamp: string) => boolean;
};

/** Undefined for values that would reveal the secret. */
export function challenge(
  owner: string,
  { salt, verifier }: Verifier,
  appsPublicValue: string,
): Challenge | undefined {
  if (!/^[0-9a-f]+$/i.test(appsPublicValue)) return undefined;
  const A = toNumber(appsPublicValue);
  if (A % N === 0n) return undefined;

  const b = toNumber(randomBytes(128).toString('hex'));
  const B = (K * verifier + power(G, b)) % N;
  const u = hashToNumber(A, B);
  const shared = power(A * power(verifier, u), b);
  const pseudoRandom = createHmac('sha256', toBytes(u)).update(toBytes(shared)).digest();
  const key = createHmac('sha256', pseudoRandom)
    .update('Caldera Derived Key\u0001')
    .digest()
    .subarray(0, 16);
  const secretBlock = randomBytes(64);

  return {
    salt: salt.toString(16),
    publicValue: B.toString(16),
    secretBlock: secretBlock.toString('base64'),
    isProof: (signature, timestamp) =>
      createHmac('sha256', key)
        .update(owner)
        .update(secretBlock)
        .update(timestamp)
        .digest('base64') === signature,
  };
}
