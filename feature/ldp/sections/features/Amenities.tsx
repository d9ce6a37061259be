/*
 * Lists the amenities of the listing with an icon for each, a few rows at first and the rest
 * behind a "see all" text. The list comes from amenitiesUiAtom, which turns a missing one into an
 * empty one, so it can be mapped unchecked.
 */
import {useAtomValue} from 'jotai'
import {amenitiesIconMapper} from '@/core/listing/amenitiesIconMapper'
import {useSeeMoreTracker} from '../../state/useSeeMoreTracker'
import {listingText} from '../../texts/listingText'
import {AttributesSection} from '../../ui/AttributesSection'
import {amenitiesUiAtom} from './featuresUiAtoms'
import {PREVIEW_ROWS} from './previewRows'

/**
 * Serves as section id, as test id and as the prefix of the row ids.
 */
const ID = 'unitFeatures'

/** What the home itself has to offer. */
export function Amenities() {
  const trackSeeMore = useSeeMoreTracker('Amenities')
  const {amenities} = useAtomValue(amenitiesUiAtom)
  return (
    <AttributesSection
      id={ID}
      title={listingText('amenities')}
      list={amenities.map(({code, description}, index) => ({id: `${ID}-${index}`, description, icon: amenitiesIconMapper(code)}))}
      previewRows={PREVIEW_ROWS}
      seeAllText={listingText('ldp_see_all_amenities', {count: amenities.length})}
      seeAllTestId={ID}
      onSeeAll={trackSeeMore}
    />
  )
}
