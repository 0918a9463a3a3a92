/*
 * Narrows a bot's weapons down to those that suit where it stands. GetAvailable copies the tank's
 * list and erases entries, depending on whether a straight shot is possible: the bot must own a
 * direct weapon, and a ray towards an enemy must meet a tank before terrain. Nothing is stored
 * between calls, so each answer reflects the present positions.
 */
#include "battle/bots/AIWeapons.h"

#include "battle/Level.h"
#include "battle/LevelObject.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponFlyType.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Physics.h"
#include "progress/CharacterManager.h"

#include <algorithm>

namespace GameFlow {

namespace {

// The line of fire is a ray from a point above the bot's tank towards an enemy.
constexpr float RaycastOffsetY = 300;   // Height of that point above the tank.
constexpr float FireLineShare = 0.25f;  // Length of the ray, as a share of the ground's width.

// A type for which no weapon is found counts as not direct, so GetAvailable treats it like one
// that flies in an arc.
bool IsDirect(const WeaponBarInfo& entry) {
    const WeaponGeneral* weapon = CharacterManager::Instance().WeaponByType(entry.type);
    return weapon && weapon->GetWeaponFlyType() == WeaponFlyType::Direct;
}

}

std::vector<WeaponBarInfo> AIWeapons::GetAvailable(bool isMustMiss) const {
    std::vector<WeaponBarInfo> weapons = _tank.availableWeapons;
    const bool mustBeDirect = HasDirectWeapon() && IsEnemyTankOnFireLine();
    const std::vector<WeaponType>& tooGood = _level.disabledForAIWeapons;
    std::erase_if(weapons, [&](const WeaponBarInfo& weapon) {
        if (isMustMiss && std::ranges::count(tooGood, weapon.type))
            return true;
        // Without a possible straight shot the direct weapons go, so a bot that owns no others
        // gets an empty list.
        return mustBeDirect ? !isMustMiss && !IsDirect(weapon) : IsDirect(weapon);
    });
    return weapons;
}

bool AIWeapons::HasDirectWeapon() const {
    return std::ranges::any_of(_tank.availableWeapons, IsDirect);
}

bool AIWeapons::IsEnemyTankOnFireLine() const {
    const Team& enemies = _tank.IsRightTank ? _level.firstTeamTanks : _level.secondTeamTanks;
    return std::ranges::any_of(enemies,
                               [this](const Ref<Tank>& enemy) { return enemy && IsOnFireLine(*enemy); });
}

bool AIWeapons::IsOnFireLine(const Tank& enemy) const {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const Vec2 from = _tank.GetTransform().GetWorldPosition().GetFlat() + Vec2{1, RaycastOffsetY};
    const Vec2 way = enemy.GetCenterPoint().GetFlat() - from;
    const float length = (ground.rightBorder - ground.leftBorder) * FireLineShare;
    // The first tank or terrain among the hits decides, and other objects are passed over. On
    // ground from -2000 to 2000 the ray is 1000 long.
    for (const RayHit& hit : engine::Physics::Get().CastRayThrough(from, way, length)) {
        const CollideObjectType type = LevelObject::KindOf(*hit.collider);
        if (type == CollideObjectType::Tank)
            return true;
        if (type == CollideObjectType::Terrain)
            return false;
    }
    return false;
}

}
