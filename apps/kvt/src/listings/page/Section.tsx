/*
 * Gives the parts of a listing's page a common frame: a divider, an optional heading, the content,
 * and an optional button to more. The side padding sits here, so sections needn't add their own.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

interface SectionProps {
  /**
   * A missing or empty title leaves out the heading. It is one of level 2, so headings inside the
   * content should start at level 3.
   */
  title?: string
  /** The way to the rest of it. */
  more?: {text: string; onPress: () => void}
  children: ReactNode
}

/** A part of a listing's page, below a line. */
export function Section({title, more, children}: SectionProps) {
  const {spacing} = useVandra()
  return (
    <View style={{paddingHorizontal: spacing('x4')}}>
      <Divider />
      <View style={{gap: spacing('x3'), paddingVertical: spacing('x5')}}>
        {title ? (
          <Text typography="title/xs" role="heading" aria-level={2}>
            {title}
          </Text>
        ) : null}
        {children}
        {more && (
          <Button type="secondary" size="medium" style={styles.more} onPress={more.onPress}>
            <Button.Text>{more.text}</Button.Text>
          </Button>
        )}
      </View>
    </View>
  )
}

/**
 * Keeps the button as wide as its text; otherwise the column would stretch it.
 */
const styles = StyleSheet.create({more: {alignSelf: 'flex-start'}})
