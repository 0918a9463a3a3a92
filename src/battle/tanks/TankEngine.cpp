#include "battle/tanks/TankEngine.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TankEngine)

void TankEngine::OnCreate() {
    _maxGasTankVolume = gasTankVolume;
}

void TankEngine::UpdateMovingState(MovingState state) {
    if (state == _state || (gasTankVolume <= 0 && state != MovingState::None))
        return;
    _state = state;
    OnMovingStateChanged(*GetOwner().Find<Tank>(), state);
}

void TankEngine::OnStep() {
    if (_state != MovingState::MoveLeft && _state != MovingState::MoveRight)
        return;
    const float way = speed * Time::Delta() * (_state == MovingState::MoveLeft ? -1 : 1);
    GetTransform().SetPosition(GetTransform().GetPosition() + Vec3{way});
    UpdatePosition(false, false);
    SetGasTankVolume(gasTankVolume - _maxGasTankVolume * Time::Delta() / maxTankMovingTime);
    if (gasTankVolume <= 0)
        UpdateMovingState(MovingState::None);
}

void TankEngine::SetGasTankVolume(float volume) {
    gasTankVolume = std::clamp(volume, 0.0f, _maxGasTankVolume);
}

void TankEngine::IncreaseGasTankVolumeForPercent(float value, bool immediate) {
    SetGasTankVolume(immediate ? _maxGasTankVolume : gasTankVolume + value);
}

int TankEngine::GetCurrentRoutIndex() const {
    return TerrainManager::Instance().currentTerrain->GetRoutIndex(GetTransform().GetPosition().x) + 1;
}

void TankEngine::UpdatePosition(bool, bool) {
    const TerrainManager& manager = TerrainManager::Instance();
    const TerrainBase& ground = *manager.currentTerrain;
    Vec3 position = GetTransform().GetPosition();
    position.x = std::clamp(position.x, ground.leftBorder, ground.rightBorder);
    position.y = manager.GetTerrainPositionForCurrentXPosition(position.x).y + tankPositionOffsetForYAxis;
    GetTransform().SetPosition(position);
}

}
