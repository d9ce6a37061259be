import {atom, useAtomValue} from 'jotai'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {sharedId} from '@/core/automation/sharedId'
import {UnderlinedTabs} from '@/design-system/tabs/UnderlinedTabs'
import {useCommonTracker} from '../state/useCommonTracker'
import {useProjectEvents} from '../state/useProjectEvents'
import {listingText} from '../texts/listingText'
import {sectionList} from './sectionList'

/** A section has its tab for as long as it has something to show. */
const tabsAtom = atom(get => sectionList.flatMap(({name, tracking, tab, ui}) => (tab && get(ui).visibility ? {name, tracking, tab} : [])))

interface SectionTabsProps {
  /** The section at the top; one without a tab belongs to the tab before it. */
  section?: string
  onChange: (section: string) => void
}

export function SectionTabs({section, onChange}: SectionTabsProps) {
  const tabs = useAtomValue(tabsAtom)
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  const project = useProjectEvents()
  const place = sectionList.findIndex(({name}) => name === section)
  const selected = tabs.findLast(({name}) => sectionList.findIndex(entry => entry.name === name) <= place)?.name
  const press = (pressed: string) => {
    onChange(pressed)
    const listingSection = tabs.find(({name}) => name === pressed)?.tracking
    // Homes count the pictures as part of the overview.
    const label = pressed === 'gallery' ? 'Gallery' : (listingSection ?? pressed)
    if (project) project.events.trackTabNavigate({...project.page, label})
    else track('Click', {...tracker, action: 'Click_SectionTab', eventData: {listingSection}})
  }
  return (
    <UnderlinedTabs
      testID="sectionTab-list"
      tabs={tabs.map(({name, tab}) => ({id: name, text: listingText(tab), ...sharedId(`sectionTab-${listingText(tab)}`)}))}
      selected={selected}
      onChange={press}
    />
  )
}
