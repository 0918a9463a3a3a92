/*
 * Reacts to each change of the level's state by marking the side that now aims. One portrait grows
 * while the other shrinks back, and a sound plays if it is the player team's turn. When two
 * players share the device, a sign with the player's number and tank pops up as well.
 */
#include "ui/battle/TurnSign.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "engine/animation/Tween.h"
#include "foundation/audio/AudioKeys.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/LevelState.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

namespace GameFlow {

COMPONENT(TurnSign)

namespace {

constexpr float ActiveSize = 1.3f;

void Lean(Sprite& portrait, bool isActive) {
    Tween(portrait).Scale(isActive ? ActiveSize : 1, 0.3s).Ease(engine::OutBack);
}

}

void TurnSign::OnEnable() {
    Listen(Level::OnLevelStateChanged, &TurnSign::Level_OnLevelStateChanged);
}

void TurnSign::Level_OnLevelStateChanged(LevelState state, LevelState) {
    // Hidden before the state is checked, so the sign also goes when the aiming ends.
    call->SetActive(false);
    if (!IsTargetingState(state))
        return;
    const bool isLeft = state == LevelState::FirstTeamTargeting;
    Lean(*leftPortrait, isLeft);
    Lean(*rightPortrait, !isLeft);
    const Level& level = *LevelManager::Instance().GetLevel();
    if (level.GetCurrentTeam() == &level.GetPlayerTeam())
        SoundManager::Instance().PlayAudioWithKey(AudioKeys::InGame::TANK_TARGETING);
    if (level.IsHotSeat())
        Call(isLeft);
}

void TurnSign::Call(bool isLeft) const {
    callLabel->SetText(isLeft ? "ui.game.turn.player1" : "ui.game.turn.player2");
    const Level& level = *LevelManager::Instance().GetLevel();
    const GUITank* tank = ContentManager::Instance().GetTankByType(level.GetCurrentTank()->tankType);
    callPortrait->SetDrawing(tank->GetTankSmallIconSpriteName());
    call->SetActive(true);
    // Starting from nothing gives the tween its way to grow, also when the sign was shown before.
    // OutBack swells slightly past full size and settles.
    call->transform.SetScale({0, 0, 1});
    Tween(*call).Scale(1, 0.35s).Ease(engine::OutBack);
}

}
