#pragma once

#include "foundation/SingletonComponent.h"

#include <map>
#include <optional>

namespace GameFlow {

class LevelSetup;

/// Some levels of the story, in their order.
struct ChapterSetup {
    FIELDS(ChapterSetup, void, levelsChapter)

    std::vector<Template<LevelSetup>> levelsChapter;
};

/// Leads the player through the story, level by level: templates/managers/StoryManager.yaml.
class StoryManager : public SingletonComponent<StoryManager> {
    FIELDS(StoryManager, SingletonComponent<StoryManager>, chapterSetups, defaultChapterSetup,
           coefficientDifficultyLoopLevels)

public:
    std::vector<ChapterSetup> chapterSetups;
    ChapterSetup defaultChapterSetup;  ///< Who has finished the story plays these levels, one or the other.
    std::vector<float> coefficientDifficultyLoopLevels = {1};  ///< The first: of health and damage of all.

    /// Leads from the menu into the match of the level to play now.
    void PlayGame();
    Template<LevelSetup> GetLevelSetup() const;

    /// Whether the first lesson comes before the story. Nobody would give it to whoever has passed it.
    static bool IsLessonNext();

    /// Whether the story is finished.
    bool IsRandomStoryLevel() const;

    /// Chapters may be closed from afar, from the next start on.
    bool IsOpenChapter(int index) const;

    /// The levels of all open chapters, in their order.
    std::vector<Template<LevelSetup>> GetOpenLevels() const;
    int CalculateMaxLevels() const { return int(GetOpenLevels().size()); }

    void OnCreate() override;
    void OnStart() override;

private:
    std::optional<std::map<int, int>> _stateStoryModeChapters;  // 1 is open. Empty if all are.
};

}
