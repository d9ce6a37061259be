/*
 * Lets somebody pick stations by way of their train line. One load serves both levels: Lines shows
 * the lines until one is opened, then the stations of that line from the same data. Rows get their
 * picked state and press handling from `choiceOf`, and `trainLines` bundles the list with its hint
 * and event names.
 */
import {View} from 'react-native'
import {useLoad} from '@/core/loading/useLoad'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {inkOn} from '@kvt/base/isDarkColor'
import {textsFrom} from '@kvt/base/texts'
import {MOST_PICKS} from '@kvt/search/picks'
import {fetchLines, type Line, type Station} from './fetchLines'
import {LoadedList} from './LoadedList'
import {PlaceRow} from './PlaceRow'
import {SelectorPinItem} from './SelectorPinItem'
import type {Selector, SelectorListProps} from './selectors'

const t = textsFrom({
  select_train_station: `Choose up to ${MOST_PICKS} stations`,
  station_under_construction: 'Under construction',
})

function Lines({search, opened, onOpen, choiceOf}: SelectorListProps) {
  const lines = useLoad(fetchLines)
  // Picks are matched by station id, so a station where two lines stop adds one to the count of
  // both.
  const countIn = ({stations}: Line) => search.poi.filter(({poiId}) => stations.some(({id}) => id === poiId)).length
  return (
    <LoadedList key={opened?.id} load={lines}>
      {list => {
        // With nothing opened the id sought is undefined, which no line has, so the lines are
        // listed. An opened id that isn't in the list ends there too.
        const line = list.find(({id}) => id === opened?.id)
        // Stations are offered without anything to replace, unlike states and their areas.
        if (line) return line.stations.map(station => <StationRow key={station.id} station={station} choiceOf={choiceOf} />)
        // Numbers follow the sorted order and begin at 1, so the line at index 0 reads "1 | " and
        // its title.
        return list.map((each, index) => (
          <SelectorPinItem
            key={each.id}
            // Plans of the lines number them, too.
            text={`${index + 1} | ${each.title}`}
            indicatorColor={each.color}
            totalSelected={countIn(each)}
            onPress={() => onOpen(each)}
          />
        ))
      }}
    </LoadedList>
  )
}

/** A station, with the other lines that stop there. */
function StationRow({station, choiceOf}: {station: Station; choiceOf: SelectorListProps['choiceOf']}) {
  const styles = useStyles()
  // The choice gets just the four fields of a pick. Construction and changes serve the row's tags
  // and stay out of it.
  const {id, type, title, subtitle, isUnderConstruction, changes} = station
  const tags = (
    <View style={styles.tags}>
      {isUnderConstruction ? (
        <Text typography="caption/s" style={[styles.tag, styles.unfinished]}>
          {t('station_under_construction')}
        </Text>
      ) : (
        changes.map(({name, color}, index) => (
          <Text key={index} typography="caption/s" style={[styles.tag, {backgroundColor: color, color: inkOn(color)}]}>
            {name}
          </Text>
        ))
      )}
    </View>
  )
  return <PlaceRow title={title} suffix={tags} {...choiceOf({id, type, title, subtitle})} />
}

/**
 * The styles are made from the theme because the dashed border takes its colour from there.
 */
const useStyles = themedStyles(({color}) => ({
  tags: {flexDirection: 'row', gap: 4},
  tag: {paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, borderWidth: 1, borderColor: 'transparent'},
  unfinished: {borderStyle: 'dashed', borderColor: color('border/active/primary')},
}))

/** The train lines, and the stations of each. */
export const trainLines: Selector = {
  target: 'poi',
  hint: t('select_train_station'),
  List: Lines,
  told: {
    groups: 'propertyTrainline',
    openedGroup: 'propertyTrainStation',
    open: 'pickedTrainline',
    pick: 'pickedTrainStation',
    unpick: 'unpickedTrainStation',
    reset: 'resetTrainline',
    origin: 'trainLineStation',
  },
}
