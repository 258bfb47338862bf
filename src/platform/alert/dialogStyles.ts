export const dialogStyles = `
.system-alert {
  box-sizing: border-box;
  margin: auto;
  padding: 0;
  border: 0;
  color-scheme: light dark;
  font-family: Roboto, system-ui, sans-serif;
  overflow-wrap: anywhere;

  &::backdrop { background: rgb(0 0 0 / 0.4); }
  h1, p { margin: 0; white-space: pre-line; }
  h1:empty, p:empty { display: none; }
  footer { display: flex; }
  button { border: 0; background: none; font: inherit; cursor: pointer; }
  button:focus-visible { outline: 2px solid; outline-offset: -2px; }
}

.system-alert.android {
  width: min(320px, 100% - 48px);
  padding: 24px;
  border-radius: 28px;
  color: light-dark(#49454f, #cac4d0);
  background: light-dark(#ece6f0, #2b2930);
  font-size: 14px;
  line-height: 20px;

  h1 { margin-bottom: 16px; color: light-dark(#1d1b20, #e6e0e9); font-size: 22px; font-weight: 400; line-height: 28px; }
  footer { flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin: 24px -12px -8px 0; }
  button { min-height: 40px; padding: 0 12px; border-radius: 20px; color: light-dark(#65558f, #d0bcfe); font-weight: 500; }
  button:is(:hover, :active) { background: light-dark(#65558f1f, #d0bcfe1f); }
}

.system-alert.ios {
  width: 270px;
  border-radius: 14px;
  color: light-dark(#000, #fff);
  background: light-dark(#f2f2f2eb, #252525eb);
  backdrop-filter: blur(20px);
  font-family: -apple-system, system-ui, sans-serif;
  font-size: 13px;
  line-height: 18px;
  text-align: center;

  h1 { padding: 19px 16px 0; font-size: 17px; font-weight: 600; line-height: 22px; }
  p { padding: 2px 16px 0; }
  footer { flex-wrap: wrap; gap: 0.5px; margin-top: 19px; padding-top: 0.5px; background: light-dark(#3c3c4349, #545458a6); }
  button { flex: 1 0 45%; min-height: 44px; color: light-dark(#007aff, #0a84ff); background: light-dark(#f2f2f2, #252525); font-size: 17px; }
  button:nth-child(3), button:has(~ :nth-child(3)) { flex-basis: 100%; }
  button:active { background: light-dark(#dcdcdc, #3a3a3c); }
  .cancel { font-weight: 600; }
  .destructive { color: light-dark(#ff3b30, #ff453a); }
}
`;
