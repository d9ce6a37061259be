import {randomUUID} from 'expo-crypto'

/** A new UUID, version 4. */
export const randomUuid = randomUUID
