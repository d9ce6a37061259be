import {useState, type ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'
import {Picture, type PictureProps} from '@/platform/picture'

type Phase = 'loading' | 'failed' | 'uncovering' | 'uncovered'

interface CoveredPictureProps extends PictureProps {
  /** Lies over the picture until that has loaded; `hidden` asks it to go, `onHidden` tells that it has gone. */
  cover: (state: {hidden: boolean; onHidden: () => void}) => ReactNode
  onUncovered?: () => void
}

/** A picture with something in its place until it is there. Each address starts anew, so rows of a list can be used again. */
export function CoveredPicture({cover, onUncovered, source, style, onLoad, onError, ...picture}: CoveredPictureProps) {
  const address = typeof source === 'object' ? source?.uri : source
  const [seen, setSeen] = useState<{address: typeof address; phase: Phase}>({address, phase: 'loading'})
  const phase = seen.address === address ? seen.phase : 'loading'
  const enter = (next: Phase) => setSeen({address, phase: next})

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
