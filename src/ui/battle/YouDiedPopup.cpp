/*
 * Counts down and passes the player's answer on through callbacks. The buttons for coins and the
 * video only call theirs and leave the popup open. Close, reached by its button or when the time
 * runs out, reports the refusal and then hides the popup. The countdown runs only while
 * _isTimerActive is set.
 */
#include "ui/battle/YouDiedPopup.h"

#include "foundation/audio/SoundManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/framework/buttons/SimpleButton.h"
#include "ui/framework/UiManager.h"
#include "ui/menu/messages/UniversalPopup.h"

#include <cmath>

namespace GameFlow {

COMPONENT(YouDiedPopup)

namespace {

constexpr int HurrySeconds = 3;  // The last ones can be heard.

void SetButtonEnabled(SimpleButton& button, bool isEnabled) {
    button.SetEnabled(isEnabled);
    button.GetOwner().Find<Button>()->SetDisabled(!isEnabled);
}

}

void YouDiedPopup::OnCreate() {
    Popup::OnCreate();
    currenciesButton->onClick.Add(
        this,
        [this] {
            // Read at the click, so the callback may be set after OnCreate or left empty.
            if (coinsCallback)
                coinsCallback();
        });
    adButton->onClick.Add(this, [this] {
        if (adCallback)
            adCallback();
    });
    closeButton->onClick.Add(this, &YouDiedPopup::Close);
}

void YouDiedPopup::Show(const std::string& showReason) {
    const GUITank* tank =
        ContentManager::Instance().GetTankByType(LevelManager::Instance().currentSessionTankTypeLeftPlayer);
    if (tank)
        tankAnimation->SetSkeleton(tank->drawing);
    Popup::Show(showReason);
}

void YouDiedPopup::OnFrame() {
    if (!_isTimerActive)
        return;
    _secondsLeft -= Time::Delta();
    // Rounded up, so 2.3 s shows 3, and 0 appears only at the end. The limit keeps a long frame
    // from giving a negative number.
    const int seconds = int(std::ceil(std::max(_secondsLeft, 0.0f)));
    if (seconds != _shownSeconds)
        ShowSeconds(seconds);
    if (_secondsLeft <= 0)
        Close();
}

void YouDiedPopup::ShowSeconds(int seconds) {
    _shownSeconds = seconds;
    timerLabel->SetText(std::to_string(seconds));
    // From 10 s on, 10 to 4 pass silently, 3, 2 and 1 click and pulse, and 0 is silent again.
    if (seconds == 0 || seconds > HurrySeconds)
        return;
    SoundManager::Instance().PlayAudioWithKey("SCROLL_POSITION_CLICK");
    Tween(timerLabel->GetOwner()).Scale(1.4f, 0.06s).Scale(1, 0.24s);
}

void YouDiedPopup::SetCoinsCount(int count) {
    priceLabel->SetText(std::to_string(count));
}

void YouDiedPopup::SetButtonsEnabled(bool isAd, bool isCoinsEnough) {
    SetButtonEnabled(*adButton, isAd);
    SetButtonEnabled(*currenciesButton, isCoinsEnough);
}

void YouDiedPopup::InitializeTimer(float seconds) {
    _secondsLeft = seconds;
    _isTimerActive = true;
}

void YouDiedPopup::Close() {
    // Stopped before the callback, so OnFrame cannot close the popup a second time.
    _isTimerActive = false;
    if (closeCallback)
        closeCallback();
    Hide("close");
}

void YouDiedPopup::Hide(const std::string& result) {
    // A direct call stops the countdown too, but does not call closeCallback.
    _isTimerActive = false;
    if (UniversalPopup* message = UiManager::Instance().IsWidgetCreated<UniversalPopup>())
        message->Hide();
    Popup::Hide(result);
}

}
