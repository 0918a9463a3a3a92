/*
 * Creates a row of projectiles along the ground after markActionDelay. GetRoutIndex turns a place
 * in the row into a surface point, and CreateWeapon puts the projectile above it. Subclasses reuse
 * these helpers with their own timing and spacing.
 */
#include "battle/weapons/kinds/underground/GeyserStrike.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GeyserStrike)

void GeyserStrike::WeaponLevelActivity() {
    Mark::WeaponLevelActivity();
    // The result replaces the level 1 value, so AirStrikeActivity reads just one field. At level 3
    // the default spacing goes from 20 points to 8.
    indexMultiplier = ForLevel(indexMultiplier, indexMultiplierSecondLevel, indexMultiplierFourthLevel);
}

void GeyserStrike::AirStrikeActivity() {
    PlayMarkWeaponSound();
    Later(markActionDelay, [this] {
        for (int i = 0; fallWeaponTemplate && i < fallItemCount; ++i)
            CreateWeapon(*fallWeaponTemplate, GetRoutIndex(i, fallItemCount, indexMultiplier), i + 1);
    });
    IsDisablePhysic = true;
    RestUntilEnd();
}

int GeyserStrike::GetSpawnObjectsCount() const {
    const auto* settings = GetWeaponLevelUpgradeSettings();
    // Only the first spawn entry of a level counts; without one, fallItemCount is used.
    if (!settings || settings->GetSpawnObjects(GetWeaponLevel()).empty())
        return fallItemCount;
    return settings->GetSpawnObjects(GetWeaponLevel()).front().spawnWeaponCount;
}

float GeyserStrike::GetDelayDivide() const {
    const Emission* emission = GetEmission();
    return emission ? emission->delayDivide : 0;
}

int GeyserStrike::GetRoutIndex(int i, int count, int distance) const {
    // The division drops the remainder. With a distance of 20, five projectiles get offsets from
    // -40 to 40, but four get -40, -20, 0 and 20, so an even row reaches further left.
    return GetRoutIndex() + distance * (i - count / 2);
}

int GeyserStrike::GetBorderIndex(int distance) const {
    constexpr int Margin = 5;
    return std::clamp(GetRoutIndex() + distance, Margin, GetGround().GetSurfaceCount() - Margin);
}

WeaponGeneral* GeyserStrike::CreateWeapon(const WeaponGeneral& weapon, int index, int number) {
    // On a ground of 200 surface points, indexes 1 to 198 are accepted.
    if (index < 1 || index >= GetGround().GetSurfaceCount() - 1)
        return nullptr;
    // Without this offset, rounding could choose the surface point before the wanted one.
    constexpr float Beside = 5;
    // On the wall of a crater, the surface is much higher or lower here than at the surface point.
    const Vec3 surface = GetSurfacePosition(GetPositionForTerrainIndex(index).x + Beside);
    WeaponGeneral& child = Emit(weapon, surface + Vec3{0, spawnOffsetY, 0}, number + 1);
    child.ChangeMoveParametrs(velocityAngleForEmitedObject, 0, velocityRatioForEmitedObject);
    return &child;
}

}
