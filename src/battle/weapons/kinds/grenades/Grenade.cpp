#include "battle/weapons/kinds/grenades/Grenade.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(Grenade)

void Grenade::StartMovingAction() {
    Bounce::StartMovingAction();
    if (wickTransform)
        WickEffect = PlayEffectOn(*wickTransform, WeaponEffectType::AdditionalEffect);
}

void Grenade::UpdateWeapon(float deltaTime) {
    if (isEnabledExplosionAfterTime && (delayBeforeDestroy -= deltaTime) <= 0) {
        SetCollidePosition({});  // The grenade has to explode where it is now, not where it last bounced.
        End();
    }
    Bounce::UpdateWeapon(deltaTime);
}

void Grenade::BounceActivity() {
    if (CanBounce())
        Reflect();
    else
        End();
}

void Grenade::End() {
    ExplosionActions();
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

void Grenade::BeforeDestroyActions() {
    PlayEffect(WeaponEffectType::OnActivate);
}

}
