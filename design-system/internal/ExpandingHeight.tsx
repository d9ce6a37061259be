import {useState, type ReactNode} from 'react'
import {StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewProps, type ViewStyle} from 'react-native'
import {paced} from '@/platform/pace'
import {TransitionView} from './Transition'

/** Milliseconds that a section takes to open and to close. */
export enum AnimateDuration {
  Enter = paced(250),
  Exit = paced(200),
}

type Props = Omit<ViewProps, 'style'> & {
  expanded: boolean
  /** The style of the clipping frame. */
  frameStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Opens to the height of its content and follows it while open. What is open from the start stands there at once. */
export function ExpandingHeight({expanded, frameStyle, style, onLayout, ...props}: Props) {
  const [contentHeight, setContentHeight] = useState(expanded ? undefined : 0)
  const measure = (event: LayoutChangeEvent) => {
    setContentHeight(event.nativeEvent.layout.height)
    onLayout?.(event)
  }
  return (
    <TransitionView
      transition={{height: expanded ? AnimateDuration.Enter : AnimateDuration.Exit}}
      hidden={!expanded}
      style={[frameStyle, styles.frame, {height: expanded ? contentHeight : 0}]}
    >
      <View {...props} style={[contentHeight !== undefined && styles.content, style]} onLayout={measure} />
    </TransitionView>
  )
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  // The content is out of the flow, so that it always lays out at its natural height.
  content: {position: 'absolute', top: 0, left: 0, right: 0},
})
