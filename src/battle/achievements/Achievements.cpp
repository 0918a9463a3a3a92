/*
 * Turns events of the game into progress of achievements. InitializeAchievements fills the map,
 * Subscribe connects the events, and their handlers reach an achievement through Find, so without
 * a table no progress is counted. The handlers hold a pointer to this object, so Unsubscribe has
 * to run before it is destroyed.
 */
#include "battle/achievements/Achievements.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "foundation/CSVReader.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"

namespace GameFlow {

namespace {

/// Names of achievements in log messages.
const std::map<AchivementType, std::string> LogNames = {{AchivementType::Weaponsmith, "Weaponsmith"},
                                                        {AchivementType::ChestMaster, "Chest master"},
                                                        {AchivementType::DamageDealer, "Damage dealer"},
                                                        {AchivementType::DeadEye, "Deadeye"}};

}

void Achievements::InitializeAchievements(std::string_view table) {
    // The grid is indexed by column first, and its first column decides the number of rows.
    const CSVReader::Grid grid = CSVReader::SplitCsvGrid(table);
    const auto read = [&](std::size_t column, std::size_t row) {
        return column < grid.size() ? grid[column][row].value_or("") : "";
    };
    for (std::size_t row = 0; row < grid.front().size(); ++row) {
        const int type = StringExtension::ParseInt(read(0, row), 0);
        const int steps = StringExtension::ParseInt(read(2, row), 0);
        // If a type appears twice, try_emplace keeps the first row. Requiring at least one step
        // also keeps GetProgressInPercent from dividing by 0.
        if (type > 0 && steps > 0)
            _achievements.try_emplace(AchivementType(type), AchivementType(type), read(3, row), steps);
    }
}

void Achievements::Subscribe() {
    Level::OnLevelStateChanged.Add(this, &Achievements::Level_OnLevelStateChanged);
    ProgressManager::OnMatchWin.Add(this, &Achievements::ProgressManager_OnMatchWin);
    Tank::OnEnemyDamaged.Add(
        this,
        [this](float, bool isInFirstRound) {
            if (isInFirstRound)
                AddProgress(AchivementType::DeadEye, 1);
        });
    ProposalManager::OnChestOpened.Add(
        this, [this] { AddProgress(AchivementType::ChestMaster, 1); });
    // The level is set and not added, so the best weapon counts: after level 5, an upgrade of
    // another weapon to level 3 changes nothing.
    ProgressManager::OnWeaponUpgraded.Add(
        this, [this](int level) { ChangeProgress(AchivementType::Weaponsmith, float(level)); });
}

void Achievements::Unsubscribe() {
    Level::OnLevelStateChanged.RemoveAll(this);
    ProgressManager::OnMatchWin.RemoveAll(this);
    Tank::OnEnemyDamaged.RemoveAll(this);
    ProposalManager::OnChestOpened.RemoveAll(this);
    ProgressManager::OnWeaponUpgraded.RemoveAll(this);
}

void Achievements::Level_OnLevelStateChanged(LevelState state, LevelState) {
    const Level* match = LevelManager::Instance().GetLevel();
    Tank* tank = match ? match->GetPlayerTank() : nullptr;
    // Taking the damage also sets the tank's DamageCount to 0, so a second Finish can't add the
    // same damage again.
    if (state == LevelState::Finish && tank)
        AddProgress(AchivementType::DamageDealer, std::exchange(tank->DamageCount, 0.0f));
}

void Achievements::ProgressManager_OnMatchWin(int wins, LevelType levelType) {
    ChangeProgress(AchivementType::BattleMaster, float(wins));
    if (levelType == LevelType::LevelTournament)
        AddProgress(AchivementType::DeadEye, 1);
}

// Returns nullptr for a type that isn't in the table. This is logged only for types in LogNames;
// BattleMaster, for example, is passed over silently.
AchievementBase* Achievements::Find(AchivementType type) {
    const auto found = _achievements.find(type);
    if (found != _achievements.end())
        return &found->second;
    if (const auto name = LogNames.find(type); name != LogNames.end())
        CustomDebug::Log("Can't find achievement '" + name->second + "'!^^^^");
    return nullptr;
}

// Can't lower the progress: with 5 steps done, adding -2 gives 3, which ChangeProgress ignores.
void Achievements::AddProgress(AchivementType type, float steps) {
    if (AchievementBase* achievement = Find(type))
        achievement->ChangeProgress(achievement->GetProgress() + steps);
}

void Achievements::ChangeProgress(AchivementType type, float progress) {
    if (AchievementBase* achievement = Find(type))
        achievement->ChangeProgress(progress);
}

}
