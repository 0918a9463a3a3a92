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

void MatchEnd::OnTankDeath(Tank& tank) {
    if (reviveOffer.IsOpen() && &tank == _level.GetPlayerTank())
        return;  // The player is still deciding whether to revive the tank.
    if (!_level.CanOfferRevive(tank))
        return _level.TankDeathFinish(tank);
    reviveOffer.Open();
    GUIManager::InputDisable(_level);
    _level.Run(_level.After(_level.saveMeViewDelay, [this] { _level.ShowPostDeathPopup(); }));
}

// The player can revive the tank only once in a match, only against bots, and not if the match is already
// decided.
bool MatchEnd::CanOfferRevive(const Tank& tank) const {
    const bool isAgainstBots =
        _level.levelType == LevelType::StoryLevel || _level.levelType == LevelType::VsAILevel;
    return &tank == _level.GetPlayerTank() && isAgainstBots && !reviveOffer.WasMade() &&
           _level.GetCurrentLevelState() != LevelState::PreFinish;
}

void MatchEnd::ShowPostDeathPopup() {
    GUIManager::InputEnable(_level);
    reviveOffer.Show();
}

// Handles each death once: a tank whose health is forced to 0 is reported here twice.
void MatchEnd::TankDeathFinish(Tank& tank) {
    const bool isAsked = reviveOffer.IsOpen() && &tank == _level.GetPlayerTank();
    if (isAsked || !_deadTanks.insert(tank).second)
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
    tank.SetHealthPoints(int(float(tank.GetMaxHealthPoints()) * Level::TANK_REANIMATE_PERCENT));
    tank.GetEngine().PutOnGround();  // The tank may hang on the edge of its crater.

    // Burning ground may kill a tank when its turn begins. After the revival the tank has its full time to
    // aim.
    const bool isOwnTurn = _level.GetCurrentTeam() == &_level.GetPlayerTeam() && tank.IsTargetingTank();
    if (isOwnTurn)
        _level.SetCurrentTimerTime(0);
    else if (_level.IsSecondTeamAlive())
        _level.EnableTargeting();
    // A shot in flight goes on only while the tanks of its team are ready.
    tank.SetReadyForShot(_level.IsShooting());
    const Team& opponents =
        &_level.GetPlayerTeam() == &_level.firstTeamTanks ? _level.secondTeamTanks : _level.firstTeamTanks;
    for (const Ref<Tank>& opponent : opponents)
        if (opponent && opponent->GetAI())
            opponent->GetAI()->IsMustMiss = true;
    Level::OnReanimateTank();
}

void MatchEnd::CheckOnLevelEnd(float delay) {
    if (reviveOffer.IsOpen() || (_level.IsFirstTeamAlive() && _level.IsSecondTeamAlive()))
        return;
    if (_level.IsHotSeat())
        SetResult(GetResultTypeForOneVSOneLevel());  // The second tank may die a moment after the first.
    if (_level.GetCurrentLevelState() == LevelState::PreFinish)
        return;
    Decide(_level.IsHotSeat() ? _level.resultType : GetResultType(), delay);
    _level.SetRoundNumber(_level.GetRoundNumber() + 1);
}

void MatchEnd::Decide(ResultScreenType result, float delay) {
    SetResult(result);
    _level.SetCurrentLevelState(LevelState::PreFinish);
    _level.Run(_level.After(delay, [this] { _level.SetCurrentLevelState(LevelState::Finish); }));
}

void MatchEnd::SetResult(ResultScreenType result) {
    _level.resultType = LevelManager::Instance().LastLevelResultType = result;
}

ResultScreenType MatchEnd::GetResultType() const {
    return LevelTeams::IsTeamAlive(_level.GetPlayerTeam()) ? ResultScreenType::Win : ResultScreenType::Defeat;
}

// If both tanks die in the same shot, the player who fired it wins.
ResultScreenType MatchEnd::GetResultTypeForOneVSOneLevel() const {
    const bool isLeftBetter = _level.IsFirstTeamAlive() == _level.IsSecondTeamAlive()
                                  ? _level.GetCurrentTeam() == &_level.firstTeamTanks
                                  : _level.IsFirstTeamAlive();
    return isLeftBetter ? ResultScreenType::Win : ResultScreenType::Defeat;
}

void MatchEnd::FinishActions() const {
    const bool isWon = _level.resultType == ResultScreenType::Win;
    ProgressManager::Instance().BattleFinish(_level.levelType, isWon);
    // This must come before the next state, whose garage takes its lights from the pools.
    PoolManager::Instance().CleanObjectPools();
    const bool isTournamentLost = _level.levelType == LevelType::LevelTournament && !isWon;
    GameManager::Instance().SetCurrentGameState(isTournamentLost ? GameState::Menu : GameState::Result);
    SoundManager::Instance().PlayAudioWithKey(isWon ? "victory" : "defeat");
}

}
