import type {ReactNode} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {MoreButton} from './MoreButton'

interface PageSectionProps extends Omit<ViewProps, 'style'> {
  title?: string
  accessoryLeft?: ReactNode
  /** "primary" stands out from the page. */
  variant?: 'primary' | 'secondary'
  secondaryButton?: {label: string; onPress: () => void}
  children?: ReactNode
}

/** The frame of every section: a title, the content, and a button to the rest of it. */
export function PageSection({title, accessoryLeft, variant = 'secondary', secondaryButton, children, ...props}: PageSectionProps) {
  const {spacing} = useVandra()
  const isPlain = variant === 'secondary'
  return (
    <>
      {isPlain && <Divider style={{marginHorizontal: spacing('x3')}} />}
      <Surface
        testID="page-section"
        backgroundColor={isPlain ? 'surface' : 'fill/neutral/primary'}
        {...props}
        style={{paddingVertical: spacing('x5'), paddingHorizontal: spacing('x4'), gap: spacing('x4')}}
      >
        {title ? (
          <View style={[styles.title, {gap: spacing('x2')}]}>
            {accessoryLeft}
            <Text typography="title/xs" role="heading" aria-level={2} testID="page-section-title" style={styles.text}>
              {title}
            </Text>
          </View>
        ) : null}
        {children}
        {secondaryButton && <MoreButton {...secondaryButton} />}
      </Surface>
    </>
  )
}

const styles = StyleSheet.create({
  title: {flexDirection: 'row', alignItems: 'center'},
  text: {flexShrink: 1},
})
