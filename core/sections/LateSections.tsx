import {useIsFocused} from '@react-navigation/native'
import {type ComponentType, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Late} from './Late'
import type {SectionProps} from './SectionProps'
import {SectionSkeleton} from './SectionSkeleton'
import {useTurns} from './useTurns'

/** What stands below the first screen, from top to bottom, each with code of its own. They stay the same. */
export function LateSections({sections}: {sections: readonly (() => Promise<ComponentType<SectionProps>>)[]}) {
  const {settle, shown, isWaiting} = useTurns(sections.length, useIsFocused())
  const [props] = useState(() => sections.map((_, section) => ({onSettled: () => settle(section)})))
  return (
    <>
      {sections.map((load, section) => (
        <View key={section} style={shown[section] ? undefined : styles.hidden}>
          <Late load={load} props={props[section]} onMissing={props[section].onSettled} />
        </View>
      ))}
      {isWaiting ? <SectionSkeleton /> : null}
    </>
  )
}

const styles = StyleSheet.create({hidden: {display: 'none'}})
