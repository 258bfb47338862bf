export const dialogStyles = `
.alert {
  box-sizing: border-box;
  margin: auto;
  padding: 0;
  border: 0;
  color-scheme: light dark;
  overflow-wrap: anywhere;
}
.alert::backdrop { background: rgb(0 0 0 / 0.4); }
.alert h1, .alert p { margin: 0; white-space: pre-line; }
.alert h1:empty, .alert p:empty { display: none; }
.alert footer { display: flex; flex-wrap: wrap; }
.alert button { border: 0; background: none; font: inherit; cursor: pointer; }
.alert button:focus-visible { outline: 2px solid; outline-offset: -2px; }

.alert-android { --text: #49454f; --ground: #ece6f0; --title: #1d1b20; --accent: #65558f; --hover: #65558f1f; }
.alert-ios { --text: #000; --ground: #f2f2f2; --line: #d1d1d4; --accent: #007aff; --pressed: #dcdcdc; --destructive: #ff3b30; }
@media (prefers-color-scheme: dark) {
  .alert-android { --text: #cac4d0; --ground: #2b2930; --title: #e6e0e9; --accent: #d0bcfe; --hover: #d0bcfe1f; }
  .alert-ios { --text: #fff; --ground: #252525; --line: #3d3d41; --accent: #0a84ff; --pressed: #3a3a3c; --destructive: #ff453a; }
}

.alert-android {
  width: min(320px, 100% - 48px); padding: 24px; border-radius: 28px;
  color: var(--text); background: var(--ground);
  font: 14px/20px Roboto, system-ui, sans-serif;
}
.alert-android h1 {
  margin-bottom: 16px;
  color: var(--title);
  font-size: 22px;
  font-weight: 400;
  line-height: 28px;
}
.alert-android footer { justify-content: flex-end; gap: 8px; margin: 24px -12px -8px 0; }
.alert-android button {
  min-height: 40px;
  padding: 0 12px;
  border-radius: 20px;
  color: var(--accent);
  font-weight: 500;
}
.alert-android button:hover { background: var(--hover); }

.alert-ios {
  width: 270px; border-radius: 14px;
  color: var(--text); background: var(--ground);
  font: 13px/18px -apple-system, system-ui, sans-serif; text-align: center;
}
.alert-ios h1 { padding: 19px 16px 0; font-size: 17px; font-weight: 600; line-height: 22px; }
.alert-ios p { padding: 2px 16px 0; }
.alert-ios footer { gap: 1px; margin-top: 19px; padding-top: 1px; background: var(--line); }
.alert-ios button {
  flex: 1 0 45%;
  min-height: 44px;
  color: var(--accent);
  background: var(--ground);
  font-size: 17px;
}
.alert-ios .three { flex-basis: 100%; }
.alert-ios button:active { background: var(--pressed); }
.alert-ios .cancel { font-weight: 600; }
.alert-ios .destructive { color: var(--destructive); }
`;
