/*
 * Draws the checkbox rows of a list to pick from. StationRow takes its station's title and builds
 * a line of small tags, then hands both to PlaceRow together with the choice props it was given.
 * PlaceRow keeps no state: whether it is picked or disabled comes from the caller, and a press
 * goes back through onPress.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Checkbox} from '@/design-system/selection/checkbox/Checkbox'
import {Text} from '@/design-system/text/Text'
import {isDarkColor} from '@kvt/base/isDarkColor'
import {textsFrom} from '@kvt/base/texts'
import type {Station} from './fetchLines'

const t = textsFrom({station_under_construction: 'Under construction'})

interface ChoiceProps {
  isPicked: boolean
  isDisabled: boolean
  onPress: () => void
}

interface PlaceRowProps extends ChoiceProps {
  title: string
  suffix?: ReactNode
}

/** A place to pick; several can be. */
export const PlaceRow = ({title, suffix, isPicked, isDisabled, onPress}: PlaceRowProps) => (
  <Checkbox checked={isPicked} disabled={isDisabled} suffixIcon={suffix} onCheckedChange={onPress}>
    <Checkbox.Label>{title}</Checkbox.Label>
  </Checkbox>
)

/** A station, with the other lines that stop there. */
export function StationRow({station, ...choice}: ChoiceProps & {station: Station}) {
  // The notice of construction takes the place of the changes, so the two are never shown
  // together. Tags are keyed by index because two lines can share a name such as "LRT". Their text
  // turns white on a dark line colour and nearly black on a light one.
  const {title, isUnderConstruction, changes} = station
  return (
    <PlaceRow
      {...choice}
      title={title}
      suffix={
        <View style={styles.tags}>
          {isUnderConstruction ? (
            <Text typography="caption/s" style={[styles.tag, styles.unfinished]}>
              {t('station_under_construction')}
            </Text>
          ) : (
            changes.map(({name, color}, index) => (
              <Text
                key={index}
                typography="caption/s"
                style={[styles.tag, {backgroundColor: color, color: isDarkColor(color) ? '#FFFFFF' : '#0D1011'}]}
              >
                {name}
              </Text>
            ))
          )}
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  tags: {flexDirection: 'row', gap: 4},
  tag: {paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, borderWidth: 1, borderColor: 'transparent'},
  unfinished: {borderStyle: 'dashed', borderColor: '#737D87'},
})
