import {useAtomValue} from 'jotai'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {amenitiesIconMapper} from '@/core/listing/amenitiesIconMapper'
import {useCommonTracker} from '../../state/useCommonTracker'
import {listingText} from '../../texts/listingText'
import {AttributesSection} from '../../ui/AttributesSection'
import {amenitiesUiAtom} from './featuresUiAtoms'
import {PREVIEW_ROWS} from './previewRows'

const ID = 'unitFeatures'

/** What the home itself has to offer. */
export function Amenities() {
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const {amenities} = useAtomValue(amenitiesUiAtom)
  return (
    <AttributesSection
      id={ID}
      title={listingText('amenities')}
      list={amenities.map(({code, description}, index) => ({id: `${ID}-${index}`, description, icon: amenitiesIconMapper(code)}))}
      previewRows={PREVIEW_ROWS}
      seeAllText={listingText('ldp_see_all_amenities', {count: amenities.length})}
      seeAllTestId={ID}
      onSeeAll={() => track('Click', {...tracker, action: 'Click_SeeMore', eventData: {listingSection: 'Amenities'}})}
    />
  )
}
