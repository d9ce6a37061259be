import {StyleSheet} from 'react-native'
import {TransitionView} from '../internal/Transition'
import {SLIDE_MS} from '../internal/useSlidingMarker'
import {Text} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {TabPressable} from './TabPressable'
import {TabStrip} from './TabStrip'

const INDICATOR_HEIGHT = 3

interface UnderlinedTabsProps {
  tabs: {id: string; text: string}[]
  selected?: string
  onChange: (id: string) => void
}

/** The ways to the parts of a long page, in the colours of the app. */
export function UnderlinedTabs({tabs, selected, onChange}: UnderlinedTabsProps) {
  const {color, spacing} = useVandra()
  return (
    <TabStrip
      selectedTabId={selected}
      onChange={onChange}
      contentContainerStyle={{paddingHorizontal: spacing('x4'), gap: spacing('x4')}}
      over={marker => (
        <TransitionView
          transition={{left: SLIDE_MS, width: SLIDE_MS}}
          style={[styles.indicator, marker, {backgroundColor: color('fill/active/primary')}]}
        />
      )}
    >
      {tabs.map(({id, text}) => (
        <TabPressable key={id} id={id}>
          <Text
            typography="label/m"
            color={id === selected ? 'text/active/primary' : 'text/active/secondary'}
            style={{paddingVertical: spacing('x2') + INDICATOR_HEIGHT}}
          >
            {text}
          </Text>
        </TabPressable>
      ))}
    </TabStrip>
  )
}

const styles = StyleSheet.create({
  indicator: {position: 'absolute', bottom: 0, height: INDICATOR_HEIGHT, borderTopLeftRadius: 16, borderTopRightRadius: 16},
})
