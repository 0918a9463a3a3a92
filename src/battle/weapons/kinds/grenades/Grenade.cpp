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
        // Without this line, the grenade would explode where it last bounced and not where it is now.
        SetCollidePosition({});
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
