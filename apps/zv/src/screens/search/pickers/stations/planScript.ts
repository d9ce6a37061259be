/**
 * Moves and marks the plan of a network within its page. `document` gets the functions that the app calls; a press on a station is told
 * to the app as {"type": "select" or "deselect", "id"}.
 */
export const planScript = `(() => {
  const view = document.getElementById('div')
  const room = document.getElementById('room')
  const plan = document.getElementById('mrt_map')
  // A page that is not shown yet measures nothing.
  const width = parseInt(plan.style.width), height = parseInt(plan.style.height)
  const stations = [...plan.querySelectorAll('[role=checkbox]')]
  const MOST = 2, OPENING = 0.9, NAMES = 0.5
  let scale = 1

  // The plan always fills the view.
  const least = () => Math.max(view.clientWidth / width, view.clientHeight / height)
  function zoomTo(wanted, x = view.clientWidth / 2, y = view.clientHeight / 2) {
    if (!view.clientHeight) return
    const next = Math.min(MOST, Math.max(least(), wanted))
    const left = (view.scrollLeft + x) / scale, top = (view.scrollTop + y) / scale
    scale = next
    room.style.width = width * scale + 'px'
    room.style.height = height * scale + 'px'
    plan.style.transform = 'scale(' + scale + ')'
    view.classList.toggle('far', scale < NAMES)
    view.scrollTo(left * scale - x, top * scale - y)
  }
  const centre = (left, top) => view.scrollTo(left * scale - view.clientWidth / 2, top * scale - view.clientHeight / 2)
  // A name that takes two lines would leave its label half empty.
  const fit = label => void (label.style.width = label.firstChild.offsetWidth + 7 + 'px')
  const mark = (station, isOn) => {
    station.setAttribute('aria-checked', isOn)
    if (isOn) onceSized(() => fit(station.lastChild))
  }
  const isOn = station => station.getAttribute('aria-checked') === 'true'
  const isInSight = ({style}) => {
    const x = parseInt(style.left) * scale - view.scrollLeft, y = parseInt(style.top) * scale - view.scrollTop
    return x > 0 && y > 0 && x < view.clientWidth && y < view.clientHeight
  }

  // A page that slides in has no size yet.
  const later = []
  const onceSized = task => (view.clientHeight ? task() : later.push(task))
  new ResizeObserver(() => {
    if (!view.clientHeight) return
    zoomTo(scale)
    later.splice(0).forEach(task => task())
  }).observe(view)

  document.scrollToCenter = () => onceSized(() => {
    zoomTo(OPENING)
    centre(+plan.dataset.x, +plan.dataset.y)
  })
  document.hideFutureMRT = hide => view.classList.toggle('today', hide)
  document.resetAll = () => stations.forEach(station => mark(station, false))
  document.selectMrtFromNative = codes => {
    const chosen = codes.split(/[,/ ]+/)
    const marked = stations.filter(({id}) => id.split('/').some(code => chosen.includes(code)))
    marked.forEach(station => mark(station, true))
    onceSized(() => {
      if (marked.length && !marked.some(isInSight)) centre(parseInt(marked[0].style.left), parseInt(marked[0].style.top))
    })
  }
  document.addClickEvents = () => plan.addEventListener('click', ({target}) => {
    const station = target.closest('[role=checkbox]')
    if (!station || hasDragged) return
    mark(station, !isOn(station))
    window.ReactNativeWebView.postMessage(JSON.stringify({type: isOn(station) ? 'select' : 'deselect', id: station.id}))
  })

  // Two fingers.
  let spread = 0
  const pinch = event => {
    if (event.touches.length !== 2) return void (spread = 0)
    event.preventDefault()
    const [one, other] = event.touches
    const now = Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY)
    if (spread) zoomTo((scale * now) / spread, (one.clientX + other.clientX) / 2, (one.clientY + other.clientY) / 2)
    spread = now
  }
  view.addEventListener('touchstart', pinch, {passive: false})
  view.addEventListener('touchmove', pinch, {passive: false})
  view.addEventListener('wheel', event => {
    if (!event.ctrlKey) return
    event.preventDefault()
    zoomTo(scale * Math.exp(-event.deltaY / 100), event.clientX, event.clientY)
  }, {passive: false})
  for (const button of document.querySelectorAll('[data-zoom]')) button.onclick = () => zoomTo(scale * button.dataset.zoom)

  // A mouse pulls the plan as a finger does.
  let hasDragged = false
  view.addEventListener('pointerdown', ({pointerType, clientX, clientY}) => {
    hasDragged = false
    if (pointerType !== 'mouse') return
    const {scrollLeft, scrollTop} = view
    const pull = event => {
      if (Math.hypot(event.clientX - clientX, event.clientY - clientY) > 4) hasDragged = true
      view.scrollTo(scrollLeft + clientX - event.clientX, scrollTop + clientY - event.clientY)
    }
    addEventListener('pointermove', pull)
    addEventListener('pointerup', () => removeEventListener('pointermove', pull), {once: true})
  })
})()`
