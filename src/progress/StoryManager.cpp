/*
 * Picks the next level of the story, fills the match session from it and switches the game to the
 * match after an interstitial ad. MainStoryLevel is an index into the levels of all open chapters,
 * joined in order. Once it reaches their count, levels and landscapes are drawn at random. OnStart
 * reads which chapters are open, and until then all of them count as open. PlayGame fills
 * LevelManager first and changes the game state last.
 */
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
#include "services/remote_config/RemoteConfigTypeProvider.h"

namespace GameFlow {

COMPONENT(StoryManager)

namespace {

/// The landscapes of the random levels after the end of the story.
const std::vector<BackgroundType> RandomBackgrounds = {BackgroundType::Canyon, BackgroundType::Chinatown};

/// Reads which chapters are open from a text like {"0":1,"1":0}. Throws if the text is anything else.
std::map<int, int> ReadChapterStates(const std::string& text) {
    const Yaml json = Json::Parse(text);
    if (json.kind != Yaml::Kind::Map)
        throw std::invalid_argument("expected chapters with numbers");
    std::map<int, int> states;
    // A parsed map keeps keys and values in turn in one list, so the chapter is at i and its state
    // at i + 1. The text {"0":1,"1":0} has four items and gives the states 0 -> 1 and 1 -> 0.
    for (std::size_t i = 0; i < json.items.size(); i += 2) {
        const std::string& chapter = json.items[i].text;
        int index = 0, state = 0;
        if (!RemoteConfigTypeProvider::CastValueToTargetType(chapter, index) ||
            !RemoteConfigTypeProvider::CastValueToTargetType(json.items[i + 1].text, state))
            throw std::invalid_argument("expected a number for each chapter, also for \"" + chapter + "\"");
        states[index] = state;
    }
    return states;
}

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
        // The member is assigned only after the whole text has been read. If ReadChapterStates
        // throws, the optional stays empty, and IsOpenChapter then returns true for every chapter
        // instead of working with half of the states.
        _stateStoryModeChapters = ReadChapterStates(states);
    } catch (const std::invalid_argument& error) {
        Log::Error(std::string("All chapters are open, because stateStoryModeChapters is wrong: ") +
                   error.what());
    }
}

Template<LevelSetup> StoryManager::GetLevelSetup() const {
    if (IsRandomStoryLevel())
        return ArrayExtension::RandomObject(defaultChapterSetup.levelsChapter);
    const int level = ProgressManager::Instance().MainStoryLevel;
    // The check above has ruled out indices from the number of open levels on, so only a negative
    // level needs care here; it gets the first default level. With open chapters of 10 and 5
    // levels, level 12 is the third one of the second chapter.
    return level < 0 ? defaultChapterSetup.levelsChapter.front() : GetOpenLevels()[std::size_t(level)];
}

BackgroundType StoryManager::DrawBackground(const LevelSetup& level) const {
    return IsRandomStoryLevel() ? ArrayExtension::RandomObject(RandomBackgrounds) : level.BackgroundType;
}

bool StoryManager::IsTutorialNext() {
    const ProgressManager& progress = ProgressManager::Instance();
    return progress.GetBattleCount() == 0 && !progress.IsPassedFistMatchTutorial;
}

bool StoryManager::IsRandomStoryLevel() const {
    // If no chapter is open, the count is 0, so a player at level 0 already gets random levels.
    return ProgressManager::Instance().MainStoryLevel >= CalculateMaxLevels();
}

void StoryManager::PlayGame() {
    EventsDispatcher::Instance().StartLoadGame();
    // The level is drawn once and kept, because after the end of the story another call of
    // GetLevelSetup can return a different one. Landscape, opponent and weapon must all come from
    // the same level.
    const Template<LevelSetup> level = GetLevelSetup();
    const bool isRandom = IsRandomStoryLevel();
    LevelManager& session = LevelManager::Instance();
    session.currentLevelType = LevelType::StoryLevel;
    TerrainManager::Instance().SetCurrentBackgroundType(DrawBackground(*level));
    session.levelSetup = level;
    session.IsRandomStoryLevel = isRandom;
    const ContentManager& content = ContentManager::Instance();
    session.currentSessionTankTypeLeftPlayer =
        content.GetChosenTank(TankType(ProgressManager::Instance().StoryModeTank.Get()));
    session.currentSessionTankTypeRightPlayer = level->EnemyTankType;
    session.currentSessionWeaponLeftPlayer =
        content.GetStartWeaponForTank(session.currentSessionTankTypeLeftPlayer);
    session.currentSessionWeaponRightPlayer = content.GetStartWeaponForTank(level->EnemyTankType);

    // The result of the ad is ignored, so the callback goes on to the match whatever the result
    // was. The session is already complete at this point.
    CustomAdvertisingManager::Instance().ShowInterstitial(
        CustomAdPlacementType::Play, [this](AdActionResultType) {
            After(1, [] {
                // With a second finger, the player can start a match of another kind in the meantime.
                if (LevelManager::Instance().currentLevelType == LevelType::StoryLevel)
                    GameManager::Instance().SetCurrentGameState(GameState::Versus);
            });
        });
}

bool StoryManager::IsOpenChapter(int index) const {
    if (!_stateStoryModeChapters)
        return true;
    const auto state = _stateStoryModeChapters->find(index);
    // Once states have been read, a chapter that they don't mention is closed, and so is one with
    // a state other than 1. After {"0":1}, chapter 1 is closed.
    return state != _stateStoryModeChapters->end() && state->second == 1;
}

std::vector<Template<LevelSetup>> StoryManager::GetOpenLevels() const {
    std::vector<Template<LevelSetup>> levels;
    // A closed chapter leaves no gap, so the levels behind it move to lower indices. With three
    // chapters of 10 levels and the middle one closed, index 10 is the first level of the third
    // chapter.
    for (int chapter = 0; chapter < int(chapterSetups.size()); ++chapter)
        if (IsOpenChapter(chapter))
            levels.insert(levels.end(), chapterSetups[chapter].levelsChapter.begin(),
                          chapterSetups[chapter].levelsChapter.end());
    return levels;
}

}
