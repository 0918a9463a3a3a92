/*
 * Drops a row of stones from left to right around the projectile, then a giant one on the middle.
 * The coroutine EmissionRoutine paces this, and AddStone records the stones that it creates. The
 * giant's OnLastStoneCollision event finally ends the projectile and the recorded stones together.
 */
#include "battle/weapons/kinds/underground/EarthTomb.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/kinds/underground/EarthTombEmpty.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(EarthTomb)

void EarthTomb::AirStrikeActivity() {
    IsDisablePhysic = true;
    Run(EmissionRoutine());
}

Task<> EarthTomb::EmissionRoutine() {
    Vanish();
    // GetBottomPoint and AddStone both measure from _startIndex, so it has to be set first.
    _startIndex = GetRoutIndex();
    const float floor = GetBottomPoint();
    const int count = fallWeaponTemplate ? GetSpawnObjectsCount() : 0;
    for (int i = 0; i < count; ++i) {
        // AddStone returns null near the ends of the ground. That place stays empty, but its delay
        // still passes.
        if (auto* stone =
                AddStone(*fallWeaponTemplate, GetRoutIndex(i, count, indexesBetweenStones), i, floor))
            stone->SetPosition(stone->GetPosition() + Vec3{0, 0, float(i)});
        co_await Wait(GetDelayDivide());
    }
    co_await Wait(lastStoneFallDelay);
    EarthTombEmpty* giant =
        bigStoneTemplate ? AddStone(*bigStoneTemplate, _startIndex, count, floor) : nullptr;
    // Without a giant no event would come, so the handler is called directly to end the
    // projectile.
    if (giant)
        giant->OnLastStoneCollision.Add(this, &EarthTomb::EarthTombEmpty_OnLastStoneCollision);
    else
        EarthTombEmpty_OnLastStoneCollision();
}

EarthTombEmpty* EarthTomb::AddStone(const WeaponGeneral& stone, int index, int number, float floor) {
    auto* added = dynamic_cast<EarthTombEmpty*>(CreateWeapon(stone, index, number));
    if (!added)
        return nullptr;
    using enum EarthTombStoneType;
    added->StoneType = index < _startIndex ? left : index > _startIndex ? right : center;
    added->MinYPoint = floor;
    _stonesOnTerrain.push_back(*added);
    return added;
}

float EarthTomb::CalculateTerrainDestroyRadius(int index, float height) const {
    return GetPositionForTerrainIndex(index).y - height;
}

// All stones sink to a floor a little below the lowest place around the projectile.
float EarthTomb::GetBottomPoint() const {
    // With 5 stones 6 points apart, this is 6 * (2 + 2) = 24 points to each side, 12 more than the
    // outermost stone.
    const int half = indexesBetweenStones * (GetSpawnObjectsCount() / 2 + BORDERS_INCREASE_COEFFICIENT);
    const int last = std::min(_startIndex + half, GetGround().GetSurfaceCount() - 1);
    float lowest = GetPositionForTerrainIndex(_startIndex).y;
    for (int i = std::max(_startIndex - half, 2); i <= last; ++i)
        lowest = std::min(lowest, GetPositionForTerrainIndex(i).y);
    return lowest - START_DESTROY_TERRAIN_OFFSET;
}

void EarthTomb::EarthTombEmpty_OnLastStoneCollision() {
    for (const Ref<EarthTombEmpty>& stone : _stonesOnTerrain)
        if (stone)
            stone->SetNeedDestroy();
    SetNeedDestroy();
}

}
