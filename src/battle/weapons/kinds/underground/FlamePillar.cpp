/*
 * Starts two timers on landing, one for the large flame and one for the spreading of the columns.
 * AfterDivideAction later removes the flame and the grill, whose references are kept until then.
 */
#include "battle/weapons/kinds/underground/FlamePillar.h"

#include "battle/weapons/base/WeaponEffect.h"

namespace GameFlow {

COMPONENT(FlamePillar)

void FlamePillar::PhysicActivity() {
    constexpr float Height = 5000;
    _dron = CreateWeapon(*dronTemplate, -90, GetPosition() + Vec3{0, Height, 0});
    IsDisablePhysic = true;
    Later(
        effectStartDelay,
        [this] {
            _flameEffect = PlayEffect(
                ForLevel(firstLevelExplosionEffect, thirdLevelExplosionEffect, fivesLevelExplosionEffect));
        });
    Later(divideStartDelay, [this] { Run(SpreadOneWay()); });
}

// Ends the large flame, and a little later the grill above it.
void FlamePillar::AfterDivideAction() {
    if (_flameEffect)
        WeaponEffect::MoveEffectAndDestroy(*_flameEffect);
    // The lambda holds its own copy of the reference, so it does not need this projectile.
    if (_dron)
        _dron->Later(0.5f, [dron = _dron] { dron->SetNeedDestroy(); });
}

}
