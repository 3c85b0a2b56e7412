package com.quillorn.privatescreen;

import android.view.ActionMode;
import android.view.KeyEvent;
import android.view.KeyboardShortcutGroup;
import android.view.Menu;
import android.view.MenuItem;
import android.view.MotionEvent;
import android.view.SearchEvent;
import android.view.View;
import android.view.Window;
import android.view.WindowManager;
import android.view.accessibility.AccessibilityEvent;
import java.util.List;

/**
 * Passes everything on. In Java, since Android 7 to 11 pass no menu where they promise one: Kotlin raises there,
 * and lets nobody declare it otherwise.
 */
class PassingCallback implements Window.Callback {
  private final Window.Callback callback;

  PassingCallback(Window.Callback callback) {
    this.callback = callback;
  }

  @Override
  public boolean dispatchKeyEvent(KeyEvent event) {
    return callback.dispatchKeyEvent(event);
  }

  @Override
  public boolean dispatchKeyShortcutEvent(KeyEvent event) {
    return callback.dispatchKeyShortcutEvent(event);
  }

  @Override
  public boolean dispatchTouchEvent(MotionEvent event) {
    return callback.dispatchTouchEvent(event);
  }

  @Override
  public boolean dispatchTrackballEvent(MotionEvent event) {
    return callback.dispatchTrackballEvent(event);
  }

  @Override
  public boolean dispatchGenericMotionEvent(MotionEvent event) {
    return callback.dispatchGenericMotionEvent(event);
  }

  @Override
  public boolean dispatchPopulateAccessibilityEvent(AccessibilityEvent event) {
    return callback.dispatchPopulateAccessibilityEvent(event);
  }

  @Override
  public View onCreatePanelView(int featureId) {
    return callback.onCreatePanelView(featureId);
  }

  @Override
  public boolean onCreatePanelMenu(int featureId, Menu menu) {
    return callback.onCreatePanelMenu(featureId, menu);
  }

  @Override
  public boolean onPreparePanel(int featureId, View view, Menu menu) {
    return callback.onPreparePanel(featureId, view, menu);
  }

  @Override
  public boolean onMenuOpened(int featureId, Menu menu) {
    return callback.onMenuOpened(featureId, menu);
  }

  @Override
  public boolean onMenuItemSelected(int featureId, MenuItem item) {
    return callback.onMenuItemSelected(featureId, item);
  }

  @Override
  public void onWindowAttributesChanged(WindowManager.LayoutParams attributes) {
    callback.onWindowAttributesChanged(attributes);
  }

  @Override
  public void onContentChanged() {
    callback.onContentChanged();
  }

  @Override
  public void onWindowFocusChanged(boolean hasFocus) {
    callback.onWindowFocusChanged(hasFocus);
  }

  @Override
  public void onAttachedToWindow() {
    callback.onAttachedToWindow();
  }

  @Override
  public void onDetachedFromWindow() {
    callback.onDetachedFromWindow();
  }

  @Override
  public void onPanelClosed(int featureId, Menu menu) {
    callback.onPanelClosed(featureId, menu);
  }

  @Override
  public boolean onSearchRequested() {
    return callback.onSearchRequested();
  }

  @Override
  public boolean onSearchRequested(SearchEvent event) {
    return callback.onSearchRequested(event);
  }

  @Override
  public ActionMode onWindowStartingActionMode(ActionMode.Callback mode) {
    return callback.onWindowStartingActionMode(mode);
  }

  @Override
  public ActionMode onWindowStartingActionMode(ActionMode.Callback mode, int type) {
    return callback.onWindowStartingActionMode(mode, type);
  }

  @Override
  public void onActionModeStarted(ActionMode mode) {
    callback.onActionModeStarted(mode);
  }

  @Override
  public void onActionModeFinished(ActionMode mode) {
    callback.onActionModeFinished(mode);
  }

  @Override
  public void onProvideKeyboardShortcuts(List<KeyboardShortcutGroup> groups, Menu menu, int deviceId) {
    callback.onProvideKeyboardShortcuts(groups, menu, deviceId);
  }

  /** Called from Android 8 on. */
  @Override
  public void onPointerCaptureChanged(boolean hasCapture) {
    callback.onPointerCaptureChanged(hasCapture);
  }
}
