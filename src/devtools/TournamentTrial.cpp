/*
 * Pretends that a tournament was just won, then enters the result state so that its windows open.
 */
#include "devtools/TournamentTrial.h"

#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"

namespace GameFlow {

COMPONENT(TournamentTrial)

void TournamentTrial::OnStart() {
    GUIScreenManager::Instance();  // Creates the manager that opens a window for each state of the game.
    LevelManager& session = LevelManager::Instance();
    // The session must describe the victory before the state changes below.
    session.LastLevelType = LevelType::LevelTournament;
    session.LastLevelResultType = ResultScreenType::Win;
    session.CurrentChoosedTournament = session.GetTournament(number);
    // Passing through Game makes sure that Result is entered from there, whatever the state was at
    // the start.
    GameManager::Instance().SetCurrentGameState(GameState::Game);
    GameManager::Instance().SetCurrentGameState(GameState::Result);
}

}
