/*
 * Covers the screen, runs the callback given to Close once the show animation is complete, and
 * then hides again.
 */
#include "ui/framework/SwitchScreen.h"

#include "foundation/audio/SoundManager.h"

#include <utility>

namespace GameFlow {

COMPONENT(SwitchScreen)

void SwitchScreen::OnEnable() {
    Popup::OnEnable();
    animationShow->onCompleteCallback.Add(this, &SwitchScreen::OnCovered);
}

void SwitchScreen::OnDisable() {
    Popup::OnDisable();
    animationShow->onCompleteCallback.Remove(this, &SwitchScreen::OnCovered);
}

void SwitchScreen::Close(std::function<void()> callback) {
    _onCloseCallback = std::move(callback);
    SoundManager::Instance().PlayAudioWithKey("SWITCH_SCREEN");
    Show();
}

void SwitchScreen::OnCovered() {
    // The field is emptied before the call, so showing the screen again without Close doesn't
    // repeat the callback.
    if (const auto callback = std::exchange(_onCloseCallback, nullptr))
        callback();
    Hide();
}

}
