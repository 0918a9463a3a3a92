/*
 * Runs the end of a match as a timed sequence: logo, reward, chest and finally the skip button.
 * OnEnable fixes _resultType, which the logo, the sounds, the reward and the chest button then
 * depend on. OnStart picks one of two chest layouts by the number of battles and starts the
 * scoring, where the display and the payment run on separate timers. Both chest buttons end in
 * OpenChest, which blocks input until the chest is drawn; the end of the chest animation decides
 * where the player goes next.
 */
#include "ui/legacy/screens/result/ResultScreen.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/AdPlacementType.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/buttons/AdvancedButton.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "progress/StoryManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/legacy/widgets/ChestAnimation.h"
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
    freechestButton->onClick.Add(this, &ResultScreen::OpenButton_OnClick);
    subscribeOpenChestButton->onClick.Add(this, &ResultScreen::SubscribeOpenChestButton_OnClick);
    subscribeNextButton->onClick.Add(this, [this] { Leave(GameState::Menu); });
    skipButton->onClick.Add(
        this,
        [this] {
            CustomAdvertisingManager::Instance().ShowInterstitial(AdPlacementType::AfterResult);
            Leave(GameState::Menu);
        });
    // Each time the jump animation completes, the chest appears again after freeChestJumpDelay, 10
    // seconds by default.
    freechestAnimation->freeChestAnimation->OnNotice.Add(
        this,
        [this](const Notice& notice) {
            if (notice.kind == Notice::Completed &&
                notice.animation == ChestAnimation::CHEST_ANIMATION_JUMP_NAME)
                After(
                    freeChestJumpDelay,
                    [this] {
                        if (!IsDestroyed())
                            freechestAnimation->PlayChestAppearAnimation();
                    });
        });
    tankCollider->onDown.Add(this, [] { TankColliderClick(); });
    // An event without its own currency keeps the icon from the scene.
    if (IsEvent() && GetEvent().hasOwnCurrency) {
        const float scale = GetEvent().ownCurrencyScaleForResult;
        resultCurrencySprite->SetDrawing(GetEvent().ownCurrencyIconName);
        resultCurrencySprite->GetTransform().SetScale({scale, scale, 1});
    }
}

void ResultScreen::OnEnable() {
    Listen(
        ProgressManager::CoinsUpdate, [](bool) { SoundManager::Instance().PlayAudioWithKey("coinCounter"); });
    Listen(ChestAnimation::OnChestOpening, [](bool isOpening) { OnOpenChest(isOpening); });
    Listen(ChestAnimation::OnChestEnd, &ResultScreen::ChestAnimation_OnChestEnd);
    // Ends the input lock that OpenChest sets.
    Listen(RouletteManager::OnChestDrawn, [this] { GUIManager::InputEnable(*this); });
    const Level* level = LevelManager::Instance().GetLevel();
    // Without a level, or with a level that has no result, the screen shows a victory.
    _resultType = level && level->resultType != GameFlow::ResultScreenType::None
                      ? level->resultType
                      : GameFlow::ResultScreenType::Win;
    if (!level || level->IsHotSeat())
        ShowLogoAnimationForOneVSOneLevel();
    else
        ShowLogoAnimation();
    // The tanks of both players are cleared only now, because ShowLogoAnimationForOneVSOneLevel
    // above still reads them to save the winner's choice.
    LevelManager& session = LevelManager::Instance();
    session.currentSessionTankTypeLeftPlayer = session.currentSessionTankTypeRightPlayer = TankType::None;
    ProgressManager& progress = ProgressManager::Instance();
    progress.SetLevelNumber(progress.GetBattleCount() + 1);
}

void ResultScreen::OnDisable() {
    // If the screen is disabled before the chest is drawn, the event that ends the input lock can
    // come too late, so the lock is released here as well.
    GUIManager::InputEnable(*this);
}

void ResultScreen::ShowLogoAnimation() {
    using enum GameFlow::ResultScreenType;
    playerWinLabel->GetOwner().SetActive(false);
    if (_resultType == Defeat)
        EffectManager::Instance().PlayEffectWith(EffectType::TankHudFire, *fireEffect);
    // A draw has no logo of its own: the object is hidden, and neither words nor splash are
    // played.
    logoAnimation->GetOwner().SetActive(_resultType != Draw);
    if (_resultType != Draw)
        PlayLogo(_resultType == Win, _resultType == Win ? "ui.result.victory" : "ui.result.defeat");
}

// Shows which of two players on one device has won. The winner's tank is saved as the player's choice.
void ResultScreen::ShowLogoAnimationForOneVSOneLevel() {
    using enum GameFlow::ResultScreenType;
    LevelManager& session = LevelManager::Instance();
    // Win stands for the left player here. Every other result except a draw counts as a victory of
    // the right player.
    const bool isLeft = _resultType == Win;
    playerWinLabel->GetOwner().SetActive(_resultType != Draw);
    playerWinLabel->SetText(isLeft ? "ui.screen.result.player1.text" : "ui.screen.result.player2.text");
    const TankType tank =
        isLeft ? session.currentSessionTankTypeLeftPlayer : session.currentSessionTankTypeRightPlayer;
    // After a draw, or when no tank was recorded for the winner, the earlier choice stays.
    if (_resultType != Draw && tank != TankType::None)
        session.SetCurrentTankType(tank);
    logoAnimation->GetOwner().SetActive(true);
    // One of the two players has won in front of the same screen, so the victory look is used
    // whichever side it was.
    PlayLogo(true, "ui.result.hotseat");
}

void ResultScreen::PlayLogo(bool isVictory, const char* words) {
    logoLabel->SetText(words);
    EffectManager::Instance().PlayEffectWith(
        isVictory ? EffectType::ResultVictorySplash : EffectType::ResultDefeatSplash, *logoFxTransform, {},
        5);
    Skeleton& logo = logoAnimation->GetSkeleton();
    // The appearing animation plays once; the idle one is queued behind it and loops until
    // something else is played.
    logo.Play(isVictory ? "victory_appear" : "defeat_appear");
    logo.Queue(isVictory ? "victory_idle" : "defeat_idle", {.loop = true});
}

void ResultScreen::OnStart() {
    labelCoinsReward->SetText("0");
    rewardCellTweenScale->SetBeginStateImmediately();
    ProposalManager::Instance().resultScreenType = _resultType;
    // The count includes the match that has just ended if it is already recorded: 1 still gives
    // the ordinary layout, 2 gives the one with the progress bar.
    const bool isOrdinary = ProgressManager::Instance().GetBattleCount() <= 1;
    ordinaryResultLayout->SetActive(isOrdinary);
    subscribeResultLayouter->SetActive(!isOrdinary);
    if (isOrdinary)
        InitiaizeOrdinaryResult();
    else
        InitializeResultWithSubscribe();
    // These parts wait in their begin state until ShowChest and ShowSkipButton move them to the
    // end state.
    for (Tweener* tween :
         std::initializer_list<Tweener*>{freechestCellTweenScale.Get(), freechestButtonTweenScale.Get(),
                                         skipButtonTweenColor.Get(), skipTextTweenColor.Get()})
        tween->SetBeginStateImmediately();
    // Stays disabled until ShowSkipButton, which also keeps AndroidBackButtonPressed from using it
    // too early.
    skipButton->SetEnabled(false);
    StartScoring();
}

void ResultScreen::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    CustomAdvertisingManager::Instance().ShowInterstitial(AdPlacementType::BeforeResult);
    showControlLogo->Show();
    showControlRight->Show();
    const bool isWin = _resultType == GameFlow::ResultScreenType::Win;
    signCell->SetActive(isWin);
    // With the default of 5, the button is hidden after 4 battles and present from the fifth on.
    // This only sets its visibility; ShowSkipButton still decides when it can be pressed.
    skipButton->GetOwner().SetActive(ProgressManager::Instance().GetBattleCount() >=
                                     minMatchesForInterstishialShow);
    SoundManager::Instance().PlayAudioWithKey("musicMenu_0_radio");
    SoundManager::Instance().PlayAudioWithKey(isWin ? "RESULT_WIN" : "RESULT_LOSE");
    GUIScreen::Show(std::move(onFinished), immediately, delay, callInvokes);
}

// Shows the reward and gives it to the player, even if the player has already left the screen.
void ResultScreen::StartScoring() {
    // There is no separate reward for a draw: it pays the same as a defeat, both in events and
    // outside them.
    const bool isWin = _resultType == GameFlow::ResultScreenType::Win;
    const int reward = IsEvent() ? (isWin ? GetEvent().rewardForWin : GetEvent().rewardForDefeat)
                                 : (isWin ? rewardForWin : rewardForDefeat);
    Run(ShowScoring(reward));
    // With the defaults this is 2 + 0.5 + 1 = 3.5 seconds after the start, one second after
    // ShowReward has put the number on the label. The amount is captured, so the payment matches
    // what was shown.
    After(showRewardDelay + rewardTweenScaleDuration + pauseBetweenChargeCoins, [this, reward] {
        Pay(reward);
        // The payment comes before this check on purpose: leaving early costs the player only the
        // vibration and the effect, which need a living, active screen.
        if (IsDestroyed() || !IsActive())
            return;
        VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
        EffectManager::Instance().PlayEffectWith(
            IsEvent() ? EffectType::DailyPumpkinClaim : EffectType::DailyChooseCoins,
            IsEvent() ? *eventCurrencyLableRoot : *effectPointCoinsTotal, {}, 2);
    });
}

// With the default delays the reward cell starts to grow at 2 seconds, the number appears at 2.5,
// the chest at 3.5 and the skip button at 7. A change to one delay moves all later steps, but not
// the payment, which StartScoring times by itself.
Task<> ResultScreen::ShowScoring(int reward) {
    co_await Seconds(showRewardDelay);
    rewardCellTweenScale->duration = rewardTweenScaleDuration;
    rewardCellTweenScale->SetEndState();
    co_await Seconds(rewardTweenScaleDuration);
    ShowReward(reward);
    co_await Seconds(pauseBetweenRewardAndGoldChest);
    ShowChest();
    // The wait covers the growth of the chest cell first, so the pause counts from the moment the
    // chest has its full size.
    co_await Seconds(freeChestTweenScaleDuration + pauseBeforeSkipButton);
    ShowSkipButton();
}

void ResultScreen::ShowReward(int reward) {
    VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
    EffectManager::Instance().PlayEffectWith(
        IsEvent() ? EffectType::DailyPumpkinClaim : EffectType::DailyChooseCoins, *effectPointCoinsRewarde,
        {}, 2);
    labelCoinsReward->SetText(std::to_string(reward));
}

void ResultScreen::InitiaizeOrdinaryResult() {
    // The type is kept because OpenButton_OnClick uses it later to choose between opening at once
    // and showing a video. The text and icon set here must agree with it.
    _currentOpenButtonType = ProposalManager::Instance().GetResultOpenButtonType(_resultType);
    const bool isVideo = _currentOpenButtonType == OpenButtonType::Video;
    freechestButtonText->SetText(isVideo ? "ui.screen.result.open.button.text.video"
                                         : "ui.screen.result.open.button.text.freechest");
    freechestButtonIconCell->SetActive(isVideo);
}

void ResultScreen::InitializeResultWithSubscribe() {
    const int battles = ProgressManager::Instance().BattleCountWithSubscribtion;
    // Both numbers are cast because a division of integers would give 0 until the goal is reached.
    // With 2 of 3 the bar is filled to about 0.67 and the label reads "2/3 WINS".
    resultProgressbar->SetFillAmount(float(battles) / float(maxBattlesCountToOpenChest));
    battlesCountLabel->SetText(std::to_string(battles) + "/" + std::to_string(maxBattlesCountToOpenChest) +
                               " WINS");
    // The two conditions are opposites, so exactly one layout is switched on. Reaching the goal
    // exactly is enough for the chest.
    subscribeChestNotReachedLyout->SetActive(battles < maxBattlesCountToOpenChest);
    subscribeChestReachedLyout->SetActive(battles >= maxBattlesCountToOpenChest);
}

void ResultScreen::ShowChest() {
    freechestCellTweenScale->duration = freeChestTweenScaleDuration;
    freechestCellTweenScale->SetEndState();
    // The effect is kept so that OpenChest can remove it when the chest opens.
    _fxChestEffect =
        EffectManager::Instance().CreateEffect(*freechestIdleEffectsTemplate, freechestAnimation->GetOwner());
    freechestAnimation->PlayChestAppearAnimation();
    // The button takes half as long as the chest cell: 0.25 seconds by default, after a delay of
    // 0.03.
    freechestButtonTweenScale->duration = freeChestTweenScaleDuration / 2;
    freechestButtonTweenScale->SetEndState(freeChestOpenButtonDelay);
}

void ResultScreen::ShowSkipButton() {
    for (const Ref<TweenColor>& tween : {skipButtonTweenColor, skipTextTweenColor}) {
        tween->duration = skipButtonTweenColorDuratio;
        tween->SetEndState();
    }
    // The button works at once, while its colours are still changing for
    // skipButtonTweenColorDuratio.
    skipButton->SetEnabled(true);
}

void ResultScreen::OpenButton_OnClick() {
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    ResultChestPanel::AskForNotificationsLater();
    if (_currentOpenButtonType == OpenButtonType::FreeChest)
        return OpenChest();
    // The callback holds a Ref instead of a bare pointer, because the screen may be gone when the
    // video ends. A video that was not watched leaves the chest closed, and the player can press
    // again.
    CustomAdvertisingManager::Instance().ShowVideo(CustomAdPlacementType::ResultChest,
                                                   [self = Ref(*this)](AdActionResultType film) {
                                                       if (self && film == AdActionResultType::Watched)
                                                           self->OpenChest();
                                                   });
}

void ResultScreen::SubscribeOpenChestButton_OnClick() {
    ResultChestPanel::AskForNotificationsLater();
    // Opening the chest uses up the progress, so the next one has to be earned from 0.
    ProgressManager::Instance().BattleCountWithSubscribtion = 0;
    OpenChest();
}

void ResultScreen::OpenChest() {
    constexpr int MatchesWithFreeChest = 4;
    // Prevents a second press from adding another chest while this one opens. OnChestDrawn or
    // OnDisable turns input on again.
    GUIManager::InputDisable(*this);
    // The effect exists only once ShowChest has run.
    if (_fxChestEffect)
        _fxChestEffect->Destroy();
    // After 4 battles the chest is still of the Free type; from the fifth on it is of the Ad type.
    // The same type goes into the stock and to the animation, so the two must not be set apart.
    freechestAnimation->rouletteType = ProgressManager::Instance().GetBattleCount() > MatchesWithFreeChest
                                           ? RouletteChestType::Ad
                                           : RouletteChestType::Free;
    RouletteManager::AddToStock(freechestAnimation->rouletteType);
    freechestAnimation->PlayChestAnimation();
}

// After the first match, new players go straight on to a second one.
void ResultScreen::ChestAnimation_OnChestEnd(ChestsType) {
    const LevelType last = LevelManager::Instance().LastLevelType;
    const bool needsPreparation =
        last == LevelType::None || last == LevelType::Multiplayer || last == LevelType::LevelTournament;
    // Only a battle count of 1 can lead to another match. Even then, these three level types go to
    // the menu instead of being started from here.
    if (ProgressManager::Instance().GetBattleCount() != 1 || needsPreparation)
        return Leave(GameState::Menu);
    // Other types are simply played again. After the tutorial or a story level, StoryManager
    // starts the game instead, so this screen has to close itself first.
    if (last != LevelType::LevelTutorial && last != LevelType::StoryLevel)
        return Play(last);
    Close();
    StoryManager::Instance().PlayGame();
}

void ResultScreen::AndroidBackButtonPressed() {
    // The back button acts as the first of these buttons that is both active and enabled,
    // including what its click handler does, such as the advertisement of skipButton. If neither
    // qualifies, the press does nothing.
    for (const SimpleButton* button : {skipButton.Get(), subscribeNextButton.Get()})
        if (button->IsActive() && button->IsEnabled())
            return button->onClick();
}

}
