/*
 * Builds the goals from a CSV table and passes progress on to them. InitializeAchievements has to
 * run first, because Find returns null for a type that isn't in the map, and progress for it is
 * then only logged and dropped.
 */
#include "progress/achievements/Achievements.h"

#include "foundation/CSVReader.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/StringExtension.h"

namespace GameFlow {

void Achievements::InitializeAchievements(std::string_view table) {
    const CSVReader::Grid grid = CSVReader::SplitCsvGrid(table);
    const auto read = [&](std::size_t column, std::size_t row) {
        // The grid is indexed by column first. A missing column or an empty cell reads as an empty
        // text.
        return column < grid.size() ? grid[column][row].value_or("") : "";
    };
    for (std::size_t row = 0; row < grid.front().size(); ++row) {
        const int type = StringExtension::ParseInt(read(0, row), 0);
        const int steps = StringExtension::ParseInt(read(2, row), 0);
        // If a type occurs twice, try_emplace keeps the first row.
        if (type > 0 && steps > 0)
            _achievements.try_emplace(AchivementType(type), AchivementType(type), read(3, row), steps);
    }
}

AchievementBase* Achievements::Find(AchivementType type) {
    const auto found = _achievements.find(type);
    if (found != _achievements.end())
        return &found->second;
    CustomDebug::Log("Can't find achievement '" + std::string(NameOf(type)) + "'!");
    return nullptr;
}

void Achievements::AddProgress(AchivementType type, float steps) {
    // The steps are added to the current progress, while ChangeProgress below passes on a new
    // total.
    if (AchievementBase* achievement = Find(type))
        achievement->ChangeProgress(achievement->GetProgress() + steps);
}

void Achievements::ChangeProgress(AchivementType type, float progress) {
    if (AchievementBase* achievement = Find(type))
        achievement->ChangeProgress(progress);
}

}
