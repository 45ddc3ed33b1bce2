/** The content service's bar on pages that an editor previews. */
(() => {
  const cookies = ['io.prismic.preview', 'Prismic-token'];
  // Either cookie is enough to count as a preview.
  const isPreview = cookies.some((name) => document.cookie.includes(`${name}=`));
  // The id also keeps a second run of the script from adding another bar.
  if (!isPreview || document.getElementById('content-toolbar')) return;
  const bar = document.createElement('div');
  bar.id = 'content-toolbar';
  bar.style =
    'position: fixed; z-index: 99999; bottom: 16px; left: 16px; padding: 8px 16px; border-radius: 8px; background: #222; color: #fff; font: 14px/24px system-ui';
  bar.append('You see a preview. ');
  const leave = document.createElement('button');
  leave.textContent = 'Leave it';
  leave.style = 'color: inherit; text-decoration: underline; font: inherit';
  leave.onclick = () => {
    // An age of 0 makes the browser drop the cookie at once. This has to come before the reload,
    // which would otherwise find the cookies and show the bar again.
    for (const name of cookies) document.cookie = `${name}=; path=/; max-age=0`;
    location.reload();
  };
  bar.append(leave);
  document.body.append(bar);
})();
