#include "battle/weapons/kinds/strikes/ArmagedonEmpty.h"

#include "battle/Level.h"
#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

COMPONENT(ArmagedonEmpty)

// Both devices draw the same random numbers, but might calculate the arguments of a call in different orders.
// So each number has a line of its own.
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
