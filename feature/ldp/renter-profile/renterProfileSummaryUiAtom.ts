/*
 * Loads the renter's profile for homes to rent and turns it, together with facts of the listing,
 * into what the summary draws. The result flows one way, from the use case through
 * `renterProfileResultAtom` into the UI atom. The action saves the sharing choice through the
 * repository and raises a flag meanwhile; it doesn't write the new choice into the UI atom itself.
 */
import {atom} from 'jotai'
import {EMPTY} from 'rxjs'
import {isRenterProfileEmpty} from '@/core/account/isRenterProfileEmpty'
import {RenterProfileRepository} from '@/core/account/RenterProfileRepository'
import {BuildProfile} from '@/core/config/BuildProfile'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {listingUiAtom} from '../state/listingUi'
import {LoadRenterProfileUseCase} from './LoadRenterProfileUseCase'

/**
 * An atom of its own, so that other changes to the listing's UI state don't start the loading
 * again: Jotai passes on only a value that differs.
 */
const isRentAtom = atom(get => get(listingUiAtom).isRent)

/**
 * `EMPTY` completes without a value, so for a home that isn't for rent no profile is asked for.
 */
const renterProfileResultAtom = atomWithResult((run, read) => (read(isRentAtom) ? run(LoadRenterProfileUseCase) : EMPTY), {
  initialValue: undefined,
})

/** What a renter has told landlords, where the page speaks of it. */
export const renterProfileSummaryUiAtom = atom(get => {
  const {isRent, isCorporateListing, isDeveloperProject, buildProfile, locale} = get(listingUiAtom)
  const result = get(renterProfileResultAtom)
  const profile = result?.status === 'success' ? result.data : undefined
  // This has three states: undefined until a profile has been loaded, then true or false. That is
  // why the summary is shown on `=== false`; `!isEmpty` would show it while loading and after a
  // failure.
  const isEmpty = profile && isRenterProfileEmpty(profile.renting)
  return {
    displayRenterPreferences: isRent && buildProfile === BuildProfile.Singapore,
    isDeveloperProject,
    locale,
    renting: profile?.renting,
    isRenterProfileEmpty: isEmpty,
    showRenterProfileSummary: isEmpty === false && isRent && !isCorporateListing,
    isShareProfile: profile?.shareProfile,
  }
})

export const isSavingShareAtom = atom(false)

/** The switch moves once the service has taken the change. If it hasn't, it stays where it was. Tells whether it moves. */
export const shareRenterProfileActionAtom = atom(null, async (get, set, shareProfile: boolean) => {
  set(isSavingShareAtom, true)
  // A refusal becomes `false` instead of an exception, so the flag below is lowered in both cases
  // and the caller only has to look at the answer.
  const isTaken = await get(getRootContainerAtom)
    .get(RenterProfileRepository)
    .updateUserProfile(shareProfile)
    .then(
      () => true,
      () => false,
    )
  set(isSavingShareAtom, false)
  return isTaken
})
