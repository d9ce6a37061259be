/*
 * Describes, for each market, which ways of choosing a place are offered and in what order, along
 * with switches for other parts of the search options. CONFIG builds the whole record from the
 * automation ids it is given, and the caller picks its country's entry. Visibility rules are kept
 * as functions, so the same entry can be filtered anew for each search.
 */
import type {ComponentType} from 'react'
import type {searchOptions} from '@/core/automation/tables/search'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {SearchMarket} from '@/core/market-data/codes'
import type {Market} from '@/core/market-data/types'
import {AreaLandAreaOutline} from '@/design-system/icons/AreaLandAreaOutline'
import {RegionSingaporeOutline} from '@/design-system/icons/RegionSingaporeOutline'
import {Icon} from '@zv/kit/icons/font/Icon'
import {SvgCurrentLocation} from '@zv/kit/icons/svg/SvgCurrentLocation'
import {SvgDistrictSearch} from '@zv/kit/icons/svg/SvgDistrictSearch'
import {SvgHdbSearch} from '@zv/kit/icons/svg/SvgHdbSearch'
import {SvgMrtSearch} from '@zv/kit/icons/svg/SvgMrtSearch'
import {SvgPinLocation} from '@zv/kit/icons/svg/SvgPinLocation'

/**
 * Both fields are optional because a screen may have no criteria yet.
 */
type Search = {market?: string; isNewLaunchSearch?: boolean}

export interface SearchByChoice {
  type: 'CURRENT_LOCATION' | 'LOCATION' | 'MRT' | 'DISTRICT' | 'HDB' | 'AREA' | 'ANYWHERE' | 'STATE'
  text_id: TextKey
  /**
   * Optional, as AREA and ANYWHERE have just an iconV2.
   */
  icon?: string
  iconV2: ComponentType<any>
  id: string
  /** Always shown without it. */
  isVisible?: (search: Search) => boolean
}

interface SearchOptions {
  isPopularSearchesAvailable: boolean
  isRecentSearchesAvailable: boolean
  isEditTextAvailable: boolean
  isRoomRentalAvailable?: (search: Search) => boolean
  searchOptions: SearchByChoice[]
}

/**
 * An unknown market counts as home: with both fields undefined it returns true, while a commercial
 * market or a new-launch search returns false.
 */
const isHomeSearch = ({market, isNewLaunchSearch}: Search) => market !== SearchMarket.Commercial && !isNewLaunchSearch

/** The ways to choose a place, by market. */
export function CONFIG(ids: typeof searchOptions): Record<Market, SearchOptions> {
  const available = {isPopularSearchesAvailable: true, isRecentSearchesAvailable: true, isEditTextAvailable: true}
  // The head of each market's list, so a change here shows in all three.
  const aroundPoint: SearchByChoice[] = [
    {
      type: 'CURRENT_LOCATION',
      text_id: 'use_current_location',
      icon: Icon.Locate,
      iconV2: SvgCurrentLocation,
      id: ids.useCurrentLocation,
    },
    {type: 'LOCATION', text_id: 'pick_location', icon: Icon.Pin, iconV2: SvgPinLocation, id: ids.pickLocation},
  ]
  // Malaysia and Thailand are given this very array, not copies, so changing it in place for one
  // would change the other.
  const byState: SearchByChoice[] = [
    ...aroundPoint,
    {type: 'STATE', text_id: 'search_by_state', icon: Icon.Location, iconV2: SvgHdbSearch, id: ids.byProvince},
  ]
  // The order of searchOptions is the order of the rows on the screen. Only Singapore has a row
  // that depends on the search: HDB, hidden for commercial and new-launch searches.
  return {
    sg: {
      ...available,
      searchOptions: [
        ...aroundPoint,
        {type: 'MRT', text_id: 'search_by_mrt_title', icon: Icon.Train, iconV2: SvgMrtSearch, id: ids.byMrt},
        {type: 'DISTRICT', text_id: 'search_by_district', icon: Icon.Location, iconV2: SvgDistrictSearch, id: ids.byDistrict},
        {type: 'HDB', text_id: 'search_by_hdb', icon: Icon.Location, iconV2: SvgHdbSearch, id: ids.byHdb, isVisible: isHomeSearch},
        {type: 'AREA', text_id: 'search_by_area', iconV2: AreaLandAreaOutline, id: ids.byArea},
        {type: 'ANYWHERE', text_id: 'search_anywhere', iconV2: RegionSingaporeOutline, id: ids.anywhere},
      ],
    },
    my: {...available, isRoomRentalAvailable: isHomeSearch, searchOptions: byState},
    th: {...available, searchOptions: byState},
  }
}
