const NAME = 'https://www.googletagmanager.com';

/** The tag manager. It reads everything that is put into the page's `dataLayer`, from before it came too. */
export const tagManager = {
  load(containerId: string) {
    const id = encodeURIComponent(containerId);
    const frame = Object.assign(document.createElement('iframe'), { src: `${NAME}/ns.html?id=${id}`, height: '0', width: '0' });
    frame.style.cssText = 'display:none;visibility:hidden';
    const withoutScript = document.createElement('noscript');
    withoutScript.innerHTML = frame.outerHTML;
    document.body.append(withoutScript);

    (window.dataLayer ??= []).push({ 'gtm.start': Date.now(), event: 'gtm.js' });
    const script = Object.assign(document.createElement('script'), { src: `${NAME}/gtm.js?id=${id}`, async: true, defer: true });
    document.querySelector('script')!.before(script);
  },
};
