import {formatPriceRange} from '@kvt/base/price'
import {formatSizeRange} from '@kvt/base/size'
import {textsFrom} from '@kvt/base/texts'
import {type CountOption, filterOptions, type Option, propertyTypeTitle} from './filterOptions'
import type {Range} from './FiltersModel'
import type {Search} from './Search'

const t = textsFrom({
  default_location: 'All of Malaysia',
  developer: 'Homes by one developer',
  buy: 'Buy',
  rent: 'Rent',
  bedrooms: '{{count}} bedrooms',
  bathrooms: '{{count}} bathrooms',
  car_parks: '{{count}} car parks',
})

/** What is searched for, in a line. */
export function titleOf({type, customText, place, global, developer, poi}: Search): string {
  switch (type) {
    case 'customText':
      return customText || t('default_location')
    case 'place':
      return place.map(({title}) => title).join(', ')
    case 'global':
      return global?.title ?? ''
    case 'developer':
      return developer?.title || t('developer')
    case 'poi':
      return poi.map(({title}) => title).join(', ')
    case 'development':
      return ''
  }
}

const chosen = (options: readonly Option[], id: string | null) => options.find(option => option.id === id)?.title

function counted(options: readonly CountOption[], {min}: Range<string>, key: 'bedrooms' | 'bathrooms' | 'car_parks') {
  if (!min) return undefined
  const title = options.find(option => option.min === min)?.title ?? min
  return /^\d/.test(title) ? t(key, {count: title}) : title
}

/** How an earlier search is called, and below it what it asked of the homes. */
export function getSearchSummary(search: Search): {title: string; label: string} {
  const {filters} = search
  const {microChannelCombination: combination} = filters
  const label = [
    t(filters.channel),
    combination === 'combined' ? undefined : chosen(filterOptions.channel, combination),
    // Before the type, whose name may be so long that a card cuts what follows.
    formatPriceRange(filters.priceRange),
    propertyTypeTitle(filters.propertyTypes),
    formatSizeRange(filters.builtupSizeRange),
    formatSizeRange(filters.landSizeRange),
    chosen(filterOptions.furnishing, filters.furnishing),
    chosen(filterOptions.tenure, filters.tenure),
    counted(filterOptions.bedrooms, filters.bedroomRange, 'bedrooms'),
    chosen(filterOptions.roomType, filters.roomType),
    counted(filterOptions.bathrooms, filters.bathroomRange, 'bathrooms'),
    counted(filterOptions.carparks, filters.carParkRange, 'car_parks'),
  ]
  return {title: titleOf(search), label: label.filter(Boolean).join(' · ')}
}
