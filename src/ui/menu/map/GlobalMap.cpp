/*
 * Turns the player's progress into places on the map and opponents, where level numbers count from
 * 1 and indices from 0.
 */
#include "ui/menu/map/GlobalMap.h"

#include "foundation/kinds/TankType.h"
#include "progress/ContentManager.h"
#include "progress/GlobalMapConfigurations.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"

#include <algorithm>

namespace GameFlow {

int GlobalMap::FirstChunkIndex() {
    const int level = ProgressManager::Instance().MapLevel - 1;
    // With the next level in piece 3 this gives 2; in piece 0 it stays 0.
    return std::max(GlobalMapConfigurations::Instance().GetChunkByLevelIndex(level) - 1, 0);
}

// The tutorial has a level on the map, but isn't part of the story. Its opponent is Koalitsia.
const GUITank* GlobalMap::GetOpponent(int levelNumber) {
    const ProgressManager& progress = ProgressManager::Instance();
    const ContentManager& content = ContentManager::Instance();
    // The map and the story count levels differently. With MainStoryLevel 4 and MapLevel 6, level
    // 6 has index 4 and level 5 has index 3.
    const int index = progress.MainStoryLevel + levelNumber - progress.MapLevel;
    if (index < 0 || StoryManager::IsTutorialNext())
        return content.GetTankByType(TankType::Koalitsia);
    const std::vector<Template<LevelSetup>> levels = StoryManager::Instance().GetOpenLevels();
    return index < int(levels.size()) ? content.GetTankByType(levels[std::size_t(index)]->EnemyTankType)
                                      : nullptr;
}

}
