#include "ui/battle/YouDiedPopup.h"

#include <cmath>

namespace GameFlow {

COMPONENT(YouDiedPopup)

void YouDiedPopup::OnEnable() {
    gemsButton->onClick.Add(this, &YouDiedPopup::PayGems);
    adButton->onClick.Add(this, &YouDiedPopup::WatchVideo);
    closeButton->onClick.Add(this, &YouDiedPopup::Close);
}

void YouDiedPopup::OnDisable() {
    gemsButton->onClick.Remove(this, &YouDiedPopup::PayGems);
    adButton->onClick.Remove(this, &YouDiedPopup::WatchVideo);
    closeButton->onClick.Remove(this, &YouDiedPopup::Close);
}

void YouDiedPopup::OnFrame() {
    if (!_isTimerActive)
        return;
    _secondsLeft -= Time::Delta();
    timerLabel->SetText(std::to_string(int(std::ceil(std::max(_secondsLeft, 0.0f)))));
    if (_secondsLeft <= 0)
        Close();
}

void YouDiedPopup::SetCoinsCount(int count) {
    price->SetText(std::to_string(count));
}

void YouDiedPopup::SetCoinsEnough(bool isEnough) {
    gemsButton->SetEnabled(isEnough);
    if (Button* look = gemsButton->GetOwner().Find<Button>())
        look->SetEnabled(isEnough);
}

void YouDiedPopup::InitializeTimer(float seconds) {
    _secondsLeft = seconds;
    _isTimerActive = true;
}

void YouDiedPopup::PayGems() {
    if (coinsCallback)
        coinsCallback();
}

void YouDiedPopup::WatchVideo() {
    if (adCallback)
        adCallback();
}

void YouDiedPopup::Close() {
    _isTimerActive = false;
    if (closeCallback)
        closeCallback();
    Hide("close");
}

void YouDiedPopup::Hide(const std::string& result) {
    _isTimerActive = false;
    Popup::Hide(result);
}

}
