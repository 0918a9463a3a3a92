/*
 * Shows how a match ended, pays for it and leads back to the menu. Show settles _resultType first,
 * because the sign, the tanks, the chest and the reward all depend on it. StartScoring pays at
 * once but plays the visible part later with timers, the last of which replaces the opponent's
 * quote with the chest. The ways out meet in ReturnToMenu, which is static and so doesn't need the
 * popup to exist any more. Hide catches up on a reward that hasn't been shown yet and gives the
 * garage back to the menu.
 */
#include "ui/result/ResultPopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/AdPlacementType.h"
#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/AdvancedButton.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/EventMissionRewardType.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/GlobalMapConfigurations.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/chests/FlyingPrizes.h"
#include "ui/menu/garage/GarageBackground.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/menu/gifts/GiftPopup.h"
#include "ui/result/NextShuffledText.h"
#include "ui/result/ResultChestPanel.h"
#include "ui/result/TournamentResultPanel.h"

#include <algorithm>
#include <utility>

namespace GameFlow {

COMPONENT(ResultPopup)

namespace {

// The tank of the player, or of the left one of two players, and the opponent's last tank.
std::pair<TankType, TankType> GetFighters(const Level* level) {
    const LevelManager& session = LevelManager::Instance();
    // A side without a type of its own in the session counts as the currently selected tank.
    const auto known = [&session](TankType type) {
        return type == TankType::None ? session.GetCurrentTankType() : type;
    };
    // Without a level, or with an empty team, there are no tanks to ask, so the types that the
    // session remembers have to do.
    if (!level || level->firstTeamTanks.empty() || level->secondTeamTanks.empty())
        return {known(session.currentSessionTankTypeLeftPlayer),
                known(session.currentSessionTankTypeRightPlayer)};
    // Two players are always seen from the left one, who is the first of the first team. Otherwise
    // the player's own tank counts, on whichever side it stands.
    const Tank& own = level->IsHotSeat() ? *level->firstTeamTanks.front() : *level->GetPlayerTank();
    // The opponent is in the team across from the own tank. If the player is on the right, that is
    // the first team. With three tanks in that team, the third one is taken.
    return {own.tankType,
            (own.IsRightTank ? level->firstTeamTanks : level->secondTeamTanks).back()->tankType};
}

void ShowWinnersInGarage(bool isShown) {
    // Background and showroom are always switched in opposite directions, so that one of them is
    // visible. Without a garage there is nothing to switch.
    if (SceneObject* garage = LevelManager::Instance().GetGarageBackground()) {
        GarageBackground& background = garage->Get<GarageBackground>();
        background.ChangeVisibilityBackground(isShown);
        background.ChangeVisibilityShowroom(!isShown);
    }
}

}

void ResultPopup::OnCreate() {
    Popup::OnCreate();
    progressNextButton->onClick.Add(this, [] { ReturnToMenu(); });
    // The roulette may call this after the popup is gone, which works because ReturnToMenu is
    // static and captures nothing.
    chest->leave = &ResultPopup::ReturnToMenu;
    tournamentResultPanel->OnEndFlyChest.Add(
        this,
        [this] {
            Hide(AnalyticsKeys::PopupResultHideClickGet);
            ReturnToMenu();
        });
    tankButton->onDown.Add(this, [] { EventsDispatcher::Instance().CallTankColliderClickEvent(); });
    const EventsManager& events = EventsManager::Instance();
    // In all other cases the drawing that the sprite already has stays.
    if (!events.IsDefaultEvent() && events.GetCurrentGameEvent().hasOwnCurrency)
        resultCurrencySprite->SetDrawing(
            ContentManager::Instance().GetCurrencyIconByType(EventMissionRewardType::Coins));
}

// Everything about the match is read here, since it is destroyed soon after.
void ResultPopup::Show(const std::string& showReason) {
    ProgressManager& progress = ProgressManager::Instance();
    // Makes the menu show how the tank on the map drives to the next level.
    progress.PreviousStoryModeLevelNumber = std::max(0, progress.MapLevel - 1);
    progress.SetLevelNumber(AddUpTo(progress.GetLevelNumber(), 1));
    ShowWinnersInGarage(true);
    Popup::Show(showReason);
    CustomAdvertisingManager::Instance().ShowInterstitial(AdPlacementType::BeforeResult);

    const Level* level = LevelManager::Instance().GetLevel();
    // A missing level or one without a result counts as a win. The next step treats a missing
    // level as a match of two players as well, so the sign then names neither victory nor defeat
    // of a single player.
    _resultType =
        level && level->resultType != ResultScreenType::None ? level->resultType : ResultScreenType::Win;
    const bool isHotSeat = !level || level->IsHotSeat();
    ShowLogo(isHotSeat);
    ShowTanks(level, isHotSeat);
    PlayMusicWithKey(0);
    SoundManager::Instance().PlayAudioWithKey(_resultType == ResultScreenType::Win ? "RESULT_WIN"
                                                                                   : "RESULT_LOSE");

    const int battles = progress.GetBattleCount();
    // The hint belongs to exactly one match, the one at which the count is 1. The ways to buy more
    // open from a count of 2 on.
    tutorialButtonVfx->SetActive(battles == 1);
    for (const Ref<SceneObject>& button : buttonsOpenCurrencyPopup)
        button->SetActive(battles > 1);
    for (const Ref<SimpleButton>& icon : iconsButtonOpenCurrencyPopup)
        icon->SetEnabled(battles > 1);
    ShowChest();
    StartScoring();
}

void ResultPopup::PlayMusicWithKey(int index) {
    // Remembers the new index and compares the old one in one step: the first call with 0 finds -1
    // and plays, and a second call with 0 doesn't restart the music. An index past the end of the
    // list leaves the remembered one as it is.
    if (index < int(_musicRadioKeys.size()) && std::exchange(_currentMusicIndex, index) != index)
        SoundManager::Instance().PlayAudioWithKey(_musicRadioKeys[std::size_t(index)]);
}

// If the chest can be opened, its button takes the place of the large button that leads to the menu.
void ResultPopup::ShowChest() {
    const LevelManager& session = LevelManager::Instance();
    const bool isTournament = session.LastLevelType == LevelType::LevelTournament;
    panelNormalResult->SetActive(!isTournament);
    panelTournamentResult->SetActive(isTournament);
    const bool hasTournamentChest = isTournament && session.LastLevelResultType == ResultScreenType::Win;
    tournamentResultPanel->GetOwner().SetActive(hasTournamentChest);
    if (hasTournamentChest)
        tournamentResultPanel->Show();

    ProposalManager::Instance().resultScreenType = _resultType;
    // The chest for a tournament takes the place of the opponent's quote.
    quotePanel->SetActive(!hasTournamentChest);
    // Switched off first, so that after a tournament it stays off and RevealChest finds nothing to
    // reveal.
    chest->GetOwner().SetActive(false);
    // The chest is a present as long as the battle count is 0. After that, victories have to earn
    // it.
    if (!isTournament)
        chest->Show(_resultType, ProgressManager::Instance().GetBattleCount() == 0);
    // Three cases: a won tournament has no such button, since its panel leads on when the chest
    // has flown. A tournament without a win always has it. Other matches have it until enough
    // victories are collected, so at 2 of 3 it is visible and at 3 of 3 it is not.
    progressNextButton->GetOwner().SetActive(!hasTournamentChest &&
                                             (isTournament || !chest->IsProgressChestReached()));
}

void ResultPopup::RevealChest() {
    if (!chest->IsActive())
        return;
    // Chest and quote share the same place, so the quote has to go first.
    quotePanel->SetActive(false);
    chest->Reveal();
}

// Presses the button that leads to the menu. There is none while the player has to open a chest.
void ResultPopup::OnBack() {
    // Takes the first visible button and runs its listeners as a press would. If neither is
    // visible, going back does nothing.
    for (const SimpleButton* button : {progressNextButton.Get(), chest->skipButton.Get()})
        if (button->IsActive())
            return button->onClick();
}

void ResultPopup::ReturnToMenu() {
    // The state changes first, so that the gift is requested when the game is already in the menu.
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    TryShowGiftPopup();
}

// A defeat doesn't change MapLevel, so without the check for a victory the same gift would come again.
void ResultPopup::TryShowGiftPopup() {
    const LevelManager& session = LevelManager::Instance();
    // A victory has already moved MapLevel on, so the level just won is the one before: at a
    // MapLevel of 6, level 5 is checked for a gift.
    const int level = ProgressManager::Instance().MapLevel - 1;
    if (session.LastLevelType == LevelType::StoryLevel &&
        session.LastLevelResultType == ResultScreenType::Win &&
        GlobalMapConfigurations::Instance().IsRewardLevel(level))
        UIManager::Instance().ShowView<GiftPopup>(AnalyticsKeys::PopupShowReasonOpenMainMenu);
}

// If two players share a device, this is always the sign for a victory, whoever has won.
void ResultPopup::ShowLogo(bool isHotSeat) {
    // A draw counts as a victory here, which decides the effects, the text and the remark.
    const bool isVictory = isHotSeat || _resultType != ResultScreenType::Defeat;
    // There is a winner to name only if two players share the device and one of them has won.
    playerNameBackground->SetActive(isHotSeat && _resultType != ResultScreenType::Draw);
    playerWinLabel->SetText(_resultType == ResultScreenType::Win ? "ui.screen.result.player1.text"
                                                                 : "ui.screen.result.player2.text");
    victoryVfx->SetActive(isVictory);
    fireVfx->SetActive(!isVictory);
    logoLabel->SetText(isHotSeat   ? "ui.result.hotseat"
                       : isVictory ? "ui.result.victory"
                                   : "ui.result.defeat");
    // NextShuffledText reads the first key of the list, so neither list may be empty.
    remarkLabel->SetText(NextShuffledText(isVictory ? victoryRemarks : defeatRemarks));
    // Hidden until DropLogo shows it. After a draw of a single player DropLogo doesn't run, and
    // the sign stays hidden.
    logoAnimation->GetOwner().SetActive(false);
    if (isHotSeat || _resultType != ResultScreenType::Draw)
        Run(DropLogo(isVictory));
}

Task<> ResultPopup::DropLogo(bool isVictory) {
    // Leaves the sign hidden for a moment. The skeleton is activated before its animation starts,
    // and the idle loop is queued behind the entrance.
    co_await Seconds(curtainSeconds);
    logoAnimation->GetOwner().SetActive(true);
    Skeleton& logo = logoAnimation->GetSkeleton();
    logo.Play(isVictory ? VICTORY_ANIMATION_APPEAR_NAME : DEFEAT_ANIMATION_APPEAR_NAME);
    logo.Queue(isVictory ? VICTORY_ANIMATION_IDLE_NAME : DEFEAT_ANIMATION_IDLE_NAME, {.loop = true});
    // The splash belongs to the tank that the sign is about. After a defeat that is the loser,
    // where ShowTanks has put the player's own tank.
    EffectManager::Instance().PlayEffectWith(
        isVictory ? EffectType::ResultVictorySplash : EffectType::ResultDefeatSplash,
        (isVictory ? winner : loser)->GetOwner(), {0, 300, 0}, 3);
}

void ResultPopup::ShowTanks(const Level* level, bool isHotSeat) {
    const auto [own, opponent] = GetFighters(level);
    // After a draw the own tank takes the winner's place, in line with the sign.
    const bool isOwnVictory = _resultType != ResultScreenType::Defeat;
    winner->InitTank(isOwnVictory ? own : opponent);
    loser->InitTank(isOwnVictory ? opponent : own);
    // With two players the beaten tank speaks, whoever drove it. If the right player wins, the
    // left one's tank complains. A single player hears the opponent, who is proud after the
    // player's defeat and beaten otherwise.
    ShowQuote(isHotSeat ? loser->CachedTankType() : opponent, isHotSeat || isOwnVictory);
    // The older interface reads the current tank after the match. The next match replaces it.
    if (isHotSeat && _resultType != ResultScreenType::Draw)
        LevelManager::Instance().SetCurrentTankType(winner->CachedTankType());
}

void ResultPopup::ShowQuote(TankType opponent, bool isBeaten) {
    // The result is used without a check, so the type must be one that ContentManager knows. That
    // is why GetFighters replaces None.
    const GUITank& tank = *ContentManager::Instance().GetTankByType(opponent);
    const std::string head = "map-head-" + tank.drawing;
    quoteHead->SetDrawing(isBeaten ? head + "-beaten" : head);
    quoteName->SetText(tank.GetTankNameLocalization());
    // These lists need at least one key too.
    quoteLabel->SetText(NextShuffledText(isBeaten ? beatenQuotes : proudQuotes));
}

// Pays the coins in the same frame as the victory: if the game ends suddenly, both or neither are saved.
void ResultPopup::StartScoring() {
    const EventsManager& events = EventsManager::Instance();
    const bool isWin = _resultType == ResultScreenType::Win;
    // Anything but a win, a draw included, pays the amount for a defeat.
    int reward = isWin ? rewardForWin : rewardForDefeat;
    if (!events.IsDefaultEvent())
        reward =
            isWin ? events.GetCurrentGameEvent().rewardForWin : events.GetCurrentGameEvent().rewardForDefeat;
    ProgressManager& progress = ProgressManager::Instance();
    // Notes what is already paid but not yet shown to the player. ShowReward clears it and updates
    // the counter.
    progress.CoinsOnTheWay = reward;
    progress.AddCoins(reward, "match", "result", "match_reward", 0);
    rewardLabel->SetText("0");
    // With the default values the coins fly after 2 + 0.5 = 2.5 seconds. The counter and the chest
    // both follow at 3.5 seconds, since the three timers start together and don't wait for each
    // other.
    const float delay = showRewardDelay + rewardTweenScaleDuration;
    Run(After(
        delay,
        [this, coins = reward] {
            VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
            coinsVfx->Fly();
            coinThief->GetSkeleton().Play("steal");
            WriteReward(coins);
        }));
    Run(After(
        delay + pauseBetweenChargeCoins, [this] { ShowReward(); }));
    Run(After(delay + pauseBetweenRewardAndGoldChest, [this] { RevealChest(); }));
}

void ResultPopup::WriteReward(int coins) {
    // Only a win puts a plus before the amount. The other results get spaces alone.
    const char* gap = _resultType == ResultScreenType::Win ? "        +" : "          ";
    rewardLabel->SetText(LocalizationManager::LocalizedStringOrSource("ui.resultScreen.rewardLabel") + gap +
                         LocalizationManager::FormatAmount(coins));
    // A short bump of 0.33 seconds in all, which ends at the normal size.
    Tween(rewardLabel->GetOwner()).Scale(1.12f, 0.08s).Scale(1, 0.25s);
}

void ResultPopup::ShowReward() {
    // Both the timer and Hide come here, and the exchange lets only the first of them act. If the
    // player leaves after 1 second, Hide updates the counter, and a later call finds 0 and
    // returns.
    if (std::exchange(ProgressManager::Instance().CoinsOnTheWay, 0) == 0)
        return;
    VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
    ProgressManager::CoinsUpdate(true);
}

// If another match has begun, there is no garage, and the tanks of that match have to stay selected.
void ResultPopup::Hide(const std::string& result) {
    Result = result;
    // The player may leave before the timer has run, and the counter would then keep its old
    // number.
    ShowReward();
    chest->Hide();
    if (GameManager::Instance().GetCurrentGameState() != GameState::Versus) {
        ShowWinnersInGarage(false);
        LevelManager& session = LevelManager::Instance();
        // With None on both sides, GetFighters falls back to the selected tank instead of using
        // types of an old match.
        session.currentSessionTankTypeLeftPlayer = session.currentSessionTankTypeRightPlayer = TankType::None;
    }
    HideWidgetAfterAnimation();
}

}
