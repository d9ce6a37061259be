/*
 * Sets up sample states of the listing page's fact sections, to be looked at without a listing
 * from the server. The stories render the plain views with fixed props, and one made-up list of
 * facts feeds both the unit configuration and the attributes section. Between them they cover one
 * item and several, a short text and a long one, and a snapshot with and without a station.
 */
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {RulerOutline} from '@/design-system/icons/RulerOutline'
import {AttributesSection} from '../ui/AttributesSection'
import {AboutPropertyView} from './about/AboutProperty'
import {SnapshotView} from './snapshot/Snapshot'
import {UnitConfigurationView} from './unit/UnitConfiguration'

/**
 * Icons repeat after three, so the fifth fact, at index 4, gets the second icon (4 % 3 = 1). Ids
 * are made from the index and stay unique within the list.
 */
const facts = ['3 + 1 beds', '2 baths', '12,184 sqft built-up', '15,734 sqft land', 'S$ 12,734 psf land'].map((description, index) => ({
  id: `fact-${index}`,
  description,
  icon: [BedOutline, BathOutline, RulerOutline][index % 3],
}))
const lines = ['#D42E12', '#009645', '#005EC4'].map(color => ({name: color, color}))
/**
 * The blank at the end keeps the sentences apart when the text is repeated.
 */
const words = 'One owner since it was built, and it shows. Markets, cafes and parks are around the corner. '
const nothing = () => {}

export const stories = [
  {title: 'Five facts', render: () => <UnitConfigurationView items={facts} />},
  {title: 'One fact', render: () => <UnitConfigurationView items={facts.slice(2, 3)} />},
  {
    title: 'Station of three lines, and a link',
    render: () => (
      <SnapshotView
        station={{text: '12 mins (950 m) walk to Pasir Panjang Terminal and its harbour', lines}}
        terms="Est. repayment S$ 12,734 /mo"
        isRent={false}
        onRepaymentPress={nothing}
      />
    ),
  },
  {title: 'Free from a day on', render: () => <SnapshotView terms="Available from 1 February 2027" isRent />},
  {
    title: 'Details, more of them in a sheet',
    // Five facts against four preview rows leave one over, which gives "See all" something to add.
    render: () => (
      <AttributesSection id="details" title="Property details" list={facts} previewRows={4} seeAllText="See all" seeAllTestId="all" />
    ),
  },
  {title: 'A few words', render: () => <AboutPropertyView description={words} onSeeMore={nothing} />},
  {title: 'Many words', render: () => <AboutPropertyView headline={words} description={words.repeat(9)} onSeeMore={nothing} />},
]
