#include "battle/weapons/kinds/underground/GeyserStrike.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

namespace GameFlow {

COMPONENT(GeyserStrike)

void GeyserStrike::WeaponLevelActivity() {
    Mark::WeaponLevelActivity();
    indexMultiplier = ForLevel(indexMultiplier, indexMultiplierSecondLevel, indexMultiplierFourthLevel);
}

void GeyserStrike::AirStrikeActivity() {
    if (!ComeToRest())
        return;
    Later(
        markActionDelay,
        [this] {
            const int count = fallWeaponTemplate ? GetSpawnObjectsCount() : 0;
            for (int i = 0; i < count; ++i)
                CreateWeapon(*fallWeaponTemplate, GetRoutIndex(i, count, indexMultiplier), i + 1);
        });
    Later(markDestroyDelay, [this] { SetNeedDestroy(); });
}

int GeyserStrike::GetSpawnObjectsCount() const {
    const auto* settings = GetWeaponLevelUpgradeSettings();
    if (!settings || settings->GetSpawnObjects(GetWeaponLevel()).empty())
        return fallItemCount;
    return settings->GetSpawnObjects(GetWeaponLevel()).front().spawnWeaponCount;
}

float GeyserStrike::GetDelayDivide() const {
    const Emission* emission = GetEmission();
    return emission ? emission->delayDivide : 0;
}

int GeyserStrike::GetRoutIndex(int i, int count, int distance) const {
    return GetRoutIndex() + (IsMirrored() ? -distance : distance) * (i - count / 2);
}

WeaponGeneral* GeyserStrike::CreateWeapon(const WeaponGeneral& weapon, int index, int number) {
    if (index < 1 || index >= GetGround().GetSurfaceCount() - 1)
        return nullptr;
    WeaponGeneral& child = Emit(weapon, GetPositionForTerrainIndex(index) + Vec3{0, spawnOffsetY, 0}, number);
    child.SetStartMoveParametrs(velocityAngleForEmitedObject, 0, 0, velocityRatioForEmitedObject);
    return &child;
}

}
