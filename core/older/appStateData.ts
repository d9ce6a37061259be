/*
 * Builds the starting values of the app state: a part that is stored on the device, and the remote
 * switches. Both are functions, so each call gives fresh arrays and records that no two states
 * share. `AppState` also walks the keys of both results to define its accessors, so a member added
 * here becomes a member of the state without further work.
 */
import {DEFAULT_LOCALE, type LocaleCode} from '@/core/config/markets'
import {initialOf} from '@/core/config/readRemoteValue'
import {remoteSwitches, type RemoteSwitches, RoomRentalVariant, SrpFdlSlot1Variant} from '@/core/config/remoteConfig'
import {buildConfig} from '@/platform/build-config'

/** What the device keeps of the app state, as a first start finds it. */
export function initialData() {
  // Typed as partial because a market need not have the build's language; such a pair gives
  // undefined, and `en-SG` is taken.
  const locales: Partial<Record<string, LocaleCode>> = DEFAULT_LOCALE[buildConfig.COUNTRY]
  return {
    locale: locales[buildConfig.LOCALE] ?? 'en-SG',
    isFirstAppOpen: true,
    isAppNavigationOnboarded: false,
    isMyEnquiriesOnboarded: false,
    wasStoriesOnBoardingShown: false,
    isVeravAriduViewed: false,
    isVeravAriduOnboarded: false,
    maskLocationToastDisplayCount: 0,
    animationShown: [] as string[],
    widgetsViewed: {verified_listings_introduction: false, searchByTab: false, verified_agents_introduction: false},
    roomRentalVariant: RoomRentalVariant.Control as RoomRentalVariant,
    srpFdlSlot1Variant: SrpFdlSlot1Variant.Control as SrpFdlSlot1Variant,
  }
}

/**
 * Derived from the function, so type and defaults cannot drift apart.
 */
export type AppStateData = ReturnType<typeof initialData>

export function initialSwitches() {
  // Keeps the names of the remote switches and swaps each description for its initial value.
  const entries = Object.entries(remoteSwitches).map(([name, remote]) => [name, initialOf<unknown>(remote)])
  return Object.fromEntries(entries) as RemoteSwitches
}
