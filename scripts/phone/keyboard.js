/** The phones' own keyboard: over the foot of the screen as long as a field has the focus. */
module.exports = function addKeyboard(fabric, phone, screen, insets) {
  const KEYS = screen.height < 600 ? 253 : 336
  const BAR = 44
  phone.keyboardTop = screen.height

  fabric.onFocus.push(field => {
    const {keyboardType, inputAccessoryViewButtonLabel} = field?.current.props ?? {}
    const isNumberPad = phone.OS === 'ios' && /^(number-pad|phone-pad|decimal-pad|numeric)$/.test(keyboardType)
    const hasBar = isNumberPad && inputAccessoryViewButtonLabel
    const height = field ? KEYS + (hasBar ? BAR : 0) : 0
    phone.keyboardTop = screen.height - height
    phone.hasReturnKey = !isNumberPad || hasBar

    // Android leaves out the system's own bar below the keys.
    const told = field && phone.OS === 'android' ? height - insets.bottom : height
    const endCoordinates = {screenX: 0, screenY: phone.keyboardTop, width: screen.width, height: told}
    const steps = phone.OS === 'ios' ? ['Will', 'Did'] : ['Did']
    for (const step of steps) phone.emit(`keyboard${step}${field ? 'Show' : 'Hide'}`, {duration: 0, easing: 'keyboard', endCoordinates})
  })
}
