#pragma once

#include "foundation/SingletonComponent.h"

#include <map>
#include <optional>

namespace GameFlow {

class LevelSetup;

/// A chapter of the story: some levels in the order of play.
struct ChapterSetup {
    FIELDS(ChapterSetup, void, levelsChapter)

    std::vector<Template<LevelSetup>> levelsChapter;
};

/// Knows the levels of the story and starts their matches. templates/managers/StoryManager.yaml lists the
/// levels.
class StoryManager : public SingletonComponent<StoryManager> {
    FIELDS(StoryManager, SingletonComponent<StoryManager>, chapterSetups, defaultChapterSetup,
           coefficientDifficultyLoopLevels)

public:
    std::vector<ChapterSetup> chapterSetups;
    ChapterSetup defaultChapterSetup;  ///< Levels that players get at random after the end of the story.
    /// The opponent's health and the damage of its shots are multiplied by the first number of this list, in
    /// all levels of the story. The other numbers aren't used.
    std::vector<float> coefficientDifficultyLoopLevels = {1};

    /// Starts the match of the current story level. Called in the menu.
    void PlayGame();
    Template<LevelSetup> GetLevelSetup() const;

    /// Whether the player has to play the tutorial match before the story. False after the first battle.
    static bool IsTutorialNext();

    /// Whether the story is finished.
    bool IsRandomStoryLevel() const;

    /// Whether a chapter can be played. Remote settings can close chapters; that takes effect at the next
    /// start.
    bool IsOpenChapter(int index) const;

    /// The levels of all open chapters, in the order of play.
    std::vector<Template<LevelSetup>> GetOpenLevels() const;
    int CalculateMaxLevels() const { return int(GetOpenLevels().size()); }

    void OnCreate() override;
    void OnStart() override;

private:
    // The state of each chapter of the story; 1 means open. Empty if all chapters are open.
    std::optional<std::map<int, int>> _stateStoryModeChapters;
};

}
