/*
 * Runs the countdown of the revival offer and passes the player's choice to callbacks. OnFrame
 * feeds the timer, which reports seconds to OnTimerChanged. Zero seconds and the close button both
 * end in Close, which calls closeCallback and then Hide. Calling Hide directly ends the offer
 * without declining it.
 */
#include "ui/battle/popups/YouDiedPopup.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/windows/buttons/ButtonWithTextAndImage.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/UiSettings.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {

COMPONENT(YouDiedPopup)

namespace {

constexpr int HurrySeconds = 3;  // The countdown can be heard during this many seconds at its end.

void SetButtonEnabled(ButtonWithTextAndImage& button, bool isEnabled, ButtonType enabledLook) {
    // A disabled button is violet, whatever enabledLook says.
    const ButtonRefs& look =
        UiSettings::Instance().GetButtonRefsByType(isEnabled ? enabledLook : ButtonType::Violet);
    button.SetSprite(look.sprite);
    button.SetTextColor(look.textColor);
    button.SetInteractable(isEnabled);
}

}

void YouDiedPopup::OnCreate() {
    Popup::OnCreate();
    Timer.OnTimerChanged.Add(this, &YouDiedPopup::OnTimerChanged);
    // The listener refers to the member itself and not to a copy, so it calls whatever callback is
    // set at the moment of the click. An empty one is ignored.
    const auto bind = [this](SimpleButton& button, const std::function<void()>& callback) {
        button.onClick.Add(this, [&callback] {
            if (callback)
                callback();
        });
    };
    for (const auto& button : currenciesButtons)
        bind(*button, coinsCallback);
    bind(*adButton, adCallback);
    closeButton->onClick.Add(this, &YouDiedPopup::Close);
}

void YouDiedPopup::Show(const std::string& showReason) {
    // Without a match or a player's tank, the picture stays as it is.
    const Level* match = LevelManager::Instance().GetLevel();
    // Asks the match which tank was destroyed, because in a tournament the player has two.
    if (const Tank* tank = match ? match->GetPlayerTank() : nullptr)
        tankAnimation->SetSkeleton(ContentManager::Instance().GetTankByType(tank->tankType)->drawing);
    Popup::Show(showReason);
}

void YouDiedPopup::OnFrame() {
    Timer.UpdateTimer(Time::Delta());
}

void YouDiedPopup::OnTimerChanged(int seconds) {
    timerLabel->SetText(std::to_string(seconds));
    // Zero is handled before the sound, so the clicks are heard at 3, 2 and 1.
    if (seconds == 0)
        return Close();
    if (seconds > HurrySeconds)
        return;
    SoundManager::Instance().PlayAudioWithKey("SCROLL_POSITION_CLICK");
    // Both steps take 0.3 seconds together, so the label is back at its normal size before the
    // next second.
    Tween(timerLabel->GetOwner()).Scale(1.4f, 0.06s).Scale(1, 0.24s);
}

void YouDiedPopup::SetCoinsCount(int count) {
    for (const auto& button : currenciesButtons)
        button->SetText(std::to_string(count));
}

void YouDiedPopup::SetButtonsEnabled(bool isAd, bool isCoinsEnough, bool changeCoinsOnGems,
                                     bool isOneButton) {
    oneButtonObject->SetActive(isOneButton);
    if (twoButtonObject)
        twoButtonObject->SetActive(!isOneButton);
    SetButtonEnabled(*adButton, isAd, ButtonType::Yellow);
    // SetButtonEnabled colours only the background and the text, so the icon is tinted here to
    // match.
    adSprite->color =
        isAd ? Color() : UiSettings::Instance().GetButtonRefsByType(ButtonType::Violet).textColor;
    for (const auto& button : currenciesButtons)
        SetButtonEnabled(*button, isCoinsEnough, ButtonType::Green);
    const std::string& gem = isCoinsEnough ? enableGemSprite : disableGemSprite;
    const std::string& coin = isCoinsEnough ? enableCoinSprite : disableCoinSprite;
    for (const auto& sprite : coinsSprites)
        sprite->SetDrawing(changeCoinsOnGems ? gem : coin);
}

void YouDiedPopup::Close() {
    // The timer stops first, so that the countdown can't decline the offer again.
    Timer.SetIsTimerActive(false);
    if (closeCallback)
        closeCallback();
    Hide("close");
}

void YouDiedPopup::Hide(const std::string& result) {
    Timer.SetIsTimerActive(false);
    // A message that is still open would otherwise outlive the offer.
    if (UniversalPopup* message = UiManager::Instance().IsWidgetCreated<UniversalPopup>())
        message->Hide();
    Popup::Hide(result);
}

}
