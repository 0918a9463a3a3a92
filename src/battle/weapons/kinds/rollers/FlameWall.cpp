#include "battle/weapons/kinds/rollers/FlameWall.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(FlameWall)

void FlameWall::EndRoll() {
    LeaveDecal();
    PlayEffect(WeaponEffectType::OnExplosion);
    PlayAudio(WeaponSoundType::OnExplosion);
    if (GetEmission())
        DivideExplosionActivity();
    else
        SetNeedDestroy();
}

}
