// What no component can say for itself. `:where` lets any component's own style win.
const style = document.createElement('style')
style.textContent = `
:where(:focus-visible) {outline: 2px solid #0C59BC; outline-offset: 2px}
@media (prefers-reduced-motion: reduce) {* {transition-duration: 1ms !important}}
`
document.head.append(style)
