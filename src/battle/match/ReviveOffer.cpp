/*
 * Offers the player a revival for gems or for a video after the tank's death, and carries out the
 * answer. Open marks the offer as made, and Show fills the popup and connects its buttons. Paying
 * or watching to the end leads to Revive, while Decline and Withdraw let the death take its
 * course. The answers and the video's result arrive later through callbacks, so each checks that
 * the level still exists and the offer still stands.
 */
#include "battle/match/ReviveOffer.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/buttons/ButtonWithTextAndImage.h"
#include "foundation/windows/UiManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/battle/popups/YouDiedPopup.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {

namespace {

constexpr float SecondsToAnswer = 10;

}

void ReviveOffer::Open() {
    _isOpen = _wasMade = true;
    // Until Show is called, the offer is open without a popup, which Close allows for.
    _popup = nullptr;
}

void ReviveOffer::Show() {
    const int price = _level.tankReanimateGemsCount;
    _popup = UiManager::Instance().Get<YouDiedPopup>();
    _popup->Show(AnalyticsKeys::PopupShowReasonDeathInGame);
    _popup->SetCoinsCount(price);
    _popup->Timer.InitializeTimer(SecondsToAnswer, true);
    SetButtons(!_level.GetReviveVideo().empty());

    // Ignores all answers after the first one, and answers after the end of the match.
    const auto answer = [this, level = Ref<Level>(_level)](void (ReviveOffer::*action)()) {
        return [this, level, action] {
            // The level is tested first, so that no member of the offer is touched once the level
            // is gone.
            if (level && IsAsking())
                (this->*action)();
        };
    };
    _popup->coinsCallback = answer(&ReviveOffer::PayGems);
    _popup->adCallback = answer(&ReviveOffer::WatchVideo);
    _popup->closeCallback = answer(&ReviveOffer::Decline);
}

void ReviveOffer::SetButtons(bool hasVideo) {
    // Having exactly the price is enough: at a price of 10, the button works with 10 gems but not
    // with 9.
    const bool hasGems = ProgressManager::Instance().Gems >= _level.tankReanimateGemsCount;
    _popup->SetButtonsEnabled(hasVideo, hasGems, true, true);
}

void ReviveOffer::Close() {
    // Clears the flag even if there is no popup yet; a second call does nothing.
    if (std::exchange(_isOpen, false) && _popup)
        _popup->Hide(AnalyticsKeys::PopupResultHideClickClose);
}

void ReviveOffer::PayGems() {
    Revive(ReviveType::Gems);
    // The negative amount takes the price off. SetButtons has enabled this choice only if the
    // player had enough gems.
    ProgressManager::Instance().AddGems(-_level.tankReanimateGemsCount, "buy",
                                        AnalyticsManager::GetScreenName(), "revive");
    _level.SendUseReviveEvent(true);
}

void ReviveOffer::WatchVideo() {
    // Stops the countdown during the video. It goes on only if the video brings no revival.
    _popup->Timer.SetIsTimerActive(false);
    _level.SendUseReviveEvent(false);
    CustomAdvertisingManager& ads = CustomAdvertisingManager::Instance();
    ads.HideBanner();
    ads.ShowVideo(_level.GetReviveVideo(), [this, level = Ref<Level>(_level)](AdActionResultType result) {
        if (!level)
            return;
        // Restores the banner whatever the result, even if the offer has ended meanwhile.
        _level.ShowBanner();
        if (!IsAsking())
            return;
        if (result == AdActionResultType::Watched)
            Revive(ReviveType::Video);
        else if (_level.levelType == LevelType::LevelTournament)
            TellNoVideo(result);
        else
            _popup->Timer.SetIsTimerActive(true);
    });
}

// Tells the player why the video has brought no reward. In a tournament the player can try the video only
// once.
void ReviveOffer::TellNoVideo(AdActionResultType result) {
    UniversalPopup::TellWhyNoReward(
        result, AnalyticsKeys::PopupShowReasonInternetNotReachable,
        [this, level = Ref<Level>(_level)] {
            if (!level || !IsAsking())
                return;
            _popup->Timer.SetIsTimerActive(true);
            // Only the video is switched off; gems remain a choice if the player has enough.
            SetButtons(false);
        });
}

void ReviveOffer::Revive(ReviveType type) {
    // From here on Close has no effect, so the popup is not hidden twice.
    _isOpen = false;
    _popup->Hide(AnalyticsKeys::PopupResultHideShow);
    _reviveType = type;
    Tank& tank = *_level.GetPlayerTank();
    _level.ReanimateTank(tank);
    tank.BounceTank();
    EffectManager::Instance().PlayEffectWith(EffectType::TankHpUpdate, *tank.centerPoint, {}, 2);
    SoundManager::Instance().PlayAudioWithKey("WEAPON_FLY_IN_TANK");
    // If the opponent has died in the same shot, the match ends now, and the player wins.
    _level.CheckOnLevelEnd(_level.showFinishDelay / 2);
}

void ReviveOffer::Decline() {
    _isOpen = false;
    // The death that the offer held up is now completed. Unlike Withdraw, this also reports that
    // the player closed the offer.
    _level.TankDeathFinish(*_level.GetPlayerTank());
    _level.SendCloseReviveEvent();
}

void ReviveOffer::Withdraw() {
    // Close comes first, so that the popup is gone and late answers find the offer closed.
    Close();
    _level.TankDeathFinish(*_level.GetPlayerTank());
}

}
