/*
 * Fills in the session that the menus would otherwise prepare, and starts or ends a match with it.
 * ChooseLevel changes the progress in the story, and a later Start picks up the level from there.
 */
#include "devtools/DebugMatch.h"

#include "battle/Level.h"
#include "engine/Game.h"
#include "foundation/kinds/GameState.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"

namespace GameFlow {

namespace {

// Reads the template, because ChooseLevel changes the list of the running game.
const std::vector<Template<LevelSetup>>& GetRandomLevels() {
    return Game::Get().templates.Get("StoryManager").Get<StoryManager>().defaultChapterSetup.levelsChapter;
}

}

Level& DebugMatch::Start(LevelType type, TankType left, TankType right) {
    LevelManager& manager = LevelManager::Instance();
    const ContentManager& content = ContentManager::Instance();
    manager.currentLevelType = type;
    // The setup comes first because a right tank of None is replaced by its EnemyTankType. The
    // weapon of the right player is then looked up for the replaced type, not for None.
    manager.levelSetup = StoryManager::Instance().GetLevelSetup();
    manager.currentSessionTankTypeLeftPlayer = left;
    manager.currentSessionTankTypeRightPlayer =
        right == TankType::None ? manager.levelSetup->EnemyTankType : right;
    manager.currentSessionWeaponLeftPlayer = content.GetStartWeaponForTank(left);
    manager.currentSessionWeaponRightPlayer =
        content.GetStartWeaponForTank(manager.currentSessionTankTypeRightPlayer);
    // Number 0 stands for no chosen tournament, and the first one is then the default.
    if (manager.CurrentChoosedTournament.number == 0 && !manager.tournamentInfo.empty())
        manager.CurrentChoosedTournament = manager.tournamentInfo.front();
    GameManager::Instance().SetCurrentGameState(GameState::Versus);
    // A level that already exists after the change of state is kept.
    if (!manager.GetLevel())
        manager.CreateLevel();
    return *manager.GetLevel();
}

const LevelSetup& DebugMatch::ChooseLevel(int number) {
    // Levels count from 1 here but from 0 in the progress. If the story has 50 levels, number 51
    // is stored as 50 and takes entry 0 of the random levels. A list of one level leaves nothing
    // to chance, and at() throws for a number above CountLevels.
    ProgressManager::Instance().MainStoryLevel = number - 1;
    StoryManager& story = StoryManager::Instance();
    if (story.IsRandomStoryLevel())
        story.defaultChapterSetup.levelsChapter = {
            GetRandomLevels().at(std::size_t(number - 1 - story.CalculateMaxLevels()))};
    return *story.GetLevelSetup();
}

int DebugMatch::CountLevels() {
    return StoryManager::Instance().CalculateMaxLevels() + int(GetRandomLevels().size());
}

void DebugMatch::End() {
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
    LevelManager::Instance().ShowBackground();
}

}
