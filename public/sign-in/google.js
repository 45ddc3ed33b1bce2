// Google's window ends here: the program that opened it gets the answer.
if (window.opener) window.opener.postMessage(location.hash.slice(1), location.origin);
window.close();
