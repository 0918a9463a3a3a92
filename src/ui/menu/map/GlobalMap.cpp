#include "ui/menu/map/GlobalMap.h"

#include "progress/ContentManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "ui/menu/map/GlobalMapConfigurations.h"

#include <algorithm>

namespace GameFlow {

int GlobalMap::FirstChunkIndex() {
    const int level = ProgressManager::Instance().MapLevel - 1;
    return std::max(GlobalMapConfigurations::Instance().GetChunkByLevelIndex(level) - 1, 0);
}

const GUITank* GlobalMap::GetOpponent(int levelNumber) {
    std::vector<Template<LevelSetup>> levels;
    for (const ChapterSetup& chapter : StoryManager::Instance().chapterSetups)
        levels.insert(levels.end(), chapter.levelsChapter.begin(), chapter.levelsChapter.end());
    if (levels.empty())
        return nullptr;
    return ContentManager::Instance().GetTankByType(levels[(levelNumber - 1) % levels.size()]->EnemyTankType);
}

}
