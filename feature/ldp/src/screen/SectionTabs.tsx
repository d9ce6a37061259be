import {atom, useAtomValue} from 'jotai'
import {StyleSheet} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {TransitionView} from '@/design-system/internal/Transition'
import {SLIDE_MS} from '@/design-system/internal/useSlidingMarker'
import {TabPressable} from '@/design-system/tabs/TabPressable'
import {TabStrip} from '@/design-system/tabs/TabStrip'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useCommonTracker} from '../state/useCommonTracker'
import {listingText} from '../texts/listingText'
import {sectionList} from './sectionList'

const INDICATOR_HEIGHT = 3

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
  const {color, spacing} = useVandra()
  const place = sectionList.findIndex(({name}) => name === section)
  const selected = tabs.findLast(({name}) => sectionList.findIndex(entry => entry.name === name) <= place)?.name
  const press = (pressed: string) => {
    onChange(pressed)
    const listingSection = tabs.find(({name}) => name === pressed)?.tracking
    track('Click', {...tracker, action: 'Click_SectionTab', eventData: {listingSection}})
  }
  return (
    <TabStrip
      selectedTabId={selected}
      onChange={press}
      contentContainerStyle={{paddingHorizontal: spacing('x4'), gap: spacing('x4')}}
      over={marker => (
        <TransitionView
          transition={{left: SLIDE_MS, width: SLIDE_MS}}
          style={[styles.indicator, marker, {backgroundColor: color('fill/active/primary')}]}
        />
      )}
    >
      {tabs.map(({name, tab}) => (
        <TabPressable key={name} id={name}>
          <Text
            typography="label/m"
            color={name === selected ? 'text/active/primary' : 'text/active/secondary'}
            style={{paddingVertical: spacing('x2') + INDICATOR_HEIGHT}}
          >
            {listingText(tab)}
          </Text>
        </TabPressable>
      ))}
    </TabStrip>
  )
}

const styles = StyleSheet.create({
  indicator: {position: 'absolute', bottom: 0, height: INDICATOR_HEIGHT, borderTopLeftRadius: 16, borderTopRightRadius: 16},
})
