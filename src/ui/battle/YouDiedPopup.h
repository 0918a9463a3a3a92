#pragma once

#include "ui/framework/Popup.h"

#include <functional>

namespace GameFlow {

class SimpleButton;

/// Offers the player another go after the tank was lost: for gems, for a video, or not at all. Whoever does
/// not answer in time declines. The popup stays open until somebody hides it.
class YouDiedPopup : public Popup {
    FIELDS(YouDiedPopup, Popup, timerLabel, closeButton, currenciesButton, priceLabel, adButton,
           tankAnimation)

public:
    Ref<Text> timerLabel;
    Ref<SimpleButton> closeButton;
    Ref<SimpleButton> currenciesButton;
    Ref<Text> priceLabel;
    Ref<SimpleButton> adButton;
    Ref<SkeletonAnimation> tankAnimation;  ///< The player's tank, in need of help.

    std::function<void()> coinsCallback;
    std::function<void()> adCallback;
    std::function<void()> closeCallback;

    void SetCoinsCount(int count);

    /// Whether there is a video, and whether the player can pay.
    void SetButtonsEnabled(bool isAd, bool isCoinsEnough);

    void InitializeTimer(float seconds);
    void SetTimerActive(bool isActive) { _isTimerActive = isActive; }

    using Popup::Hide;
    using Popup::Show;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;
    void Close();

    void OnCreate() override;
    void OnFrame() override;

private:
    void ShowSeconds(int seconds);

    float _secondsLeft = 0;
    int _shownSeconds = 0;
    bool _isTimerActive = false;
};

}
