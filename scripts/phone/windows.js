/** Windows over the app. Only iPhones tell that one has gone, and only once it is no longer wanted: of one that is taken away they say nothing. */
module.exports = function addWindows(fabric, OS) {
  if (OS !== 'ios') return
  const open = new Set()
  fabric.onMount.push(family => /ModalHost/.test(family.viewName) && open.add(family))
  fabric.onCommit.push(() => {
    for (const family of open) {
      if (family.current?.props.visible) continue
      open.delete(family)
      setTimeout(() => fabric.emit(family, 'topDismiss'))
    }
  })
}
