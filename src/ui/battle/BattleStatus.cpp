/*
 * Fills the display of a match and starts its music. InitHUDWithNicknames sets names, portraits,
 * colors and icons from the level's two teams, so both must have tanks by then. The clock follows
 * the level's timer event, but is redrawn only when the shown second changes. OnStart picks the
 * music and starts a coroutine that fills the fuel bar and shows the emoji button after a short
 * delay.
 */
#include "ui/battle/BattleStatus.h"

#include "battle/Level.h"
#include "battle/match/RoundHalfToEven.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "engine/animation/Tween.h"
#include "engine/core/Random.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "ui/battle/EmojiPanel.h"
#include "ui/battle/HealthBars.h"
#include "ui/battle/WavesIndicator.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BattleStatus)

namespace {

// Highest number on the clock: with 45 seconds left it shows 30, and starts to count down once
// fewer remain.
constexpr int LongestTimer = 30;
constexpr float StartDelay = 0.5;  // Seconds until fuel and emojis appear. The tanks exist by then.

/// Returns the tank whose portrait stands for a team: the last living one in the list, or the last of all.
const Tank& GetPortraitTank(const Team& team) {
    // Searches from the back and skips empty references. The team must not be empty, because its
    // last entry is the fallback when no tank lives.
    const auto last = std::ranges::find_if(team.rbegin(), team.rend(),
                                           [](const Ref<Tank>& tank) { return tank && tank->IsAlive(); });
    return last == team.rend() ? *team.back() : **last;
}

void ShowTank(const Tank& tank, Sprite& portrait) {
    portrait.SetDrawing(
        ContentManager::Instance().GetTankByType(tank.tankType)->GetTankSmallIconSpriteName());
}

void ShowColor(const char* color, const Sprite& portrait, Sprite& health) {
    // The badge is the sprite on the portrait's parent object, so the portrait has to remain its
    // direct child.
    portrait.GetOwner().GetParent()->Get<Sprite>().SetDrawing(std::string("badge-") + color);
    health.SetDrawing(std::string("bar-") + color);
}

}

void BattleStatus::OnEnable() {
    Listen(Level::OnTimerChanged, &BattleStatus::Level_OnTimerChanged);
}

void BattleStatus::OnStart() {
    fuelProgressBar->SetActive(true);
    Run(ShowFuelAndEmoji());
    PlayMusicWithKey(Random::Range(0, int(musicKeys.size())));
}

Task<> BattleStatus::ShowFuelAndEmoji() {
    co_await Seconds(StartDelay);
    // Without a tank the fuel bar stays as it is, but the emoji button is still handled below.
    if (const Tank* tank = LevelManager::Instance().GetShownTank())
        UpdateFuelProgresBarVolume(*tank, false);
    GetOwner().Get<EmojiPanel>().SetVisible(true);
}

void BattleStatus::PlayMusicWithKey(int index) {
    // Stores the new index and compares the old one. The initial -1 equals no valid index, so the
    // first call gets through, while a repeated index doesn't restart the music.
    if (std::exchange(_currentMusicIndex, index) == index)
        return;
    // Both lists are read at the same index, so musicRadioKeys needs at least as many entries as
    // musicKeys; at() throws otherwise.
    SoundManager::Instance().PlayAudioWithKey(musicKeys.at(std::size_t(index)));
    SoundManager::Instance().PlayAudioWithKey(musicRadioKeys.at(std::size_t(index)));
}

void BattleStatus::Level_OnTimerChanged(float time) {
    const Level& level = *LevelManager::Instance().GetLevel();
    // The event brings the time that has passed, not the time left. With a duration of 30 and a
    // time of 24.6, 5.4 seconds remain and the clock shows 5, which is already red if hurrySeconds
    // is 5.
    const int rest = RoundHalfToEven(level.timerDuration - time);
    const int shown = std::clamp(rest, 0, LongestTimer);
    // Lets each number through once, however often the event comes. Without this, the clock would
    // tick at every event instead of once a second.
    if (std::exchange(_shownSeconds, shown) == shown)
        return;
    timerText->SetText(std::to_string(shown));
    timerSprite->SetDrawing(shown <= hurrySeconds ? "clock-red" : "clock");
    if (shown <= hurrySeconds && level.IsTargeting())
        Tick();
}

// Silent if a bot drives the player's tank.
void BattleStatus::Tick() const {
    const Tank* tank = LevelManager::Instance().GetShownTank();
    if (!tank || tank->IsAI())
        return;
    SoundManager::Instance().PlayAudioWithKey("CLOCK_TICK");
    Tween(*timerSprite).Scale(1.2f, 0.08s).Scale(1, 0.3s);
}

void BattleStatus::UpdateFuelProgresBarVolume(const Tank& tank, bool isScaleBar) {
    const TankEngine& engine = tank.GetEngine();
    // The filler takes a share of the full tank: 30 of 120 gives 0.25.
    fuelProgressBarFiller->SetShare(engine.gasTankVolume / engine.GetMaxGasTankVolume());
    if (isScaleBar)
        fuelProgressBar->SetActive(true);
}

void BattleStatus::InitHUDWithNicknames(const std::string& leftName, const std::string& rightName) {
    const LevelManager& levels = LevelManager::Instance();
    const Tank& left = GetPortraitTank(levels.GetLevel()->firstTeamTanks);
    const Tank& right = GetPortraitTank(levels.GetLevel()->secondTeamTanks);
    leftPlayerNick->SetText(leftName);
    rightPlayerNick->SetText(rightName);
    ShowTank(left, *leftPortrait);
    ShowTank(right, *rightPortrait);

    // The player is always blue. In an online match, the player's tank may be the right one.
    const bool isPlayerRight = levels.currentLevelType == LevelType::Multiplayer && right.IsPlayerTank();
    const HealthBars& bars = GetOwner().Get<HealthBars>();
    // The colors swap only if the player's tank is on the right in an online match. Badge and
    // health bar of one side get the same color.
    ShowColor(isPlayerRight ? "red" : "blue", *leftPortrait, *bars.leftTankProgressBar);
    ShowColor(isPlayerRight ? "blue" : "red", *rightPortrait, *bars.rightTankProgressBar);

    const ContentManager& content = ContentManager::Instance();
    const TournamentInfo& tournament = levels.CurrentChoosedTournament;
    const bool isTournament = levels.currentLevelType == LevelType::LevelTournament;
    leftIconSprite->SetDrawing(content.GetRankIconByLevel(left.GetCurrentTankLevel()));
    // Tournament numbers start at 1 and icons at 0, so tournament 1 takes icon 0. The icon
    // replaces the opponent's rank.
    rightIconSprite->SetDrawing(isTournament ? content.GetTournamentIconByNumber(tournament.number - 1)
                                             : content.GetRankIconByLevel(right.GetCurrentTankLevel()));
    wavesIndicator->root->SetActive(isTournament);
    // The count is checked so that a repeated call, with new names or tanks, doesn't build the
    // waves a second time.
    if (isTournament && wavesIndicator->GetIndicatorsCount() == 0)
        wavesIndicator->InitializeWaveBar(int(tournament.tournamentWaveInfo.size()));
}

}
