import {atom} from 'jotai'
import {EMPTY} from 'rxjs'
import {getCompletionPercentage} from '@/core/account/getCompletionPercentage'
import {BuildProfile} from '@/core/config/BuildProfile'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {listingUiAtom} from '../state/listingUi'
import {LoadRenterProfileUseCase} from './LoadRenterProfileUseCase'
import {RenterProfileRepository, rentingOf} from './RenterProfileRepository'

const isRentAtom = atom(get => get(listingUiAtom).isRent)

const renterProfileResultAtom = atomWithResult((run, read) => (read(isRentAtom) ? run(LoadRenterProfileUseCase) : EMPTY), {
  initialValue: undefined,
})

/** What a renter has told landlords, where the page speaks of it. */
export const renterProfileSummaryUiAtom = atom(get => {
  const {isRent, isCorporateListing, isDeveloperProject, buildProfile, locale} = get(listingUiAtom)
  const result = get(renterProfileResultAtom)
  const renterProfile = result?.status === 'success' ? result.data : undefined
  const renting = renterProfile && rentingOf(renterProfile)
  return {
    displayRenterPreferences: isRent && buildProfile === BuildProfile.Singapore,
    isDeveloperProject,
    locale,
    renting,
    isRenterProfileEmpty: renterProfile?.isRenterProfileEmpty,
    showRenterProfileSummary: renterProfile?.isRenterProfileEmpty === false && isRent && !isCorporateListing,
    completionPercentage: getCompletionPercentage(renting),
    isShareProfile: renterProfile?.shareProfile,
  }
})

export const isSavingShareAtom = atom(false)

/** The switch moves once the service has taken the change, and stays where it was if it hasn't. */
export const shareRenterProfileActionAtom = atom(null, async (get, set, shareProfile: boolean) => {
  set(isSavingShareAtom, true)
  await get(getRootContainerAtom)
    .get(RenterProfileRepository)
    .updateUserProfile(shareProfile)
    .catch(() => {})
  set(isSavingShareAtom, false)
})
