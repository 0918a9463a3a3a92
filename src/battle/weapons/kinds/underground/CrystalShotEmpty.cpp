#include "battle/weapons/kinds/underground/CrystalShotEmpty.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include <cmath>

namespace GameFlow {

COMPONENT(CrystalShotEmpty)

void CrystalShotEmpty::StartMovingAction() {
    GroundElement::StartMovingAction();
    Run(Show());
}

void CrystalShotEmpty::SetHeight(float share) const {
    crystalShotAnimation->transform.SetScale({1, share, 1});
}

Task<> CrystalShotEmpty::Show() {
    co_await Animate(showSeconds, [this](float share) { SetHeight(share); });
    PlayEffect(WeaponEffectType::AdditionalEffect);
}

void CrystalShotEmpty::Flip() {
    crystalShotAnimation->transform.SetFlip(true, false);
}

void CrystalShotEmpty::CastRaycast() {
    for (const RayCastRootsSettings& ray : rayCastsettings)
        BlastOnRay(*ray.rayCastRootTransform, Vec2{1, 0}.GetRotated(GetWeaponAngle()), ray.rayCastLength);
}

void CrystalShotEmpty::Hide() {
    StopTasks();
    Run(Sink());
    PlayEffect(WeaponEffectType::SecondAdditionalEffect);
    ExplosionActions();
    IncreaseDecreaseTerrain();
    GroundElement::Hide();
}

// Slowly at first.
Task<> CrystalShotEmpty::Sink() {
    co_await Animate(hideSeconds, [this](float share) { SetHeight(1 - std::pow(share, 4.0f)); });
    SetNeedDestroy();
}

}
