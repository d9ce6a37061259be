import type {Country} from '@/core/config/markets'

/** Where maps open when nothing better is known. */
export const DEFAULT_LOCATION: Record<Country, {latitude: number; longitude: number}> = {
  sg: {latitude: 1.303841, longitude: 103.8308637},
  my: {latitude: 3.1343385, longitude: 101.6819597},
  th: {latitude: 13.7237337, longitude: 100.5272805},
}

/** Letters of map markers and their rows, by position. */
export const UPPER_CASE_ALPHABET: readonly string[] = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ'.split('')
