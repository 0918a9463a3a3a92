#include "battle/weapons/kinds/splitters/Rain.h"

namespace GameFlow {

COMPONENT(Rain)

void Rain::DivideExplosionActivity() {
    const bool isToLeft = IsFlyingLeft();
    SetWeaponFlyType(WeaponFlyType::Direct);
    ChangeMoveParametrs(isToLeft ? 180 : 360, 0, velocityRatioOnActivation);
    WeaponGeneral::DivideExplosionActivity();
    ShowWholeGround();
}

}
