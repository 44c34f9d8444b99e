const PANEL =
  'position:fixed;inset:0;z-index:10000;display:flex;flex-direction:column;align-items:center;justify-content:center;gap:24px;' +
  'border:0;width:100%;height:100%;max-width:none;max-height:none;font:20px sans-serif;color:#fff;background:#1f2a33';
const BUTTON = 'padding:12px 32px;border:0;border-radius:24px;font:inherit;color:#fff;background:#ff3f56';

/** Browsers have no dialler: a plain panel stands for it, and the call lasts until it is hung up there. */
export function callLocally(phoneNumber: string) {
  const startTime = Date.now();
  const panel = document.createElement('dialog');
  panel.style.cssText = PANEL;
  const button = document.createElement('button');
  button.style.cssText = BUTTON;
  button.textContent = '挂断';
  panel.append(`正在通话 ${phoneNumber}`, button);
  document.body.append(panel);
  panel.showModal();
  return new Promise<{ startTime: number; endTime: number; callTime: number; phoneNumber: string }>((resolve) => {
    panel.onclose = () => {
      panel.remove();
      const endTime = Date.now();
      resolve({ startTime, endTime, callTime: Math.round((endTime - startTime) / 1000), phoneNumber });
    };
    button.onclick = () => panel.close();
  });
}
