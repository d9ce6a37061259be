/**
 * Holds the look of the plan's page and the name of its font, which loadNetwork embeds and the
 * body rule uses. A station is 40px wide with a margin of -20px, so its centre falls on the left
 * and top from the drawing. The plan scales from its top left corner, which the script's scroll
 * sums rely on. The script only switches far and today on #div and aria-checked on stations; the
 * rules here do the rest. Order matters among rules of equal weight: the dot of a chosen hub gets
 * inset 8px, not 11px, because that rule comes later.
 */
export const PLAN_FONT = 'Poppins-SemiBold'

/** How the page of a plan looks. Names keep their side of the station, `s0` to `s7`, as the drawing has found room for them. */
export const planStyle = `
* {box-sizing: border-box; -webkit-tap-highlight-color: transparent}
body {margin: 0; background: #F2F2F2; color: #1C1F22; font: 600 11px/13px ${PLAN_FONT}, system-ui, sans-serif;
  -webkit-user-select: none; user-select: none; -webkit-touch-callout: none}
#div {position: fixed; inset: 0; overflow: auto; touch-action: pan-x pan-y; scrollbar-width: none; overscroll-behavior: none}
#div::-webkit-scrollbar {display: none}
#room {position: relative; overflow: hidden}
#mrt_map {position: absolute; transform-origin: 0 0}
#mrt_map svg {position: absolute; inset: 0; fill: none; stroke-width: 6; stroke-linecap: round}
svg .future {stroke-dasharray: 1 9}
svg .walk {stroke: #737D87; stroke-width: 3; stroke-dasharray: 1 6}
.today .future {display: none}
button {border: 0; padding: 0; background: none; color: inherit; font: inherit}
[role=checkbox] {position: absolute; width: 40px; height: 40px; margin: -20px; border-radius: 20px}
i {position: absolute; inset: 13px; border: 3px solid #1C1F22; border-radius: 20px; background: #FFF; font-style: normal}
.hub i {inset: 11px}
.future i {border-color: #737D87}
span {position: absolute; width: max-content; max-width: 80px; min-width: min-content; padding: 0 3px; border-radius: 4px; text-align: center;
  text-shadow: 0 0 2px #F2F2F2, 0 0 2px #F2F2F2, 0 0 2px #F2F2F2}
b {font: inherit}
.s0 span, .s1 span {top: 50%; transform: translateY(-50%)}
.s2 span, .s3 span {left: 50%; transform: translateX(-50%)}
.s0 span {left: 28px}
.s1 span {right: 28px}
.s2 span {bottom: 29px}
.s3 span {top: 29px}
.s4 span, .s5 span {left: 25px}
.s6 span, .s7 span {right: 25px}
.s4 span, .s6 span {bottom: 25px}
.s5 span, .s7 span {top: 25px}
.s0 span, .s4 span, .s5 span {text-align: left}
.s1 span, .s6 span, .s7 span {text-align: right}
.far span {visibility: hidden}
.far #mrt_map svg {stroke-width: 11}
[aria-checked=true] {z-index: 1}
[aria-checked=true] i {inset: 8px; border-color: #FFF; background: #1C1F22; color: #FFF; font-size: 14px; line-height: 18px;
  box-shadow: 0 1px 4px rgba(0, 0, 0, .5)}
[aria-checked=true] i::before {content: '✓'}
[aria-checked=true] span {background: #1C1F22; color: #FFF; text-shadow: none}
.far [aria-checked=true] i {transform: scale(1.6)}
nav {position: fixed; right: 12px; top: 12px; display: grid; gap: 8px}
nav button {width: 40px; height: 40px; border-radius: 20px; background: #FFF; box-shadow: 0 1px 6px rgba(0, 0, 0, .25); font-size: 22px; line-height: 38px}
`
