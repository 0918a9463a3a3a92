#pragma once

#include "foundation/windows/Popup.h"
#include "progress/GUITimer.h"

#include <functional>

namespace GameFlow {

class ButtonWithTextAndImage;
class SimpleButton;

/// Offers the player another go after the tank was lost: for gems, for a video, or not at all. Whoever does
/// not answer in time declines. The popup stays open until somebody hides it.
class YouDiedPopup : public Popup {
    FIELDS(YouDiedPopup, Popup, timerLabel, closeButton, oneButtonObject, twoButtonObject, currenciesButtons,
           adButton, coinsSprites, adSprite, enableGemSprite, disableGemSprite, enableCoinSprite,
           disableCoinSprite, tankAnimation)

public:
    Ref<Text> timerLabel;
    Ref<SimpleButton> closeButton;
    Ref<SceneObject> oneButtonObject;  ///< The buttons, if the player can pay in one way,
    Ref<SceneObject> twoButtonObject;  ///< and in two; there may be no such offer.
    std::vector<Ref<ButtonWithTextAndImage>> currenciesButtons;  ///< With the price.
    Ref<ButtonWithTextAndImage> adButton;
    std::vector<Ref<Sprite>> coinsSprites;  ///< What is paid, on the buttons with the price.
    Ref<Sprite> adSprite;
    std::string enableGemSprite = "gem";
    std::string disableGemSprite = "gem";
    std::string enableCoinSprite = "coin";
    std::string disableCoinSprite = "coin";
    Ref<SkeletonAnimation> tankAnimation;  ///< The player's tank, in need of help.

    GUITimer Timer;
    std::function<void()> coinsCallback;
    std::function<void()> adCallback;
    std::function<void()> closeCallback;

    void SetCoinsCount(int count);

    /// Whether there is a video, whether the player can pay, and whether the price is gems instead of coins.
    void SetButtonsEnabled(bool isAd, bool isCoinsEnough, bool changeCoinsOnGems, bool isOneButton);

    using Popup::Hide;
    using Popup::Show;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;
    void Close();

    void OnCreate() override;
    void OnFrame() override;

private:
    void OnTimerChanged(int seconds);
};

}
