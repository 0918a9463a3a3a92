/*
 * Lets an object sink to the surface when the ground below it is dug away. FallDown picks the
 * target and resets the clock, and OnStep moves the object until it lands and calls OnAfterFall.
 * _previousHeight keeps the height of the last landing.
 */
#include "battle/terrain/FallingEffect.h"

#include "battle/terrain/TerrainManager.h"

#include <algorithm>
#include <utility>

namespace GameFlow {

COMPONENT(FallingEffect)

// The first fall begins in the next physics step, since the object gets its position only after OnEnable.
void FallingEffect::OnEnable() {
    Listen(TerrainManager::OnTerrainChanged, &FallingEffect::TerrainManager_OnTerrainChanged);
    _isNew = true;
}

void FallingEffect::OnDisable() {
    _isFalling = false;
}

int FallingEffect::GetCurrentRoutIndex() const {
    return TerrainManager::Instance().currentTerrain->GetRoutIndex(GetTransform().GetWorldPosition()) + 1;
}

void FallingEffect::FallDown(bool isOnStart) {
    const TerrainBase* terrain = TerrainManager::Instance().currentTerrain.Get();
    if (!terrain)
        return;
    const int index = GetCurrentRoutIndex();
    // Near both ends of the ground nothing falls. With 100 surface points, the indices from 2 to
    // 98 are accepted.
    if (index <= 1 || index >= terrain->GetSurfaceCount() - 1)
        return;
    const Vec3 end = Vec3::From(terrain->startTerrainPoints[std::size_t(index)], EFFECT_Z_POSITION);
    // Ground that is as high as at the last landing, or higher, starts no fall. The first fall
    // skips this test, as there is no landing to compare with.
    if (!isOnStart && _previousHeight <= end.y)
        return;
    _isFalling = true;
    _start = GetTransform().GetPosition();
    _end = end;
    _seconds = 0;
}

void FallingEffect::OnStep() {
    if (std::exchange(_isNew, false))
        FallDown(true);
    if (!_isFalling)
        return;
    _seconds += Time::Delta();
    const float way = (_end - _start).GetFlat().GetLength();
    // The lower limit of 1 avoids a division by zero if the object is already at its target.
    const float share = std::min(_seconds * fallingSpeed / std::max(way, 1.0f), 1.0f);
    // Squaring the share makes the fall speed up: after half the time, the object has covered a
    // quarter of the way.
    GetTransform().SetPosition(_start + (_end - _start) * (share * share));
    if (share < 1)
        return;
    _isFalling = false;
    _previousHeight = _end.y;
    OnAfterFall();
}

}
