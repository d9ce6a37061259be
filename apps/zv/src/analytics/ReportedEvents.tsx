/*
 * Shows the sandbox's record of reported events as a list whose rows unfold into raw JSON. A hook
 * polls the sandbox and replaces the whole array each time, so the rows are recognised by their
 * content and not by object identity.
 */
import {useEffect, useState} from 'react'
import {FlatList, StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {serviceOrigin} from '@/platform/service-origin'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {useAnalytics} from './useAnalytics'

/** A report as the sandbox keeps it: an event, an advertisement's pixel, or who the user is. */
interface Reported {
  kind: string
  at: string
  type?: string
  name?: string
  action?: string
  properties?: {action?: string; label?: unknown; metaData?: {pageType?: string}}
}

/**
 * Milliseconds between two polls.
 */
const REFRESH = 2000

/** For the people who make the app: what it has reported, newest first. */
export function ReportedEvents() {
  const reported = useReported()
  const [opened, setOpened] = useState<Reported>()
  // Keys count from the oldest report, so a row keeps its key when newer ones arrive above it: the
  // first of 5 has 5 - 0 = 5, and after two arrivals it is at index 2 of 7, again 5.
  return (
    <FlatList
      data={reported}
      keyExtractor={({at}, index) => `${reported.length - index} ${at}`}
      ListEmptyComponent={
        <Text typography="body/s" style={styles.row}>
          Nothing yet, or there is no sandbox to ask.
        </Text>
      }
      renderItem={({item}) => {
        // Compares values because a refresh brings new objects. Reports that share both time and
        // name open together.
        const isOpened = item.at === opened?.at && item.name === opened.name
        return (
          <Touchable style={styles.row} accessibilityState={{expanded: isOpened}} onPress={() => setOpened(isOpened ? undefined : item)}>
            <View style={styles.summary}>
              <Text typography="body/s" color="text/inactive/primary">
                {new Date(item.at).toLocaleTimeString('en-GB')}
              </Text>
              <Text typography="label/s">{item.name ?? item.type ?? item.kind}</Text>
              <Text typography="body/s" numberOfLines={1} style={styles.label}>
                {labelOf(item)}
              </Text>
            </View>
            {isOpened && <Text style={styles.details}>{JSON.stringify(item, null, 2)}</Text>}
          </Touchable>
        )
      }}
    />
  )
}

function labelOf({action, properties}: Reported) {
  const label = properties?.label
  // The event's own action wins, then a label if it is a string, then the page type, and last the
  // action inside the properties. A label that is an object is passed over: with pageType 'home'
  // beside it, the row shows 'home'.
  return action ?? (typeof label === 'string' ? label : (properties?.metaData?.pageType ?? properties?.action))
}

function useReported() {
  const {trackSyncPreference: send} = useAnalytics()
  const [reported, setReported] = useState<Reported[]>([])
  useEffect(() => {
    const refresh = () => {
      send()
      fetch(`${serviceOrigin}/sandbox/events`)
        .then(answer => answer.json())
        .then(
          (events: Reported[]) => setReported(events.reverse()),
          () => {},
        )
    }
    // The interval first fires after a full period, so the first load is started by hand. A failed
    // request keeps the list that is already shown.
    refresh()
    const timer = setInterval(refresh, REFRESH)
    return () => clearInterval(timer)
  }, [send])
  return reported
}

const styles = StyleSheet.create({
  row: {paddingHorizontal: 16, paddingVertical: 8},
  summary: {flexDirection: 'row', alignItems: 'baseline', gap: 8},
  label: {flex: 1},
  details: {paddingTop: 8, fontFamily: 'monospace', fontSize: 12},
})
