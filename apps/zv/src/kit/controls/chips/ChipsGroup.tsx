/*
 * Lays out one chip per option and passes presses on with the whole list. A press runs through the
 * chip, which marks its option, then through `press`, which clears the others for a single choice,
 * and last to the caller. The marks live in the option records themselves, not in any state here,
 * so the caller has to render again to show them.
 */
import type {ComponentType} from 'react'
import {ScrollView, type StyleProp, type ViewStyle} from 'react-native'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import type {SelectionOption} from '../choice/SelectionOption'
import {Chip} from './Chip'
import {clearOthers, type ChipProps, type ChipType} from './chipTypes'
import {useScrollToSelected} from './useScrollToSelected'

interface ChipsGroupProps {
  /** Automation ids by position. */
  id?: readonly string[]
  /**
   * Changed in place by a press, and the same array goes to `onPress`: a caller that keeps it in
   * state needs a copy to trigger a render.
   */
  options: SelectionOption[]
  type?: ChipType
  onPress: (options: SelectionOption[], pressed: SelectionOption) => void
  display?: 'MULTI_LINE' | 'SINGLE_LINE'
  withNewDesign?: boolean
  style?: StyleProp<ViewStyle>
  ChipComponent?: ComponentType<ChipProps>
  /** Brings the selected chip of a single line into view. */
  withAutoScroll?: boolean
  updateSelected?: boolean
}

/** Chips to choose one or several of, over as many lines as it takes or on one that scrolls. */
export function ChipsGroup({
  id,
  options,
  type = 'SINGLE_SELECT',
  onPress,
  display = 'MULTI_LINE',
  withNewDesign,
  style,
  ChipComponent = Chip,
  withAutoScroll = false,
  updateSelected = true,
}: ChipsGroupProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const isOneLine = display !== 'MULTI_LINE'
  // The hook looks for the selected chip again when `options` is a new array; marks written into
  // the old one don't start a scroll. Over several lines it is switched off.
  const {row, chip} = useScrollToSelected(options, isOneLine && withAutoScroll)

  function press(pressed: SelectionOption) {
    // The single choice holds even where chips don't mark themselves.
    if (type === 'SINGLE_SELECT') clearOthers(options, pressed)
    onPress(options, pressed)
  }

  const chips = options.map((option, index) => (
    <View key={isOneLine ? option.code : index} ref={chip(index)} style={styles.cell}>
      <ChipComponent
        id={id?.[index]}
        option={option}
        type={type}
        onPress={press}
        withNewDesign={withNewDesign}
        updateSelected={updateSelected}
      />
    </View>
  ))
  if (!isOneLine) return <View style={[styles.lines, style]}>{chips}</View>
  return (
    <ScrollView
      {...row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.line, style]}
      contentContainerStyle={styles.lineContent}
    >
      {chips}
    </ScrollView>
  )
}

/**
 * `columnGap` only parts chips side by side; the space between wrapped lines comes from the bottom
 * padding of each cell.
 */
const dynamicStyle = createStyle(() => ({
  lines: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8},
  line: {flexGrow: 0},
  lineContent: {gap: 8, paddingHorizontal: 16},
  cell: {paddingBottom: 8, maxWidth: '100%'},
}))
