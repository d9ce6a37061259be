import type {ServiceIdentifier} from '@/core/container/injectable'
import type {Country} from './markets'

/** The four products built from this code. */
export const BuildProfile = {Singapore: 'sg', Malaysia: 'my', Thailand: 'th', Kelmora: 'kvt'} as const
export type BuildProfile = (typeof BuildProfile)[keyof typeof BuildProfile]

/** The second app serves Malaysia. */
export const marketOf = (profile: BuildProfile): Country => (profile === 'kvt' ? 'my' : profile)

/** Container token of the running build's profile. */
export const buildProfileId: ServiceIdentifier<BuildProfile> = Symbol('buildProfileId')
