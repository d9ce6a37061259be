import {roomTypes} from '@/core/market-data/filterValues'
import {formatAmount} from '@/core/text/numbers'
import {formatDateText} from '@kvt/base/dates'
import {roundedAmount} from '@kvt/base/price'
import {singleUnit} from '@kvt/base/size'
import {textsFrom} from '@kvt/base/texts'
import {isPricedOnRequest} from '@kvt/listings/listingFacts'
import {type Fact, knownFacts} from '@kvt/listings/page/LabelValueList'
import type {PropertyDetails} from './PropertyDetails'

const t = textsFrom({
  yes: 'Yes',
  no: 'No',
  tenure: 'Tenure',
  asking_price_psf: 'Price per sqft',
  built_up_price: 'Built-up price',
  land_area_price: 'Land price',
  price_per_unit: '{{price}} per {{unit}}',
  furnishing: 'Furnishing',
  condition: 'Condition',
  monthly_maintenance_fee: 'Maintenance fee',
  fee_per_month: '{{price}} a month',
  land_title: 'Land title',
  property_title_type: 'Title type',
  bumi_lot: 'Bumi lot',
  built_up_dimension: 'Floor dimensions',
  land_area_dimension: 'Land dimensions',
  occupancy: 'Occupancy',
  facing_direction: 'Facing',
  unit_type: 'Unit type',
  storey: 'Storeys',
  floor: 'Floors in the building',
  block_tower: 'Block',
  unit_house_number: 'Unit',
  remaining_lease_year: 'Years left on the lease',
  available_date: 'Available from',
  electricity: 'Electricity',
  electricity_supply: '{{supply}} W',
  electricity_phase: '{{phase}}-phase',
  cargo_lift: 'Cargo lifts',
  passenger_lift: 'Passenger lifts',
  lift_maximum_capacity: 'Lifts carry up to',
  kilograms: '{{capacity}} kg',
  room_type: 'Room',
  maximum_tenants: 'Maximum tenants',
  tenant_gender: 'Tenants',
  male_only: 'Men only',
  female_only: 'Women only',
  owner_stays_in_unit: 'Owner staying',
  cooking_rules: 'Cooking',
  light_cooking: 'Light cooking',
  any_cooking: 'Any cooking',
  not_allowed: 'Not allowed',
  pets_allowed: 'Pets allowed',
  wifi_included: 'Wi-Fi included',
  utilities_included: 'Utilities included',
  visitors_allowed: 'Visitors allowed',
  reference_no: 'Reference',
})

const genders: Record<string, 'male_only' | 'female_only'> = {MALE: 'male_only', FEMA: 'female_only'}
const cooking: Record<string, 'light_cooking' | 'any_cooking' | 'not_allowed'> = {
  LIGHT: 'light_cooking',
  ANY: 'any_cooking',
  NOT: 'not_allowed',
}

const text = (value?: string | number | null) => (value && value !== '0' ? String(value) : undefined)
const wordIn = <Key extends Parameters<typeof t>[0]>(words: Record<string, Key>, code?: string | null) =>
  code && words[code] ? t(words[code]) : undefined
/** Only what may be done is told. */
const yes = (value?: boolean | null) => (value ? t('yes') : undefined)

function perUnit(value?: string | null, code?: string | null) {
  const price = roundedAmount(value)
  return price && t('price_per_unit', {price, unit: singleUnit(code)})
}

const unpriced = {pricePSF: undefined, pricePerSizeUnitBuiltUp: undefined, pricePerSizeUnitLandArea: undefined}

/** What is known of a home; the page shows the first ones. */
export function allAttributes({attributes, categoryTypeCode, referenceCode, prices}: PropertyDetails): Fact[] {
  const known = {...attributes, ...(isPricedOnRequest({prices}) && unpriced)}
  const {unifiedElectricity, lift, maintenanceFee, isBumiLot, availableDate} = known
  const fee = roundedAmount(maintenanceFee)
  const supply = text(unifiedElectricity?.supply)
  const phase = text(unifiedElectricity?.phase)
  return knownFacts([
    {label: t('land_title'), value: known.landTitleType},
    {label: t('property_title_type'), value: known.titleType},
    {label: t('tenure'), value: known.tenure},
    // Here a no matters as much as a yes.
    {label: t('bumi_lot'), value: isBumiLot == null ? undefined : t(isBumiLot ? 'yes' : 'no')},
    {label: t('built_up_dimension'), value: known.builtUpDimension},
    {label: t('built_up_price'), value: perUnit(known.pricePerSizeUnitBuiltUp, known.sizeUnit)},
    {label: t('land_area_dimension'), value: known.landAreaDimension},
    {label: t('land_area_price'), value: perUnit(known.pricePerSizeUnitLandArea, known.sizeUnitLandArea)},
    {label: t('asking_price_psf'), value: roundedAmount(known.pricePSF)},
    {label: t(categoryTypeCode === 'C' ? 'condition' : 'furnishing'), value: known.furnishing},
    {label: t('monthly_maintenance_fee'), value: fee && t('fee_per_month', {price: fee})},
    {label: t('occupancy'), value: known.occupancy},
    {label: t('facing_direction'), value: known.facingDirection},
    {label: t('unit_type'), value: known.unitType},
    {label: t('storey'), value: known.storeys},
    {label: t('unit_house_number'), value: known.unit},
    {label: t('floor'), value: known.floors},
    {label: t('block_tower'), value: known.block},
    {label: t('reference_no'), value: referenceCode},
    {label: t('remaining_lease_year'), value: known.unexpiredLeaseYear},
    {label: t('available_date'), value: formatDateText(availableDate)},
    {
      label: t('electricity'),
      value: [supply && t('electricity_supply', {supply: formatAmount(supply)}), phase && t('electricity_phase', {phase})]
        .filter(Boolean)
        .join(', '),
    },
    {label: t('cargo_lift'), value: text(lift?.cargo)},
    {label: t('passenger_lift'), value: text(lift?.totalPassenger)},
    {label: t('lift_maximum_capacity'), value: lift?.capacity ? t('kilograms', {capacity: lift.capacity}) : undefined},
    {label: t('maximum_tenants'), value: text(known.maxTenants)},
    {label: t('tenant_gender'), value: wordIn(genders, known.tenantGender)},
    {label: t('owner_stays_in_unit'), value: yes(known.ownerStays)},
    {label: t('cooking_rules'), value: wordIn(cooking, known.cookingType)},
    {label: t('pets_allowed'), value: yes(known.petFriendly)},
    {label: t('wifi_included'), value: yes(known.wifiIncluded)},
    {label: t('utilities_included'), value: yes(known.utilitiesIncluded)},
    {label: t('visitors_allowed'), value: yes(known.visitorsAllowed)},
    {label: t('room_type'), value: roomTypes.find(({code}) => code === known.roomType)?.name.en},
  ])
}
