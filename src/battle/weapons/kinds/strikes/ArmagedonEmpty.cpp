#include "battle/weapons/kinds/strikes/ArmagedonEmpty.h"

#include "battle/Level.h"
#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

COMPONENT(ArmagedonEmpty)

// Each random number has a line of its own: their order is then the same on both devices.
void ArmagedonEmpty::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    Level& level = GetLevel();
    const TerrainBase& ground = GetGround();
    const float y = ground.upBorder - level.RandomFloat(6000, 7000);
    const float x = level.RandomFloat(ground.leftBorder, ground.rightBorder);
    const float ratio = level.RandomFloat(velocityRatioMinBorder, velocityRatioMaxBorder);
    const float tilt = level.RandomFloat(0, velocityAngleRandomRange);
    SetPosition({x, y, GetPosition().z});
    ChangeMoveParametrs(x > level.GetTransform().GetWorldPosition().x ? -90 - tilt : -90 + tilt, 0, ratio);
}

}
