#include "ui/legacy/screens/result/ResultScreen.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/AdPlacementType.h"
#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/buttons/AdvancedButton.h"
#include "gameflow/LevelManager.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/result/ResultChestPanel.h"

namespace GameFlow {

COMPONENT(ResultScreen)

namespace {

bool IsEvent() {
    return !EventsManager::Instance().IsDefaultEvent();
}

const EventBase& GetEvent() {
    return EventsManager::Instance().GetCurrentGameEvent();
}

void Pay(int reward) {
    if (IsEvent())
        GetEvent().AddCurency(reward, "match", "match_reward");
    else
        ProgressManager::Instance().AddCoins(reward, "match", AnalyticsManager::GetScreenName(),
                                             "match_reward");
}

}

void ResultScreen::OnCreate() {
    chest->leave = [screen = Ref(*this)] {
        if (screen)
            screen->Chest_OnLeft();
    };
    subscribeNextButton->onClick.Add(this, [this] { Leave(GameState::Menu); });
    tankCollider->onDown.Add(this, [] {
        TankColliderClick();
        EventsDispatcher::Instance().CallTankColliderClickEvent();  // For the tank itself.
    });
    if (IsEvent() && GetEvent().hasOwnCurrency) {
        const float scale = GetEvent().ownCurrencyScaleForResult;
        resultCurrencySprite->SetDrawing(GetEvent().ownCurrencyIconName);
        resultCurrencySprite->GetTransform().SetScale({scale, scale, 1});
    }
}

void ResultScreen::OnEnable() {
    ProgressManager::CoinsUpdate.Add(
        this, [](bool) { SoundManager::Instance().PlayAudioWithKey("coinCounter"); });
    EventsDispatcher::Instance().OnOpenChest.Add(this, [](bool isOpening) { OnOpenChest(isOpening); });
    const Level* level = LevelManager::Instance().GetLevel();
    _resultType = level && level->resultType != GameFlow::ResultScreenType::None
                      ? level->resultType
                      : GameFlow::ResultScreenType::Win;
    if (!level || level->IsHotSeat())
        ShowLogoAnimationForOneVSOneLevel();
    else
        ShowLogoAnimation();
    LevelManager& session = LevelManager::Instance();
    session.currentSessionTankTypeLeftPlayer = session.currentSessionTankTypeRightPlayer = TankType::None;
    winner->InitTank(session.GetCurrentTankType());
    ProgressManager& progress = ProgressManager::Instance();
    progress.SetLevelNumber(progress.GetBattleCount() + 1);
}

void ResultScreen::OnDisable() {
    ProgressManager::CoinsUpdate.RemoveAll(this);
    if (EventsDispatcher* events = EventsDispatcher::InstanceIfExist())
        events->OnOpenChest.RemoveAll(this);
}

void ResultScreen::ShowLogoAnimation() {
    using enum GameFlow::ResultScreenType;
    playerWinLabel->GetOwner().SetActive(false);
    if (_resultType == Defeat)
        EffectManager::Instance().PlayEffectWith(EffectType::TankHudFire, *fireEffect);
    logoAnimation->GetOwner().SetActive(_resultType != Draw);
    if (_resultType != Draw)
        PlayLogo(_resultType == Win, _resultType == Win ? "ui.result.victory" : "ui.result.defeat");
}

// Of two friends one has always won, and goes on with that tank.
void ResultScreen::ShowLogoAnimationForOneVSOneLevel() {
    using enum GameFlow::ResultScreenType;
    LevelManager& session = LevelManager::Instance();
    const bool isLeft = _resultType == Win;
    playerWinLabel->GetOwner().SetActive(_resultType != Draw);
    playerWinLabel->SetText(isLeft ? "ui.screen.result.player1.text" : "ui.screen.result.player2.text");
    const TankType tank =
        isLeft ? session.currentSessionTankTypeLeftPlayer : session.currentSessionTankTypeRightPlayer;
    if (_resultType != Draw && tank != TankType::None)
        session.SetCurrentTankType(tank);
    logoAnimation->GetOwner().SetActive(true);
    PlayLogo(true, "ui.result.hotseat");
}

void ResultScreen::PlayLogo(bool isVictory, const char* words) {
    logoLabel->SetText(words);
    EffectManager::Instance().PlayEffectWith(
        isVictory ? EffectType::ResultVictorySplash : EffectType::ResultDefeatSplash, *logoFxTransform, {},
        5);
    Skeleton& logo = logoAnimation->GetSkeleton();
    logo.Play(isVictory ? "victory_appear" : "defeat_appear");
    logo.Queue(isVictory ? "victory_idle" : "defeat_idle", {.loop = true});
}

void ResultScreen::OnStart() {
    labelCoinsReward->SetText("0");
    rewardCellTweenScale->SetBeginStateImmediately();
    ProposalManager::Instance().resultScreenType = _resultType;
    chest->Show(_resultType, ProgressManager::Instance().GetBattleCount() <= 1);
    subscribeNextButton->GetOwner().SetActive(!chest->ordinaryResultPanel->IsActiveSelf() &&
                                              !chest->IsProgressChestReached());
    StartScoring();
}

void ResultScreen::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    CustomAdvertisingManager::Instance().ShowInterstitial(AdPlacementType::BeforeResult);
    showControlLogo->Show();
    showControlRight->Show();
    const bool isWin = _resultType == GameFlow::ResultScreenType::Win;
    signCell->SetActive(isWin);
    SoundManager::Instance().PlayAudioWithKey("musicMenu_0_radio");
    SoundManager::Instance().PlayAudioWithKey(isWin ? "RESULT_WIN" : "RESULT_LOSE");
    GUIScreen::Show(std::move(onFinished), immediately, delay, callInvokes);
}

// The reward is paid even if the player leaves before it is seen.
void ResultScreen::StartScoring() {
    const bool isWin = _resultType == GameFlow::ResultScreenType::Win;
    const int reward = IsEvent() ? (isWin ? GetEvent().rewardForWin : GetEvent().rewardForDefeat)
                                 : (isWin ? rewardForWin : rewardForDefeat);
    Run(ShowScoring(reward));
    After(showRewardDelay + rewardTweenScaleDuration + pauseBetweenChargeCoins, [this, reward] {
        Pay(reward);
        if (IsDestroyed() || !IsActive())
            return;
        VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
        EffectManager::Instance().PlayEffectWith(
            IsEvent() ? EffectType::DailyPumpkinClaim : EffectType::DailyChooseCoins,
            IsEvent() ? *eventCurrencyLableRoot : *effectPointCoinsTotal, {}, 2);
    });
}

Task<> ResultScreen::ShowScoring(int reward) {
    co_await Seconds(showRewardDelay);
    rewardCellTweenScale->duration = rewardTweenScaleDuration;
    rewardCellTweenScale->SetEndState();
    co_await Seconds(rewardTweenScaleDuration);
    ShowReward(reward);
    co_await Seconds(pauseBetweenRewardAndGoldChest);
    chest->Reveal();
}

void ResultScreen::ShowReward(int reward) {
    VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
    EffectManager::Instance().PlayEffectWith(
        IsEvent() ? EffectType::DailyPumpkinClaim : EffectType::DailyChooseCoins, *effectPointCoinsRewarde,
        {}, 2);
    labelCoinsReward->SetText(std::to_string(reward));
}

// New players go straight on to their second match.
void ResultScreen::Chest_OnLeft() {
    if (ProgressManager::Instance().GetBattleCount() != 1)
        return Leave(GameState::Menu);
    Play(LevelType::VsAILevel);
}

void ResultScreen::AndroidBackButtonPressed() {
    for (const SimpleButton* button : {chest->skipButton.Get(), subscribeNextButton.Get()})
        if (button->IsActive() && button->IsEnabled())
            return button->onClick();
}

}
