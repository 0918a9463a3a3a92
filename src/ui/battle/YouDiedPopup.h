#pragma once

#include "ui/framework/buttons/SimpleButton.h"
#include "ui/framework/Popup.h"

#include <functional>

namespace GameFlow {

/// Offers the player another go after the tank was lost: for gems, for a video, or not at all. Whoever does
/// not answer in time declines. The popup stays open until somebody hides it.
class YouDiedPopup : public Popup {
    FIELDS(YouDiedPopup, Popup, timerLabel, price, gemsButton, adButton, closeButton)

public:
    Ref<Text> timerLabel;
    Ref<Text> price;
    Ref<SimpleButton> gemsButton;
    Ref<SimpleButton> adButton;
    Ref<SimpleButton> closeButton;

    std::function<void()> coinsCallback;
    std::function<void()> adCallback;
    std::function<void()> closeCallback;

    void SetCoinsCount(int count);
    void SetCoinsEnough(bool isEnough);  ///< Whether the player can pay.

    void InitializeTimer(float seconds);
    void SetTimerActive(bool isActive) { _isTimerActive = isActive; }

    using Popup::Hide;
    void Hide(const std::string& result) override;

    void OnEnable() override;
    void OnDisable() override;
    void OnFrame() override;

private:
    void PayGems();
    void WatchVideo();
    void Close();

    float _secondsLeft = 0;
    bool _isTimerActive = false;
};

}
