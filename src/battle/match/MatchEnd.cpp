#include "battle/match/MatchEnd.h"

#include "battle/bots/AI.h"
#include "battle/Level.h"
#include "battle/overlays/TankInfo.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankOverlays.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/pool/PoolManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

static constexpr double FarewellSeconds = 3;  // The bang, and the tombstone that falls into the crater.

void MatchEnd::OnTankDeath(Tank& tank) {
    if (_offer.IsOpen() && &tank == _level.GetPlayerTank())
        return;  // The player has been asked about it already.
    if (!_level.CanOfferRevive(tank))
        return _level.TankDeathFinish(tank);
    _level.IsCalledPostDeathPopup = true;
    _offer.Open();
    GUIManager::InputDisable(_level);
    _level.Run(_level.After(_level.saveMeViewDelay, [this] { _level.ShowPostDeathPopup(); }));
}

// Once in a match, only against bots, and not to somebody who has won.
bool MatchEnd::CanOfferRevive(const Tank& tank) const {
    const bool isAgainstBots =
        _level.levelType == LevelType::StoryLevel || _level.levelType == LevelType::VsAILevel;
    return &tank == _level.GetPlayerTank() && isAgainstBots && !_level.IsCalledPostDeathPopup &&
           _level.GetCurrentLevelState() != LevelState::PreFinish;
}

void MatchEnd::ShowPostDeathPopup() {
    GUIManager::InputEnable(_level);
    _offer.Show();
}

// A tank whose health is forced to 0 comes here twice.
void MatchEnd::TankDeathFinish(Tank& tank) {
    const bool isAsked = _offer.IsOpen() && &tank == _level.GetPlayerTank();
    if (isAsked || !_finished.insert(tank).second)
        return;
    Level::OnApplyHitBeforeTargeting();
    if (_level.GetCurrentLevelState() != LevelState::Prepare) {
        if (TankInfo* label = tank.GetOverlays().GetTankInfo())
            label->BackHealthBarApplyDamage();
        tank.StartShake();
        _level.Run(_level.After(_level.tankDeathViewDelay, [this, dead = Ref<Tank>(tank)] {
            if (dead)
                _level.Run(dead->PlayDeathEffect());
        }));
        Level::OnTankDeathEvent(tank);
    }
    _level.CheckOnLevelEnd(_level.showFinishDelay);
}

void MatchEnd::ReanimateTank(Tank& tank) {
    tank.SetHealthPoints(ReviveOffer::GetHealthPoints(tank));
    tank.GetEngine().CollisionActivity();  // A beaten hull may hang on the edge of its crater.

    // The ground may kill a tank as its turn begins: then it has that turn from the beginning.
    const bool isOwnTurn = _level.GetCurrentTeam() == &_level.GetPlayerTeam() && tank.IsTargetingTank();
    if (isOwnTurn)
        _level.SetCurrentTimerTime(0);
    else if (_level.IsSecondTeamAlive())
        _level.EnableTargeting();
    tank.SetReadyForShot(_level.IsShooting());  // Without an enemy the shot still has to end.
    const Team& opponents =
        &_level.GetPlayerTeam() == &_level.firstTeamTanks ? _level.secondTeamTanks : _level.firstTeamTanks;
    for (const Ref<Tank>& opponent : opponents)
        if (opponent && opponent->GetAI())
            opponent->GetAI()->IsMustMiss = true;
    Level::OnReanimateTank();
}

void MatchEnd::CheckOnLevelEnd(float delay) {
    if (_offer.IsOpen() || (_level.IsFirstTeamAlive() && _level.IsSecondTeamAlive()))
        return;
    if (_level.IsHotSeat())
        SetResult(GetResultTypeForOneVSOneLevel());  // Both may fall, one after the other.
    if (_level.GetCurrentLevelState() == LevelState::PreFinish)
        return;
    Decide(_level.IsHotSeat() ? _level.resultType : GetResultType(), delay);
    _level.SetRoundNumber(_level.GetRoundNumber() + 1);
}

void MatchEnd::Decide(ResultScreenType result, float delay) {
    SetResult(result);
    _decisionTime = Time::Now();
    _level.SetCurrentLevelState(LevelState::PreFinish);
    _level.Run(_level.After(delay, [this] { _level.SetCurrentLevelState(LevelState::Finish); }));
}

// Who has seen enough need not wait.
void MatchEnd::OnDownTap() const {
    if (_level.GetCurrentLevelState() == LevelState::PreFinish &&
        _level.levelType != LevelType::Multiplayer && Time::Now() - _decisionTime > FarewellSeconds)
        _level.SetCurrentLevelState(LevelState::Finish);
}

void MatchEnd::SetResult(ResultScreenType result) {
    _level.resultType = LevelManager::Instance().LastLevelResultType = result;
}

ResultScreenType MatchEnd::GetResultType() const {
    return LevelTeams::IsTeamAlive(_level.GetPlayerTeam()) ? ResultScreenType::Win : ResultScreenType::Defeat;
}

// Who takes the other one along has won.
ResultScreenType MatchEnd::GetResultTypeForOneVSOneLevel() const {
    const bool isLeftBetter = _level.IsFirstTeamAlive() == _level.IsSecondTeamAlive()
                                  ? _level.GetCurrentTeam() == &_level.firstTeamTanks
                                  : _level.IsFirstTeamAlive();
    return isLeftBetter ? ResultScreenType::Win : ResultScreenType::Defeat;
}

void MatchEnd::FinishActions() const {
    const bool isWon = _level.resultType == ResultScreenType::Win;
    ProgressManager::Instance().BattleFinish(_level.levelType, isWon);
    const Tank* player = _level.GetPlayerTank();
    if (isWon && player && _level.levelType != LevelType::OneVsOneLevel)  // Which has two players.
        ProgressManager::Instance().IncTankWins(player->tankType);
    // The garage of the next state takes its lights from new pools.
    PoolManager::Instance().CleanObjectPools();
    const bool isTournamentLost = _level.levelType == LevelType::LevelTournament && !isWon;
    GameManager::Instance().SetCurrentGameState(isTournamentLost ? GameState::Menu : GameState::Result);
    SoundManager::Instance().PlayAudioWithKey(isWon ? "victory" : "defeat");
}

}
