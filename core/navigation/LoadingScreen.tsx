import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Waiting} from '@/core/loading/Waiting'

/** A screen's code is nearly always there before it is needed: only a long wait shows. */
const PATIENCE_MS = 400

export function LoadingScreen() {
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])
  return <View style={styles.page}>{isLong && <Waiting />}</View>
}

const styles = StyleSheet.create({page: {flex: 1}})
