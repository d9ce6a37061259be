/*
 * Gathers what the page's analytics events have in common into one derived atom. The listing and
 * its promotion marks come from the listing's state, the project from its own result, and the
 * experiments from the feature flags. The hook subscribes its component to the whole, so a change
 * to any source gives the next event fresh values.
 */
import {atom, useAtomValue} from 'jotai'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import {succeededOr} from '@/core/network/Result'
import {projectResultAtom} from '../project/projectResults'
import {listingUiAtom} from './listingUi'

/**
 * A version without an entry here, such as the default 0, is reported as an empty text.
 */
const contactWidgets: Partial<Record<number, string>> = {1: 'vandra3_contact_exp_control', 2: 'vandra3_contact_exp_treatment'}

/** Which variants this user sees, for those who compare them. */
const experimentAtom = atom(get => {
  // The four parts keep their places even when one is empty. With no flag set the result is
  // 'renter-profile-control||photostack=control|promotionalServicesEnabled=0'.
  const {renterProfileExperiment, contactWidgetVersion = 0, isListingCardV3Enabled, isPromotionalServicesEnabled} = get(featureFlagAtom)
  return [
    renterProfileExperiment === 'variant_1' ? 'renter-profile-variant1' : 'renter-profile-control',
    contactWidgets[contactWidgetVersion] ?? '',
    `photostack=${isListingCardV3Enabled ? 'variant' : 'control'}`,
    `promotionalServicesEnabled=${isPromotionalServicesEnabled ? 1 : 0}`,
  ].join('|')
})

/**
 * Events needn't wait for the project: undefined stands in for it until its result is a success.
 */
const commonTrackerAtom = atom(get => {
  const {listing, isHeroVideoProjectListing, faInfoCode, listingIsPromoted, listingPromotedType, totalRating, averageRating} =
    get(listingUiAtom)
  return {
    listing,
    project: succeededOr(get(projectResultAtom), undefined),
    listingSearchInfo: {isHeroVideoProjectListing, faInfoCode, isPromoted: listingIsPromoted, promotedType: listingPromotedType},
    totalRating,
    averageRating,
    experiment: get(experimentAtom),
  }
})

/** What every event of the page tells beside its own fields. */
export const useCommonTracker = () => useAtomValue(commonTrackerAtom)
