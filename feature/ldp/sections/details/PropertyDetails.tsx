/*
 * Hands the rows from propertyDetailsUiAtom to AttributesSection, which gets the whole list
 * together with the preview's limit of six rows.
 */
import {useAtomValue} from 'jotai'
import {useSeeMoreTracker} from '../../state/useSeeMoreTracker'
import {LdpScreenTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import {AttributesSection} from '../../ui/AttributesSection'
import {propertyDetailsUiAtom} from './propertyDetailsUiAtom'

/** The facts of the home: the first few here, all of them in a sheet. */
export function PropertyDetails() {
  const trackSeeMore = useSeeMoreTracker('Property Details')
  // The list isn't cut here, so that the sheet can show what the preview leaves out. Opening it is
  // reported through `onSeeAll`.
  const {propertyDetailsList} = useAtomValue(propertyDetailsUiAtom)
  return (
    <AttributesSection
      id={LdpScreenTestId.propertyDetails}
      title={listingText('property_details')}
      list={propertyDetailsList}
      previewRows={6}
      numberOfLines={2}
      seeAllText={listingText('ldp_see_all_details')}
      seeAllTestId={LdpScreenTestId.propertyDetailsSeeAllButton}
      onSeeAll={trackSeeMore}
    />
  )
}
