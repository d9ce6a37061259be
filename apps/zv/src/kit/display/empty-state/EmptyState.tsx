import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {PictureSource} from '@/platform/picture'
import {Image} from '../../basics/image/Image'
import {View, type ViewProps} from '../../basics/view/View'

export interface EmptyStateProps extends Omit<ViewProps, 'children'> {
  imageSource?: PictureSource
  title: string
  body?: ReactNode
  titleId?: string
  bodyId?: string
}

/** Says that there is nothing to show, and why. */
export function EmptyState({imageSource, title, body, titleId, bodyId, ...props}: EmptyStateProps) {
  const {spacing, borderRadius} = useVandra()
  return (
    <View {...props}>
      {imageSource ? (
        <Image source={imageSource} contentFit="contain" style={[styles.image, {borderRadius: borderRadius('medium')}]} />
      ) : null}
      <LiveView role="status" style={[styles.texts, {paddingHorizontal: spacing('x2'), paddingTop: spacing('x4')}]}>
        <Text role="heading" typography="label/l" numberOfLines={2} style={styles.text} {...injectViewId(titleId)}>
          {title}
        </Text>
        <Text
          typography="body/xs"
          color="text/active/secondary"
          style={[styles.text, {paddingTop: spacing('x2')}]}
          {...injectViewId(bodyId)}
        >
          {body}
        </Text>
      </LiveView>
    </View>
  )
}

const styles = StyleSheet.create({
  image: {alignSelf: 'center', width: '100%', maxWidth: 328, maxHeight: 192, aspectRatio: 328 / 192},
  texts: {alignSelf: 'center', maxWidth: 328},
  text: {textAlign: 'center'},
})
