/*
 * Lists the facilities of the project in the same layout as the amenities, with icons of their
 * own. The rows come from facilitiesUiAtom, and a press on "see all" is reported through the
 * project's events.
 */
import {useAtomValue} from 'jotai'
import {facilitiesIconMapper} from '@/core/listing/facilitiesIconMapper'
import {useProjectEvents} from '../../state/useProjectEvents'
import {FacilitiesTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import {AttributesSection} from '../../ui/AttributesSection'
import {facilitiesUiAtom} from './featuresUiAtoms'
import {PREVIEW_ROWS} from './previewRows'

const ID = FacilitiesTestId.projectFacilities

/** What the home's residents share. */
export function Facilities() {
  const {facilities} = useAtomValue(facilitiesUiAtom)
  // May be missing. The optional call then skips the tracking together with its arguments, so
  // project.page isn't read from nothing.
  const project = useProjectEvents()
  return (
    <AttributesSection
      id={ID}
      title={listingText('common_facilities')}
      list={facilities.map(({code, description}, index) => ({id: `${ID}-${index}`, description, icon: facilitiesIconMapper(code)}))}
      previewRows={PREVIEW_ROWS}
      seeAllText={listingText('ldp_see_all_facilities', {count: facilities.length})}
      seeAllTestId={ID}
      onSeeAll={() => project?.events.trackClickSeeMore({...project.page, label: 'SurroundingFacilities'})}
    />
  )
}
