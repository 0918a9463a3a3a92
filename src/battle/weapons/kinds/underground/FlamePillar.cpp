#include "battle/weapons/kinds/underground/FlamePillar.h"

#include "battle/weapons/base/WeaponEffect.h"

namespace GameFlow {

COMPONENT(FlamePillar)

void FlamePillar::PhysicActivity() {
    PlaceDron();
    IsDisablePhysic = true;
    Later(
        effectStartDelay,
        [this] {
            _flameEffect = PlayEffect(
                ForLevel(firstLevelExplosionEffect, thirdLevelExplosionEffect, fivesLevelExplosionEffect));
        });
    Later(divideStartDelay, [this] { Run(SpreadOneWay()); });
}

void FlamePillar::PlaceDron() {
    constexpr float Height = 5000;
    if (!dronTemplate)
        return;
    WeaponGeneral& dron = Emit(*dronTemplate, GetPosition() + Vec3{0, Height, 0}, 0);
    dron.SetStartMoveParametrs(-90, 0, 0, 0);
    _dron = dron;
}

// It stays a little longer than its fire.
void FlamePillar::AfterDivideAction() {
    if (_flameEffect)
        WeaponEffect::MoveEffectAndDestroy(*_flameEffect);
    if (_dron)
        _dron->Later(0.5f, [dron = _dron] { dron->SetNeedDestroy(); });
}

}
