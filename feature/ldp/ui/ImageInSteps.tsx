import {useRef} from 'react'
import {StyleSheet} from 'react-native'
import {Image, type ImageProps} from '@/core/pictures/Image'

interface ImageInStepsProps extends Omit<ImageProps, 'source'> {
  /** The same picture from the smallest size to the largest. */
  sources: readonly (string | undefined)[]
  /** Called when no size could be loaded. */
  onError: () => void
}

/** Fills its place with a picture in the size that is there, until a larger one has come over it. */
export function ImageInSteps({sources, onLoadEnd, onError, accessibilityLabel, style, ...image}: ImageInStepsProps) {
  const failed = useRef(new Set<string>())
  const steps = [...new Set(sources)].filter(source => source !== undefined)
  return steps.map((source, step) => (
    <Image
      key={source}
      {...image}
      source={source}
      accessibilityLabel={step === 0 ? accessibilityLabel : undefined}
      style={[StyleSheet.absoluteFill, style]}
      onLoadEnd={step === steps.length - 1 ? onLoadEnd : undefined}
      onError={() => {
        if (failed.current.add(source).size === steps.length) onError()
      }}
    />
  ))
}
