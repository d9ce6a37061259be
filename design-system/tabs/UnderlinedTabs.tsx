/*
 * Builds a row of text tabs from an array, with a themed line at the bottom that slides to the
 * selected one. The selected id and onChange go to the strip, which hands back the marker's place
 * for the line.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {TransitionView} from '../internal/Transition'
import {SLIDE_MS} from '../internal/useSlidingMarker'
import {useVandra} from '../theme/useVandra'
import {TabLabel} from './TabLabel'
import {TabPressable, type TabPressableProps} from './TabPressable'
import {TabStrip} from './TabStrip'

/**
 * Also added to the padding above and below each label, so the line has room under the text and
 * the text stays centred.
 */
const INDICATOR_HEIGHT = 3

interface UnderlinedTabsProps {
  /**
   * Everything besides id and text is passed on to the pressable. The id doubles as the React key,
   * so it must be unique in the row.
   */
  tabs: readonly (Omit<TabPressableProps, 'children'> & {text: string})[]
  selected?: string
  onChange: (id: string) => void
  testID?: string
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** The ways to the parts of a long page, in the colours of the app. */
export function UnderlinedTabs({tabs, selected, onChange, testID: stripID, contentContainerStyle}: UnderlinedTabsProps) {
  const {color, spacing} = useVandra()
  return (
    <TabStrip
      testID={stripID}
      selectedTabId={selected}
      onChange={onChange}
      contentContainerStyle={[{paddingHorizontal: spacing('x4'), gap: spacing('x4')}, contentContainerStyle]}
      over={marker => (
        <TransitionView
          transition={{left: SLIDE_MS, width: SLIDE_MS}}
          style={[styles.indicator, marker, {backgroundColor: color('fill/active/primary')}]}
        />
      )}
    >
      {tabs.map(({id, text, ...tab}) => (
        <TabPressable key={id} id={id} {...tab}>
          <TabLabel id={id} typography="label/m" style={{paddingVertical: spacing('x2') + INDICATOR_HEIGHT}}>
            {text}
          </TabLabel>
        </TabPressable>
      ))}
    </TabStrip>
  )
}

const styles = StyleSheet.create({
  indicator: {position: 'absolute', bottom: 0, height: INDICATOR_HEIGHT, borderTopLeftRadius: 16, borderTopRightRadius: 16},
})
