#include "battle/weapons/kinds/rollers/BuzzSaw.h"

#include "battle/tanks/Tank.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BuzzSaw)

void BuzzSaw::OnCollision(Tank& tank) {
    if (std::ranges::count(_damagetTanks, Ref<Tank>(tank)))
        return;
    _damagetTanks.push_back(tank);
    PlayEffect(WeaponEffectType::OnHit, tank.GetCenterPoint());
    PlayAudio(WeaponSoundType::OnCollissionForTank);
    ShakeCamera();
    Hit(tank);
}

}
