import type {ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'
import {usePictureState} from '@/design-system/image/usePictureState'
import {Picture, type PictureProps} from '@/platform/picture'

type Phase = 'loading' | 'failed' | 'uncovering' | 'uncovered'

interface CoveredPictureProps extends PictureProps {
  /** Lies over the picture until that has loaded; `hidden` asks it to go, `onHidden` tells that it has gone. */
  cover: (state: {hidden: boolean; onHidden: () => void}) => ReactNode
  onUncovered?: () => void
}

/** A picture with something in its place until it is there. */
export function CoveredPicture({cover, onUncovered, source, style, onLoad, onError, ...picture}: CoveredPictureProps) {
  const [phase, enter] = usePictureState<Phase>(source, 'loading')

  return (
    <View style={style as StyleProp<ViewStyle>}>
      {phase === 'failed' ? null : (
        <Picture
          {...picture}
          source={source}
          style={style}
          onLoad={size => {
            enter('uncovering')
            onLoad?.(size)
          }}
          onError={() => {
            enter('failed')
            onError?.()
          }}
        />
      )}
      {phase === 'uncovered'
        ? null
        : cover({
            hidden: phase === 'uncovering',
            onHidden() {
              onUncovered?.()
              enter('uncovered')
            },
          })}
    </View>
  )
}
