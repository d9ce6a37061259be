import type {BaseColors} from './BaseColors'
import type {BaseElevation, Shadow} from './BaseElevation'
import type {BaseGradients, Gradient} from './BaseGradients'
import type {BaseTypography} from './BaseTypography'
import type {TextStyleToken} from './createTextStyle'
import type {BaseBorderRadii, BaseBreakpoints, BaseSpacing} from './dimensions'

type AnyText<Table> = Table extends string ? string : {readonly [Key in keyof Table]: AnyText<Table[Key]>}

/** Every way down a table to a value, its keys joined by "/". */
type Path<Table, Value> = {
  [Key in keyof Table & string]: Table[Key] extends Value ? Key : `${Key}/${Path<Table[Key], Value>}`
}[keyof Table & string]

export type ColorRoles = AnyText<typeof BaseColors>

type ColorRole = Path<ColorRoles, string>

export type ColorToken = ColorRole | 'buttons/fill' | 'buttons/border'
export type TypographyToken = Path<typeof BaseTypography, TextStyleToken>
export type ElevationToken = Path<typeof BaseElevation, Shadow>
export type GradientToken = Path<typeof BaseGradients, Gradient>
export type SpacingToken = keyof typeof BaseSpacing
export type RadiusToken = keyof typeof BaseBorderRadii
export type BreakpointToken = keyof typeof BaseBreakpoints

type Corners = {readonly borderRadius: RadiusToken}

/** A role, which follows the theme into the dark, or a colour of the palette. */
type Paint = ColorRole | `#${string}`

export type VandraTheme = {
  readonly colors: ColorRoles
  readonly gradients: typeof BaseGradients
  readonly typography: typeof BaseTypography
  readonly dimension: {readonly spacing: typeof BaseSpacing; readonly breakpoint: typeof BaseBreakpoints}
  readonly shape: {readonly borderRadius: typeof BaseBorderRadii}
  readonly elevation: typeof BaseElevation
  /** The main button: it alone has these colours. All buttons with words have its corners. */
  readonly buttons: Corners & {readonly fill: Paint; readonly border: Paint}
  readonly alerts: Corners
  readonly card: Corners
  readonly chips: Corners
  readonly toast: Corners
  readonly placeholder: Corners
  readonly popover: Corners
  readonly calendar: Corners
  readonly tabContainer: Corners
  readonly tabControl: Corners
  /** Fields of one line have corners of their own. People may type in their system's font, which has the letters of all languages. */
  readonly forms: Corners & {readonly lineBorderRadius: RadiusToken; readonly isSystemFont: boolean}
  readonly selectionTile: Corners
  /** Whether the heads of dialogs and sheets stand out from what is below them. */
  readonly modal: {readonly isHeaderDark: boolean}
}
