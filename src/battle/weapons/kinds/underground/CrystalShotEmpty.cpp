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
    co_await Animate(showSeconds, [this](float share) { SetHeight(share); });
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
    co_await Animate(hideSeconds, [this](float share) { SetHeight(1 - share); });
    SetNeedDestroy();
}

}
