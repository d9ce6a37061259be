/** What the app notices of a web view: where it has arrived, and whether there is a way back. */
module.exports = function addWebView(fabric) {
  const visits = new Map()
  function arrive(family, urls) {
    visits.set(family, urls)
    setTimeout(() => fabric.emit(family, 'topLoadingFinish', {url: urls.at(-1), canGoBack: urls.length > 1, loading: false}))
  }
  const goBack = family => visits.get(family)?.length > 1 && arrive(family, visits.get(family).slice(0, -1))
  fabric.onCommand.push((family, name) => name === 'goBack' && goBack(family))

  /** Somebody presses a link in the page. */
  fabric.follow = (family, url) => arrive(family, [...(visits.get(family) ?? [family.current.props.newSource.uri]), url])

  const {drag} = fabric
  fabric.drag = (family, by, start) => {
    const isTaken = drag(family, by, start)
    const pages = [...visits.keys()].filter(({current}) => current?.props.allowsBackForwardNavigationGestures)
    if (!isTaken && start !== undefined) pages.forEach(goBack)
  }
}
