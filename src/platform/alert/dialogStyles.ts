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

.alert-android {
  width: min(320px, 100% - 48px); padding: 24px; border-radius: 28px;
  color: light-dark(#49454f, #cac4d0); background: light-dark(#ece6f0, #2b2930);
  font: 14px/20px Roboto, system-ui, sans-serif;
}
.alert-android h1 {
  margin-bottom: 16px;
  color: light-dark(#1d1b20, #e6e0e9);
  font-size: 22px;
  font-weight: 400;
  line-height: 28px;
}
.alert-android footer { justify-content: flex-end; gap: 8px; margin: 24px -12px -8px 0; }
.alert-android button {
  min-height: 40px;
  padding: 0 12px;
  border-radius: 20px;
  color: light-dark(#65558f, #d0bcfe);
  font-weight: 500;
}
.alert-android button:hover { background: light-dark(#65558f1f, #d0bcfe1f); }

.alert-ios {
  width: 270px; border-radius: 14px;
  color: light-dark(#000, #fff); background: light-dark(#f2f2f2, #252525);
  font: 13px/18px -apple-system, system-ui, sans-serif; text-align: center;
}
.alert-ios h1 { padding: 19px 16px 0; font-size: 17px; font-weight: 600; line-height: 22px; }
.alert-ios p { padding: 2px 16px 0; }
.alert-ios footer { gap: 1px; margin-top: 19px; padding-top: 1px; background: light-dark(#d1d1d4, #3d3d41); }
.alert-ios button {
  flex: 1 0 45%;
  min-height: 44px;
  color: light-dark(#007aff, #0a84ff);
  background: light-dark(#f2f2f2, #252525);
  font-size: 17px;
}
.alert-ios .three { flex-basis: 100%; }
.alert-ios button:active { background: light-dark(#dcdcdc, #3a3a3c); }
.alert-ios .cancel { font-weight: 600; }
.alert-ios .destructive { color: light-dark(#ff3b30, #ff453a); }
`;
