/*
 * Sets up a conquest match from two saved indices. GetRound picks the difficulty level first and
 * then a round inside it, and FillListTankTypes creates the player's tank followed by one enemy
 * for each entry of that round. AddTank places each one beside the ground, so the terrain must
 * exist before the list is filled. Unloading the game resets the saved round.
 */
#include "battle/LevelConquest.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/kinds/TankType.h"
#include "gameflow/GameManager.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(LevelConquest)

namespace {

constexpr TankType PlayerTankType = TankType::Koalitsia;

/// Returns the entry of a list whose index is saved under a key. If the list has no such entry, returns the
/// first or the last one.
template<typename T>
const T& GetSavedEntry(const std::vector<T>& entries, const char* key) {
    // The index is forced into the list: with three entries, a saved 7 gives entry 2 and a saved
    // -1 gives entry 0. The list must have at least one entry.
    return entries.at(std::size_t(std::clamp(CustomPlayerPrefs::GetInt(key), 0, int(entries.size()) - 1)));
}

}

void LevelConquest::OnEnable() {
    Level::OnEnable();
    Listen(GameManager::OnGameUnload, &LevelConquest::GameManager_OnGameUnload);
}

void LevelConquest::GameManager_OnGameUnload() {
    CustomPlayerPrefs::SetInt(CURRENT_CONQUEST_ROUND_PPKEY, 0);
}

const ConquestRound& LevelConquest::GetRound() const {
    const ConquestDifficultyLevel& difficulty =
        GetSavedEntry(conquestDifficultyLevels, CURRENT_CONQUEST_DIFICULTY_LEVEL_PPKEY);
    // The round index is clamped against the chosen difficulty, so an index saved under a longer
    // difficulty still finds a round.
    return GetSavedEntry(difficulty.conquestRounds, CURRENT_CONQUEST_ROUND_PPKEY);
}

void LevelConquest::FillListTankTypes() {
    AddTank(PlayerTankType, false);
    for (const ConquestTankInfo& enemy : GetRound().conquestTankInfos)
        AddTank(enemy.tankType, true);
}

void LevelConquest::AddTank(TankType type, bool isEnemy) {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const float x = isEnemy ? ground.rightBorder + DISTANCE_SPAWN_TANK_BETTWEN_BORDER
                            : ground.leftBorder - DISTANCE_SPAWN_TANK_BETTWEN_BORDER;
    // The id uses the number of tanks before this one is created, so the player's tank, created
    // into an empty list, becomes driverId10.
    Tank& tank =
        CreateTank(*CharacterManager::Instance().TankByType(type),
                   (isEnemy ? "driverId2" : "driverId1") + std::to_string(tanks.size()), isEnemy, x, isEnemy);
    SetAvailableWeapons(tank, isEnemy, ContentManager::Instance().GetStartWeaponForTank(type));
}

}
