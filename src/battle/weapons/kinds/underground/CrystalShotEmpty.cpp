#include "battle/weapons/kinds/underground/CrystalShotEmpty.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(CrystalShotEmpty)

void CrystalShotEmpty::StartMovingAction() {
    GroundElement::StartMovingAction();
    IsDisablePhysic = true;
    GetTransform().SetWorldRotation(GetCollideNormalAngle(CollideObjectType::Terrain) - 90);
    Run(Show());
}

Task<> CrystalShotEmpty::Show() {
    for (float time = 0; time < showSeconds; time += float(Time::Step)) {
        SetHeight(time / showSeconds);
        co_await Wait(0);
    }
    SetHeight(1);
    PlayEffect(WeaponEffectType::AdditionalEffect);
}

void CrystalShotEmpty::Flip() {
    GetTransform().SetFlip(true, false);
}

void CrystalShotEmpty::Hide() {
    GroundElement::Hide();
    IncreaseDecreaseTerrain();
    ExplosionActions();
    Run(Sink());
}

Task<> CrystalShotEmpty::Sink() {
    for (float time = 0; time < hideSeconds; time += float(Time::Step)) {
        SetHeight(1 - time / hideSeconds);
        co_await Wait(0);
    }
    SetNeedDestroy();
}

}
