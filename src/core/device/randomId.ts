/*
 * Makes random ids: 16 random bytes as text, or a UUID.
 */
import { getRandomBytes, randomUUID } from 'expo-crypto'
import { textOfBytes } from './textOfBytes'

export const shortId = () => textOfBytes(getRandomBytes(16))
export const uuid = () => randomUUID()
