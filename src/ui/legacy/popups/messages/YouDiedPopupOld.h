/*
 * Declares the popup's countdown, its two layouts and the callbacks that carry the answer. The
 * popup doesn't work out the price or whether a video is available: callers pass these in through
 * SetCoinsCount and SetButtonsEnabled. A price or video button without a callback does nothing,
 * while closing works without one.
 */
#pragma once

#include "progress/GUITimer.h"
#include "ui/legacy/popups/GUIPopup.h"
#include "ui/legacy/widgets/gifts/GiftImages.h"

namespace GameFlow {

/// Offers to revive the player's tank until Timer runs out. Callers start it, and set what the buttons do.
class YouDiedPopupOld : public GUIPopup {
    FIELDS(YouDiedPopupOld, GUIPopup, timerLabel, oneButtonObject, twoButtonObject, coinsButtons,
           coinsButtonSprites, coinsLabels, coinsSprites, adButton, adButtonSprite, adLabel, adSprite,
           disabledColor, coinsColor, adColor)

public:
    using AnswerCallback = std::function<void()>;

    // Shared by the video button and the price buttons.
    static constexpr const char* DISABLED_BUTTON = "btn_skip";
    static constexpr const char* ENABLED_COINS_BUTTON = "btn_green";
    static constexpr const char* ENABLED_AD_BUTON = "btn_yellow";
    static constexpr const char* ENABLED_COINS_SPRITE = GiftImages::COINS_STROIKE;
    static constexpr const char* DISABLED_COINS_SPRITE = "coin_gray";
    static constexpr const char* ENABLED_GEMS_SPRITE = GiftImages::GEMS_ICON;
    // The same picture as the enabled one, so a price in gems that is too high shows only in the
    // button and the label's colour.
    static constexpr const char* DISABLED_GEMS_SPRITE = GiftImages::GEMS_ICON;

    Ref<Text> timerLabel;

    // One of these two sets of buttons is shown: only the price, or also a button for a video.
    Ref<SceneObject> oneButtonObject;
    Ref<SceneObject> twoButtonObject;
    // Entries with the same index in these four lists belong to one button.
    std::vector<Ref<SimpleButton>> coinsButtons;
    std::vector<Ref<Sprite>> coinsButtonSprites;
    std::vector<Ref<Text>> coinsLabels;
    std::vector<Ref<Sprite>> coinsSprites;
    Ref<SimpleButton> adButton;
    Ref<Sprite> adButtonSprite;
    Ref<Text> adLabel;
    Ref<Sprite> adSprite;
    Color disabledColor = {255, 255, 255, 128};
    Color coinsColor;
    Color adColor;

    // Advanced in OnFrame, and stopped by Timer_OnTimerChanged when it reports 0.
    GUITimer Timer;

    void SetAdCallback(AnswerCallback callback) { _adCallback = std::move(callback); }
    void SetCoinsCallback(AnswerCallback callback) { _coinsCallback = std::move(callback); }
    void SetCloseCallback(AnswerCallback callback) { _closeCallback = std::move(callback); }
    void SetCoinsCount(int count);
    // The flags are independent: isOneButton picks the layout, and changeCoinsOnGems only swaps
    // the icon, not the number.
    void SetButtonsEnabled(bool isAd, bool isCoinsEnough, bool changeCoinsOnGems, bool isOneButton);

    void OnCreate() override;
    void OnFrame() override;

protected:
    void CloseButton_OnClick() override;

private:
    void Timer_OnTimerChanged(int seconds);

    AnswerCallback _adCallback;
    AnswerCallback _coinsCallback;
    // Called before the popup closes, both for the close button and when the time runs out.
    AnswerCallback _closeCallback;
};

}
