#include "battle/terrain/FallingEffect.h"

#include "battle/terrain/TerrainManager.h"

namespace GameFlow {

COMPONENT(FallingEffect)

// Whoever has switched it on puts it into its place first.
void FallingEffect::OnEnable() {
    TerrainManager::OnTerrainChanged.Add(this, &FallingEffect::TerrainManager_OnTerrainChanged);
    Run(After(0, [this] { FallDown(true); }));
}

void FallingEffect::OnDisable() {
    TerrainManager::OnTerrainChanged.Remove(this, &FallingEffect::TerrainManager_OnTerrainChanged);
    _fall.Kill();
}

int FallingEffect::GetCurrentRoutIndex() const {
    return TerrainManager::Instance().currentTerrain->GetRoutIndex(GetTransform().GetWorldPosition()) + 1;
}

void FallingEffect::FallDown(bool isOnStart) {
    const TerrainBase* terrain = TerrainManager::Instance().currentTerrain.Get();
    if (!terrain)
        return;
    const int index = GetCurrentRoutIndex();
    if (index <= 1 || index >= terrain->GetSurfaceCount() - 1)
        return;
    const Vec3 end = Vec3::From(terrain->startTerrainPoints[std::size_t(index)], EFFECT_Z_POSITION);
    if (!isOnStart && _previousHeight <= end.y)
        return;
    const float way = (end - GetTransform().GetPosition()).GetFlat().GetLength();
    _fall.Kill();
    _fall = Tween(*this).Position(end, Duration(way / fallingSpeed)).Ease(InQuad).Then([this, end] {
        _previousHeight = end.y;
        OnAfterFall();
    });
}

}
