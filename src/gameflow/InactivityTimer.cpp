/*
 * Adds up the seconds without a touch in each frame and, in the states Menu and Versus, passes
 * them to subscribers together with a function that sets them back to zero.
 */
#include "gameflow/InactivityTimer.h"

#include "ads/placements/AdPlacementType.h"
#include "engine/Game.h"
#include "foundation/kinds/GameState.h"
#include "gameflow/GameManager.h"

namespace GameFlow {

COMPONENT(InactivityTimer)

void InactivityTimer::OnFrame() {
    if (!Game::Get().fingers.GetPixels().empty())
        return ResetInactivityTimer();
    if (UpdateTimerCondition && !UpdateTimerCondition())
        return;
    // The time also grows in other states, such as Game, where it isn't reported.
    _inactivityTime += Time::Delta();
    const GameState state = GameManager::Instance().GetCurrentGameState();
    if (state == GameState::Versus || state == GameState::Menu)
        OnUpdateInactivityTimer(
            [this] { ResetInactivityTimer(); },
            state == GameState::Menu ? AdPlacementType::InactivityMenu : AdPlacementType::InactivityGame,
            _inactivityTime);
}

}
