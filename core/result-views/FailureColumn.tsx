/*
 * Lays out a failure as a centred column: the picture, then the title and reason, then whatever
 * the caller puts below, such as a button to try again. A brief one leaves out the picture and is
 * otherwise the same. The texts are a component of their own, exported so that they can also be
 * used without the column.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {failureTexts} from './failureTexts'
import {NothingToSee} from './NothingToSee'

interface FailureColumnProps {
  /** Where nothing has gone wrong, but something isn't there. */
  title?: string
  reason: string
  /** Below something that did come there is no room for a picture. */
  isBrief?: boolean
  /**
   * The picture's id goes unused in a brief view, as there is no picture to carry it.
   */
  testIDs?: {picture?: string; title?: string; reason?: string}
  children?: ReactNode
}

/** The picture and the texts of every failure view, with what belongs below them. */
export function FailureColumn({title, reason, isBrief = false, testIDs, children}: FailureColumnProps) {
  const {spacing} = useVandra()
  return (
    <View style={[styles.page, {padding: spacing('x4')}]}>
      <View style={[styles.column, {gap: spacing('x5')}]}>
        {isBrief ? null : (
          <View style={styles.picture} {...sharedId(testIDs?.picture)}>
            <NothingToSee />
          </View>
        )}
        <Messages title={title} reason={reason} testIDs={testIDs} />
        {children}
      </View>
    </View>
  )
}

/**
 * The general title steps in when `title` is undefined, so a caller can pass on a title it may not
 * have; an empty text would stay empty. The default is worked out at each draw, not once when the
 * module loads.
 */
export function Messages({title = failureTexts().title, reason, testIDs}: Pick<FailureColumnProps, 'title' | 'reason' | 'testIDs'>) {
  const {spacing} = useVandra()
  return (
    <LiveView role="status" style={{gap: spacing('x2')}}>
      <Text role="heading" typography="label/l" style={styles.text} {...sharedId(testIDs?.title)}>
        {title}
      </Text>
      <Text typography="body/xs" color="text/active/secondary" style={styles.text} {...sharedId(testIDs?.reason)}>
        {reason}
      </Text>
    </LiveView>
  )
}

/**
 * The page grows to fill its parent, which gives the column room to be centred in. The picture has
 * the proportions of the drawing's own view box: at the full width of 392 it is 230 high, at 196
 * it is 115.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
  column: {width: '100%', maxWidth: 392},
  picture: {width: '100%', aspectRatio: 392 / 230},
  text: {textAlign: 'center'},
})
