import type {ServiceIdentifier} from '@/core/container/injectable'
import type {Country} from './markets'

/** The four products built from this code. */
export const BuildProfile = {Singapore: 'sg', Malaysia: 'my', Thailand: 'th', Kelmora: 'kvt'} as const
export type BuildProfile = (typeof BuildProfile)[keyof typeof BuildProfile]

/** The two apps, as the services call them. */
export type Brand = 'zv' | 'kvt'

const products: Record<BuildProfile, {market: Country; brand: Brand}> = {
  sg: {market: 'sg', brand: 'zv'},
  my: {market: 'my', brand: 'zv'},
  th: {market: 'th', brand: 'zv'},
  kvt: {market: 'my', brand: 'kvt'},
}

export const marketOf = (profile: BuildProfile) => products[profile].market
export const brandOf = (profile: BuildProfile) => products[profile].brand

/** Container token of the running build's profile. */
export const buildProfileId: ServiceIdentifier<BuildProfile> = Symbol('buildProfileId')
