import {asSentence} from '@/core/listing/wording'
import {formatDateText} from '@kvt/base/dates'
import {formatBarePrice} from '@kvt/base/price'
import {textsFrom} from '@kvt/base/texts'
import {isPricedOnRequest} from '@kvt/listings/listingFacts'
import {type Fact, knownFacts} from '@kvt/listings/page/LabelValueList'
import type {Project} from './Project'

const t = textsFrom({
  property_type: 'Property type',
  tenure: 'Tenure',
  completion_date: 'Completion',
  price_per_square_feet: 'Price per sqft',
  total_units_lots: 'Total units',
  available_units: 'Available units',
  maintenance_fee: 'Maintenance fee',
  fee_per_sqft: 'RM {{fee}} per sqft',
  completion_status: 'Progress',
  land_title: 'Land title',
  bumi_discount: 'Bumi discount',
  posted_date: 'Posted on',
  reference_no: 'Reference',
  development_license_no: 'Development licence',
  license_validity: 'Licence valid until',
  advertising_permit: 'Advertising permit',
  advertising_validity: 'Permit valid until',
  approval_authority_building_plan: 'Building plan approved by',
  building_plan_reference_no: 'Building plan reference',
  land_encumbrance: 'Land encumbrance',
})

/** None of something is written "0" or "0%". */
const some = (value?: string | number | null) => (value && !/^0%?$/.test(String(value)) ? String(value) : undefined)

/** What stands beside the name. */
export const basicInfoItems = ({propertyType, attributes}: Project): Fact[] =>
  knownFacts([
    {label: t('property_type'), value: propertyType},
    {label: t('tenure'), value: attributes?.tenure && asSentence(attributes.tenure)},
    {label: t('completion_date'), value: attributes?.completionDate},
  ])

/** All else that is known of a project; its page shows the first ones. */
export function allAttributes({attributes, updatedAt, referenceCode, prices}: Project): Fact[] {
  const [min, max] = [Number(attributes?.minimumPricePerSizeUnit), Number(attributes?.maximumPricePerSizeUnit)]
  const fee = some(attributes?.maintenanceFeeByPsf)
  return knownFacts([
    {label: t('land_title'), value: attributes?.landTitleType},
    {label: t('price_per_square_feet'), value: (min || max) && !isPricedOnRequest({prices}) ? formatBarePrice({min, max}) : undefined},
    {label: t('maintenance_fee'), value: fee && t('fee_per_sqft', {fee})},
    {label: t('total_units_lots'), value: some(attributes?.totalUnits)},
    {label: t('available_units'), value: some(attributes?.availableUnits)},
    {label: t('completion_status'), value: attributes?.completionStatus},
    {label: t('bumi_discount'), value: some(attributes?.bumiDiscount)},
    {label: t('posted_date'), value: formatDateText(updatedAt)},
    {label: t('reference_no'), value: referenceCode},
  ])
}

/** What the developer has been allowed, and until when. */
export const developerLicense = ({attributes}: Project): Fact[] =>
  knownFacts([
    {label: t('development_license_no'), value: attributes?.projectLicense},
    {label: t('license_validity'), value: attributes?.projectLicenseValidity},
    {label: t('advertising_permit'), value: attributes?.projectAdvertisingPermit},
    {label: t('advertising_validity'), value: attributes?.projectAdvertisingPermitValidity},
    {label: t('approval_authority_building_plan'), value: attributes?.projectApprovalAuthorityBuildingPlan},
    {label: t('building_plan_reference_no'), value: attributes?.projectBuildingReferenceNo},
    {label: t('land_encumbrance'), value: attributes?.projectLandEncumbrance},
  ])
