import {formatPriceRange} from '@kvt/base/price'
import {formatSizeRange} from '@kvt/base/size'
import {textsFrom} from '@kvt/base/texts'
import {filterOptions} from '../filterOptions'
import {type FiltersModel, withChoice} from '../FiltersModel'
import {RangeSlider} from './RangeSlider'

const t = textsFrom({price: 'Price', rent: 'Monthly rent', built_up_size: 'Built-up size', land_area: 'Land area'})

interface ControlProps {
  filters: FiltersModel
  onChange: (filters: FiltersModel) => void
  hidesTitle?: boolean
}

export const priceTitle = ({channel}: FiltersModel) => t(channel === 'buy' ? 'price' : 'rent')
export const builtUpTitle = () => t('built_up_size')

export const Prices = ({filters, onChange, hidesTitle}: ControlProps) => (
  <RangeSlider
    hidesTitle={hidesTitle}
    title={priceTitle(filters)}
    data={filters.channel === 'buy' ? filterOptions.salePrice : filterOptions.rentPrice}
    range={filters.priceRange}
    format={formatPriceRange}
    onChange={priceRange => onChange(withChoice(filters, {priceRange}))}
  />
)

export const BuiltUpSize = ({filters, onChange, hidesTitle}: ControlProps) => (
  <RangeSlider
    hidesTitle={hidesTitle}
    title={builtUpTitle()}
    data={filterOptions.builtUp}
    range={filters.builtupSizeRange}
    format={formatSizeRange}
    onChange={builtupSizeRange => onChange(withChoice(filters, {builtupSizeRange}))}
  />
)

export const LandArea = ({filters, onChange}: ControlProps) => (
  <RangeSlider
    title={t('land_area')}
    data={filterOptions.landSize}
    range={filters.landSizeRange}
    format={formatSizeRange}
    onChange={landSizeRange => onChange(withChoice(filters, {landSizeRange}))}
  />
)
