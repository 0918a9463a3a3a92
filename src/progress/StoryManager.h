#pragma once

#include "foundation/SingletonComponent.h"

#include <map>
#include <optional>

namespace GameFlow {

DECLARE_ENUM(BackgroundType)
class LevelSetup;

/// A chapter of the story: some levels in the order of play.
struct ChapterSetup {
    FIELDS(ChapterSetup, void, levelsChapter)

    std::vector<Template<LevelSetup>> levelsChapter;
};

/// Starts the matches of the story. templates/managers/StoryManager.yaml lists the levels.
class StoryManager : public SingletonComponent<StoryManager> {
    FIELDS(StoryManager, SingletonComponent<StoryManager>, chapterSetups, defaultChapterSetup,
           coefficientDifficultyLoopLevels)

public:
    std::vector<ChapterSetup> chapterSetups;
    ChapterSetup defaultChapterSetup;  ///< Levels that players get at random after the end of the story.
    /// The opponent's health and damage are multiplied by the first number. The others are never read.
    std::vector<float> coefficientDifficultyLoopLevels = {1};

    void PlayGame();  ///< Starts the match of the current level. Called in the menu.
    Template<LevelSetup> GetLevelSetup() const;

    /// Returns the landscape of a match in this level. After the end of the story it is a random one.
    BackgroundType DrawBackground(const LevelSetup& level) const;

    /// Whether the player has to play the tutorial match before the story. False after the first battle.
    static bool IsTutorialNext();

    bool IsRandomStoryLevel() const;  ///< Whether the story is finished.

    /// Whether a chapter can be played. Remote settings can close chapters from the next start on.
    bool IsOpenChapter(int index) const;

    std::vector<Template<LevelSetup>> GetOpenLevels() const;  ///< Those of all open chapters, in order.
    int CalculateMaxLevels() const { return int(GetOpenLevels().size()); }

    void OnCreate() override;
    void OnStart() override;

private:
    // The state of each chapter of the story; 1 means open. Empty if all chapters are open.
    std::optional<std::map<int, int>> _stateStoryModeChapters;
};

}
