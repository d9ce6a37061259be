import type {Shadow} from './BaseElevation'
import type {Gradient} from './BaseGradients'
import type {TextStyleToken} from './createTextStyle'
import {findProperty} from './findProperty'
import {BaseTheme, ThemeVariant} from './themes'
import type {
  BreakpointToken,
  ColorToken,
  ElevationToken,
  GradientToken,
  RadiusToken,
  SpacingToken,
  TypographyToken,
  VandraTheme,
} from './VandraTheme'

/** An optional token passes straight through, so components hand on what they were given. */
type Lookup<Token extends string, Value> = {
  (token: Token): Value
  (token: Token | undefined): Value | undefined
}

const lookupIn = <Token extends string, Value>(table: object) =>
  (token => (token ? findProperty(table, token) : token)) as Lookup<Token, Value>

/** The theme as components read it: token names in, style values out. Each lookup may be taken out of the object. */
export class Vandra {
  static create = (theme: VandraTheme = BaseTheme, variant: ThemeVariant = ThemeVariant.Light) => new Vandra(theme, variant)

  readonly color: Lookup<ColorToken, string>
  readonly gradient: Lookup<GradientToken, Gradient>
  readonly elevation: Lookup<ElevationToken, Shadow>
  readonly borderRadius: Lookup<RadiusToken, number>
  readonly breakpoint: Lookup<BreakpointToken, number>

  constructor(
    readonly theme: VandraTheme,
    readonly variant: ThemeVariant,
  ) {
    const {fill, border} = theme.buttons
    const paint = (role: string) => findProperty(theme.colors, role) ?? role
    this.color = lookupIn({...theme.colors, buttons: {fill: paint(fill), border: paint(border)}})
    this.gradient = lookupIn(theme.gradients)
    this.elevation = lookupIn(theme.elevation)
    this.borderRadius = lookupIn(theme.shape.borderRadius)
    this.breakpoint = lookupIn(theme.dimension.breakpoint)
  }

  spacing = (key: SpacingToken, subtract = 0) => {
    const points = Number(findProperty(this.theme.dimension.spacing, key))
    return points ? points - subtract : 0
  }

  typography = (path: TypographyToken) => findProperty(this.theme.typography, path) as TextStyleToken

  themeVariant = () => this.variant

  buttonsBorderRadius = () => this.theme.buttons.borderRadius
  alertsBorderRadius = () => this.theme.alerts.borderRadius
  cardBorderRadius = () => this.theme.card.borderRadius
  chipsBorderRadius = () => this.theme.chips.borderRadius
  toastBorderRadius = () => this.theme.toast.borderRadius
  placeholderBorderRadius = () => this.theme.placeholder.borderRadius
  popoverBorderRadius = () => this.theme.popover.borderRadius
  calendarBorderRadius = () => this.theme.calendar.borderRadius
  tabContainerBorderRadius = () => this.theme.tabContainer.borderRadius
  tabControlBorderRadius = () => this.theme.tabControl.borderRadius
  formsBorderRadius = () => this.theme.forms.borderRadius
  lineBorderRadius = () => this.theme.forms.lineBorderRadius
  isTypedInSystemFont = () => this.theme.forms.isSystemFont
  selectionTileBorderRadius = () => this.theme.selectionTile.borderRadius
  isModalHeaderDark = () => this.theme.modal.isHeaderDark
}
