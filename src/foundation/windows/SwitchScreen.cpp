#include "foundation/windows/SwitchScreen.h"

#include "foundation/audio/SoundManager.h"

#include <utility>

namespace GameFlow {

COMPONENT(SwitchScreen)

void SwitchScreen::OnEnable() {
    Popup::OnEnable();
    Listen(animationShow->onCompleteCallback, &SwitchScreen::OnCovered);
}

void SwitchScreen::Close(std::function<void()> callback) {
    _onCloseCallback = std::move(callback);
    if (_isCovered)
        return;
    SoundManager::Instance().PlayAudioWithKey("SWITCH_SCREEN");
    Show();
}

// If the function calls Close again, the new function is called too before the screen is uncovered.
void SwitchScreen::OnCovered() {
    _isCovered = true;
    while (const auto callback = std::exchange(_onCloseCallback, nullptr))
        callback();
    _isCovered = false;
    Hide();
}

}
