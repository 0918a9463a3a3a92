#include "progress/StoryManager.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Json.h"
#include "engine/core/Log.h"
#include "engine/ui/Keyboard.h"
#include "foundation/CustomDebug.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(StoryManager)

namespace {

/// The landscapes of the random levels after the end of the story.
const std::vector<BackgroundType> RandomBackgrounds = {BackgroundType::Canyon, BackgroundType::Chinatown};

}

// For developers: the key B logs the name of the next level.
void StoryManager::OnCreate() {
    SingletonComponent::OnCreate();
    if (Keyboard::Exists())
        Keyboard::Get().OnKey.Add(this, [this](const std::string& key) {
            if (key == "B")
                CustomDebug::LogError(GetLevelSetup().GetName());
        });
}

void StoryManager::OnStart() {
    const std::string& states = ProgressManager::Instance().GetInGameAbTestData().stateStoryModeChapters;
    if (states.empty())
        return;
    try {
        _stateStoryModeChapters = Json::Deserialize<std::map<int, int>>(states);
    } catch (const std::invalid_argument& error) {
        Log::Error(std::string("All chapters are open, because stateStoryModeChapters is wrong: ") +
                   error.what());
    }
}

Template<LevelSetup> StoryManager::GetLevelSetup() const {
    if (IsRandomStoryLevel())
        return ArrayExtension::RandomObject(defaultChapterSetup.levelsChapter);
    const int level = ProgressManager::Instance().MainStoryLevel;
    return level < 0 ? defaultChapterSetup.levelsChapter.front() : GetOpenLevels()[std::size_t(level)];
}

bool StoryManager::IsTutorialNext() {
    const ProgressManager& progress = ProgressManager::Instance();
    return progress.GetBattleCount() == 0 && !progress.IsPassedFistMatchTutorial;
}

bool StoryManager::IsRandomStoryLevel() const {
    return ProgressManager::Instance().MainStoryLevel >= CalculateMaxLevels();
}

void StoryManager::PlayGame() {
    EventsDispatcher::Instance().StartLoadGame();
    const Template<LevelSetup> level = GetLevelSetup();
    const bool isRandom = IsRandomStoryLevel();
    LevelManager& session = LevelManager::Instance();
    session.currentLevelType = LevelType::StoryLevel;
    TerrainManager::Instance().SetCurrentBackgroundType(
        isRandom ? ArrayExtension::RandomObject(RandomBackgrounds) : level->BackgroundType);
    session.levelSetup = level;
    session.IsRandomStoryLevel = isRandom;
    const ContentManager& content = ContentManager::Instance();
    session.currentSessionTankTypeLeftPlayer =
        content.GetChosenTank(TankType(ProgressManager::Instance().StoryModeTank.Get()));
    session.currentSessionTankTypeRightPlayer = level->EnemyTankType;
    session.currentSessionWeaponLeftPlayer =
        content.GetStartWeaponForTank(session.currentSessionTankTypeLeftPlayer);
    session.currentSessionWeaponRightPlayer = content.GetStartWeaponForTank(level->EnemyTankType);

    CustomAdvertisingManager::Instance().ShowInterstitial(
        CustomAdPlacementType::Play, [this](AdActionResultType) {
            After(1, [] { GameManager::Instance().SetCurrentGameState(GameState::Versus); });
        });
}

bool StoryManager::IsOpenChapter(int index) const {
    if (!_stateStoryModeChapters)
        return true;
    const auto state = _stateStoryModeChapters->find(index);
    return state != _stateStoryModeChapters->end() && state->second == 1;
}

std::vector<Template<LevelSetup>> StoryManager::GetOpenLevels() const {
    std::vector<Template<LevelSetup>> levels;
    for (int chapter = 0; chapter < int(chapterSetups.size()); ++chapter)
        if (IsOpenChapter(chapter))
            levels.insert(levels.end(), chapterSetups[chapter].levelsChapter.begin(),
                          chapterSetups[chapter].levelsChapter.end());
    return levels;
}

}
