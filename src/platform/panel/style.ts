export const PANEL_STYLE = `
:host { position: fixed; z-index: 2147483001; font: 13px/1.4 system-ui, sans-serif; color: #eee; }
:host(.beside) { left: calc(var(--device-width) + 16px); top: 16px; }
:host(.above) { left: 0; bottom: 0; }
:host(.above) .toggle { width: 18px; height: 18px; padding: 0; font-size: 11px; opacity: 0.35; }
:host(.above) .toggle:hover { opacity: 1; }
button { margin: 0 6px 6px 0; padding: 4px 10px; border: 0; border-radius: 6px; background: #4a4d55;
  color: inherit; font: inherit; cursor: pointer; }
button:hover, button[aria-pressed='true'] { background: #6b7bd6; }
.body { width: 250px; max-height: 70vh; overflow: auto; padding: 12px; border-radius: 10px;
  background: #1d1e22; box-shadow: 0 4px 24px #0009; }
h2 { margin: 10px 0 4px; font-size: 12px; color: #a9adba; }
section:first-child h2 { margin-top: 0; }
p { margin: 0 0 6px; overflow-wrap: anywhere; }
input { width: 100%; margin: 0; }
`;
