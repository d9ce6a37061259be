import type {ComponentType, ReactNode} from 'react'
import type {ViewProps} from 'react-native'

type Length = number | string

export interface PaintProps {
  id?: string
  fill?: string
  fillOpacity?: number
  stroke?: string
  strokeWidth?: Length
  strokeLinecap?: 'butt' | 'round' | 'square'
  strokeLinejoin?: 'miter' | 'round' | 'bevel'
  strokeDasharray?: string
  opacity?: number
  transform?: string
  clipPath?: string
  mask?: string
  children?: ReactNode
}

export interface SvgProps extends Omit<ViewProps, 'children'>, Pick<PaintProps, 'fill' | 'stroke' | 'strokeWidth' | 'children'> {
  width?: Length
  height?: Length
  viewBox?: string
  preserveAspectRatio?: string
  /** What parts painted in "currentColor" take. */
  color?: string
}

export interface SvgElements {
  Circle: ComponentType<PaintProps & {cx?: Length; cy?: Length; r?: Length}>
  ClipPath: ComponentType<PaintProps>
  Defs: ComponentType<{children?: ReactNode}>
  Ellipse: ComponentType<PaintProps & {cx?: Length; cy?: Length; rx?: Length; ry?: Length}>
  G: ComponentType<PaintProps>
  LinearGradient: ComponentType<{
    id: string
    x1?: Length
    y1?: Length
    x2?: Length
    y2?: Length
    gradientUnits?: 'userSpaceOnUse' | 'objectBoundingBox'
    children?: ReactNode
  }>
  Mask: ComponentType<PaintProps>
  Path: ComponentType<PaintProps & {d: string}>
  Rect: ComponentType<PaintProps & {x?: Length; y?: Length; width?: Length; height?: Length; rx?: Length}>
  Stop: ComponentType<{offset?: Length; stopColor?: string; stopOpacity?: number}>
}
