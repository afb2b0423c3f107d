/*
 * Turns a password into a salted scrypt key, stored as "salt:key" in hex, and checks a password by
 * deriving the key again from the stored salt. Both hashing functions write the same format with
 * the same key length, so `isPassword` serves for either.
 */
import { randomBytes, scrypt, scryptSync, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'

const length = 32
const derive = promisify<string, Buffer, number, Buffer>(scrypt)
const join = (salt: Buffer, key: Buffer) => `${salt.toString('hex')}:${key.toString('hex')}`

export async function hashPassword(password: string) {
  const salt = randomBytes(16)
  return join(salt, await derive(password, salt, length))
}

/** For the accounts at start: always the same, so that two servers agree in every byte. */
export function hashPasswordWith(password: string, name: string) {
  const salt = Buffer.from(name)
  return join(salt, scryptSync(password, salt, length))
}

export async function isPassword(password: string, hash: string | undefined) {
  const [salt = '', key = ''] = (hash ?? '').split(':')
  const expected = Buffer.from(key, 'hex')
  const found = await derive(password, Buffer.from(salt, 'hex'), length)
  // `timingSafeEqual` throws on buffers of unequal length, so the lengths are compared first.
  return expected.length === found.length && timingSafeEqual(expected, found)
}
