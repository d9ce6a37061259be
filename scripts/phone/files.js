/** What the app downloads and stores, and the view that shows the pages of a document. */
module.exports = function addFiles(fabric, phone) {
  const files = new Map()
  const missing = path => (files.has(path) ? null : `There is no ${path}`)

  fabric.onMount.push(family => {
    if (family.viewName !== 'RNPDFPdfView') return
    const count = files.get(family.current.props.path).match(/\/Type \/Page\b/g).length
    setTimeout(() => fabric.emit(family, 'topChange', {message: `loadComplete|${count}|595|842|`}))
  })
  return {
    getConstants: () => ({CacheDir: '/cache'}),
    stat: (path, answer) => answer(missing(path), {path, size: files.get(path)?.length, lastModified: 0}),
    unlink: (path, answer) => answer(missing(path), files.delete(path)),
    cp(from, to, answer) {
      const failure = missing(from)
      if (!failure) files.set(to, files.get(from))
      answer(failure, !failure)
    },
    async fetchBlob({path}, _task, method, url, headers, _body, answer) {
      try {
        const response = await phone.received(host.fetch(url, {method, headers}))
        files.set(path, await phone.received(response.text()))
        answer(null, 'path', path, {status: response.status, headers: {}})
      } catch (error) {
        answer(error.message)
      }
    },
  }
}
