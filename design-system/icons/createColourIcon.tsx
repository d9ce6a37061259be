import {memo} from 'react'
import {Path, Svg} from '@/platform/svg'
import type {IconProps} from './createIcon'

/** A mark that keeps its own colours, whatever `fill` says: one layer over the other. */
export const createColourIcon = (layers: [colour: string, path: string][]) =>
  memo((props: IconProps) => (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      {layers.map(([colour, path]) => (
        <Path key={colour} fill={colour} d={path} />
      ))}
    </Svg>
  ))
