#include "ui/menu/map/GlobalMap.h"

#include "foundation/kinds/TankType.h"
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
    const ProgressManager& progress = ProgressManager::Instance();
    const bool beginsWithLesson = progress.GetBattleCount() == 0 || progress.IsPassedFistMatchTutorial;
    const ContentManager& content = ContentManager::Instance();
    if (beginsWithLesson && levelNumber == 1)
        return content.GetTankByType(TankType::Koalitsia);
    if (levels.empty())
        return nullptr;
    const std::size_t index = std::size_t(levelNumber - (beginsWithLesson ? 2 : 1));
    return content.GetTankByType(levels[index % levels.size()]->EnemyTankType);
}

}
