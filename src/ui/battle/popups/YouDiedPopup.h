#pragma once

#include "foundation/windows/Popup.h"
#include "progress/GUITimer.h"

#include <functional>

namespace GameFlow {

class ButtonWithTextAndImage;
class SimpleButton;

/// Offers to revive the player's tank for gems, coins or a video. The offer is declined when its time is
/// over. After coinsCallback or adCallback the popup stays open until the caller hides it.
class YouDiedPopup : public Popup {
    FIELDS(YouDiedPopup, Popup, timerLabel, closeButton, oneButtonObject, twoButtonObject, currenciesButtons,
           adButton, coinsSprites, adSprite, enableGemSprite, disableGemSprite, enableCoinSprite,
           disableCoinSprite, tankAnimation)

public:
    Ref<Text> timerLabel;
    Ref<SimpleButton> closeButton;
    Ref<SceneObject> oneButtonObject;  ///< Shown if there is only one way to pay.
    Ref<SceneObject> twoButtonObject;  ///< Shown if there are two ways to pay. May be missing.
    std::vector<Ref<ButtonWithTextAndImage>> currenciesButtons;  ///< Pay with coins or gems.
    Ref<ButtonWithTextAndImage> adButton;
    std::vector<Ref<Sprite>> coinsSprites;  ///< Icons of the currency on currenciesButtons.
    Ref<Sprite> adSprite;
    std::string enableGemSprite = "gem";
    std::string disableGemSprite = "gem";
    std::string enableCoinSprite = "coin";
    std::string disableCoinSprite = "coin";
    Ref<SkeletonAnimation> tankAnimation;

    GUITimer Timer;
    std::function<void()> coinsCallback;
    std::function<void()> adCallback;
    std::function<void()> closeCallback;

    void SetCoinsCount(int count);

    /// isAd: there is a video to watch. isCoinsEnough: the player can pay the price. changeCoinsOnGems: the
    /// price is in gems instead of coins. isOneButton: there is only one way to pay.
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
