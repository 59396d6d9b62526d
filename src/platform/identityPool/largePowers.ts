import { AuthenticationHelper } from 'amazon-cognito-identity-js';

/** The library's big integer type. */
interface LargeNumber {
  toString: (radix: number) => string;
  modPow: (
    exponent: LargeNumber,
    modulus: LargeNumber,
    callback: (error: null, power: LargeNumber) => void,
  ) => void;
}

type MakeLargeNumber = new (text: string, radix: number) => LargeNumber;

declare module 'amazon-cognito-identity-js' {
  export class AuthenticationHelper {
    generateRandomSmallA(): LargeNumber;
  }
}

function toBigInt(number: LargeNumber): bigint {
  const text = number.toString(16);
  return text.startsWith('-') ? -BigInt(`0x${text.slice(1)}`) : BigInt(`0x${text}`);
}

function power(base: bigint, exponent: bigint, modulus: bigint): bigint {
  let result = 1n;
  let square = ((base % modulus) + modulus) % modulus;
  for (let left = exponent; left > 0n; left >>= 1n) {
    if (left & 1n) result = (result * square) % modulus;
    square = (square * square) % modulus;
  }
  return result;
}

/** The library's own exponentiation takes seconds without a just-in-time compiler, as on phones. */
export function speedUpPowers(): void {
  // The type isn't exported, so this gets its prototype from a random number.
  const random = AuthenticationHelper.prototype.generateRandomSmallA();
  const shared = Object.getPrototypeOf(random) as LargeNumber;
  const MakeNumber = shared.constructor as MakeLargeNumber;
  shared.modPow = function modPow(exponent, modulus, callback) {
    const result = power(toBigInt(this), toBigInt(exponent), toBigInt(modulus));
    callback(null, new MakeNumber(result.toString(16), 16));
  };
}
