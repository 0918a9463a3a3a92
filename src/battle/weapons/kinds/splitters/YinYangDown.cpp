#include "battle/weapons/kinds/splitters/YinYangDown.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/MovementsPhysics.h"

namespace GameFlow {

COMPONENT(YinYangDown)

void YinYangDown::StartMovingAction() {
    GetMovementsPhysics()->ScaleSignMultiple = -1;
    WeaponGeneral::StartMovingAction();
}

void YinYangDown::EndCollision(const CollisionInfo& collision) {
    if (!collision.tank || collision.tank != tankOwner)
        Burst();
}

}
