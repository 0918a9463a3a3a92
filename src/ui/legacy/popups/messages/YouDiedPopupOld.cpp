/*
 * Runs the countdown and passes the player's answers on to callbacks. OnFrame advances the timer,
 * whose event updates the label and, at zero, takes the same path as the close button. The price
 * and video buttons only call their callbacks, so closing the popup after them is left to the
 * caller.
 */
#include "ui/legacy/popups/messages/YouDiedPopupOld.h"

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(YouDiedPopupOld)

void YouDiedPopupOld::OnCreate() {
    GUIPopup::OnCreate();
    Timer.OnTimerChanged.Add(this, &YouDiedPopupOld::Timer_OnTimerChanged);
    for (const auto& button : coinsButtons)
        button->onClick.Add(
            this,
            [this] {
                // Tested at the click and not in OnCreate, so the callback can be set or replaced
                // later.
                if (_coinsCallback)
                    _coinsCallback();
            });
    adButton->onClick.Add(this, [this] {
        if (_adCallback)
            _adCallback();
    });
}

void YouDiedPopupOld::OnFrame() {
    GUIPopup::OnFrame();
    Timer.UpdateTimer(Time::Delta());
}

void YouDiedPopupOld::Timer_OnTimerChanged(int seconds) {
    timerLabel->SetText(std::to_string(seconds));
    if (seconds != 0)
        return;
    // The timer stops before closing, because closing runs the caller's code through
    // _closeCallback.
    Timer.SetIsTimerActive(false);
    CloseButton_OnClick();
}

void YouDiedPopupOld::CloseButton_OnClick() {
    if (_closeCallback)
        _closeCallback();
    GUIPopup::CloseButton_OnClick();
}

void YouDiedPopupOld::SetCoinsCount(int count) {
    for (const auto& label : coinsLabels)
        label->SetText(std::to_string(count));
}

void YouDiedPopupOld::SetButtonsEnabled(bool isAd, bool isCoinsEnough, bool changeCoinsOnGems,
                                        bool isOneButton) {
    oneButtonObject->SetActive(isOneButton);
    twoButtonObject->SetActive(!isOneButton);
    adButton->SetEnabled(isAd);
    adButtonSprite->SetDrawing(isAd ? ENABLED_AD_BUTON : DISABLED_BUTTON);
    adLabel->color = adSprite->color = isAd ? adColor : disabledColor;
    const char* const coins = isCoinsEnough ? ENABLED_COINS_SPRITE : DISABLED_COINS_SPRITE;
    const char* const gems = isCoinsEnough ? ENABLED_GEMS_SPRITE : DISABLED_GEMS_SPRITE;
    // One index runs through all four lists, so the other three need at least as many entries as
    // coinsButtons.
    for (std::size_t i = 0; i < coinsButtons.size(); ++i) {
        coinsButtons[i]->SetEnabled(isCoinsEnough);
        coinsButtonSprites[i]->SetDrawing(isCoinsEnough ? ENABLED_COINS_BUTTON : DISABLED_BUTTON);
        coinsLabels[i]->color = isCoinsEnough ? coinsColor : disabledColor;
        coinsSprites[i]->SetDrawing(changeCoinsOnGems ? gems : coins);
    }
}

}
