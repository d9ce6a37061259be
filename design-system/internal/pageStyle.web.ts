// What no component can say for itself. `:where` lets any component's own style win. Smaller text makes iPhones zoom in on a field. Thai tone
// marks rise above their line: those of a line that is cut off would show. What is still hidden for a millisecond can't take the focus, which
// a page that comes back gives at once.
const style = document.createElement('style')
style.textContent = `
:where(:focus-visible) {outline: 2px solid #0C59BC; outline-offset: 2px}
:where([role=button], [role=tab], [role=radio], [role=checkbox], [role=switch]) {-webkit-user-select: none; user-select: none}
@supports (-webkit-touch-callout: none) {input, textarea {font-size: 16px !important}}
[lang=th] [style*=line-clamp] {clip-path: inset(-1em -1em 0.1em)}
@media (prefers-reduced-motion: reduce) {
  * {transition-duration: 1ms !important}
  [role=dialog] > * {animation-duration: 1ms !important}
  [data-route], [data-route] * {transition-duration: 0s !important}
}
`
document.head.append(style)
