import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {IconDisc, type IconDiscProps} from './IconDisc'

interface EmptyViewProps extends IconDiscProps {
  title: string
  text?: string
  /** The ways on. */
  children?: ReactNode
}

/** Stands where there is nothing to see, though nothing has failed. */
export function EmptyView({icon, title, text, isWarm, children}: EmptyViewProps) {
  const {spacing} = useVandra()
  return (
    <View style={[styles.place, {padding: spacing('x6')}]}>
      <LiveView role="status" style={[styles.column, {gap: spacing('x4')}]}>
        <IconDisc icon={icon} isWarm={isWarm} />
        <Text role="heading" typography="title/xs" style={styles.words}>
          {title}
        </Text>
        {text ? (
          <Text color="text/active/secondary" style={styles.words}>
            {text}
          </Text>
        ) : null}
        {children}
      </LiveView>
    </View>
  )
}

const styles = StyleSheet.create({
  place: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
  column: {width: '100%', maxWidth: 392},
  words: {textAlign: 'center'},
})
