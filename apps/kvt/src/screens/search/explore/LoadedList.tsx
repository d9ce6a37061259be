/*
 * Scrolls the rows that a load brings, with a waiting view until they come, LoadFailure where it
 * fails and nothing for an empty list. The caller's children function turns the loaded rows into
 * elements.
 */
import type {ComponentProps} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {Loaded} from '@/core/loading/Loaded'
import {Waiting} from '@/core/loading/Waiting'
import {LoadFailure} from '@/core/result-views/LoadFailure'

/** One step of the choice, which begins at its top. */
export const LoadedList = <Row,>(props: Pick<ComponentProps<typeof Loaded<Row[]>>, 'load' | 'children'>) => (
  <ScrollView style={styles.list} contentContainerStyle={styles.content}>
    <Loaded {...props} loading={<Waiting />} failed={LoadFailure} empty={null} />
  </ScrollView>
)

const styles = StyleSheet.create({list: {flex: 1}, content: {paddingBottom: 16}})
