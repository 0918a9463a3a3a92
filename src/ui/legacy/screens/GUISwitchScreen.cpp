/*
 * Moves a curtain through swicthAnimation and calls back when the movement ends, or at once if
 * _isClosing shows that there is nothing to do. That flag is set before the curtain starts to
 * close and cleared only after it has opened completely, so input stays blocked through both
 * movements.
 */
#include "ui/legacy/screens/GUISwitchScreen.h"

#include "foundation/audio/SoundManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "legacy/toolkit/GUIControl.h"

namespace GameFlow {

COMPONENT(GUISwitchScreen)

namespace {

void CallBack(const GUISwitchScreen::Callback& callback) {
    if (callback)
        callback();
}

}

void GUISwitchScreen::OnCreate() {
    GameManager::OnGameLoaded.Add(this, &GUISwitchScreen::GameManager_OnGameLoaded);
}

void GUISwitchScreen::GameManager_OnGameLoaded() {
    // The curtain's object is made active first and then hidden without a movement, so the game
    // begins with an open curtain.
    swicthAnimation->GetOwner().SetActive(true);
    swicthAnimation->HideImmediately();
}

void GUISwitchScreen::SetClosing(bool isClosing) {
    _isClosing = isClosing;
    GUIManager::Instance().Input(*this, !isClosing);
}

void GUISwitchScreen::Close(const Callback& callback, bool immediately) {
    immediately ? CloseAnimationImmediately(callback) : CloseAnimation(callback);
}

void GUISwitchScreen::Open(const Callback& callback, bool immediately) {
    immediately ? OpenAnimationImmediately(callback) : OpenAnimation(callback);
}

void GUISwitchScreen::CloseAnimation(const Callback& callback) {
    if (_isClosing)
        return CallBack(callback);
    // Only animated closing sets _wasOpened, so an immediate one before it doesn't use up the
    // silent first time.
    if (std::exchange(_wasOpened, true))
        SoundManager::Instance().PlayAudioWithKey("SWITCH_SCREEN");
    SetClosing(true);
    // The callback is captured by copy, because the caller's object may be gone when the animation
    // ends.
    swicthAnimation->Show([callback](GUIControl&) { CallBack(callback); });
}

void GUISwitchScreen::CloseAnimationImmediately(const Callback& callback) {
    SetClosing(true);
    swicthAnimation->ShowImmediately();
    CallBack(callback);
}

void GUISwitchScreen::OpenAnimation(const Callback& callback) {
    if (!_isClosing)
        return CallBack(callback);
    swicthAnimation->Hide([this, callback](GUIControl&) {
        SetClosing(false);
        CallBack(callback);
    });
}

void GUISwitchScreen::OpenAnimationImmediately(const Callback& callback) {
    swicthAnimation->HideImmediately();
    SetClosing(false);
    CallBack(callback);
}

}
