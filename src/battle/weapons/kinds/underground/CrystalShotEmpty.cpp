/*
 * Plays the crystal's two animations and acts when they are completed. Initialize starts the
 * growth, which ends with an additional effect. Hide starts the sinking, and the crystal asks for
 * its removal when that animation is completed. In between, CastRaycast blasts along the rays set
 * in the template.
 */
#include "battle/weapons/kinds/underground/CrystalShotEmpty.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "engine/animation/SkeletonAnimation.h"

namespace GameFlow {

COMPONENT(CrystalShotEmpty)

void CrystalShotEmpty::OnEnable() {
    Listen(crystalShotAnimation->OnNotice, &CrystalShotEmpty::CrystalShotAnimation_OnNotice);
}

void CrystalShotEmpty::Initialize() {
    crystalShotAnimation->GetSkeleton().Play(showAnimationName);
}

void CrystalShotEmpty::Flip() {
    crystalShotAnimation->GetTransform().SetFlip(true, false);
}

void CrystalShotEmpty::CrystalShotAnimation_OnNotice(const Notice& notice) {
    if (notice.kind != Notice::Completed)
        return;
    // The completion of any other animation plays the effect, mirrored like the crystal so that
    // both face the same way.
    if (notice.animation == hideAnimationName)
        SetNeedDestroy();
    else if (SceneObject* effect = PlayEffectOn(GetOwner(), WeaponEffectType::AdditionalEffect))
        effect->transform.SetFlip(crystalShotAnimation->GetTransform().IsFlippedX(), false);
}

void CrystalShotEmpty::CastRaycast() {
    // All rays share the direction of the weapon angle and differ in start and length. At an angle
    // of 0 they point to the right, at 90 upwards.
    for (const RayCastRootsSettings& ray : rayCastsettings)
        BlastOnRay(*ray.rayCastRootTransform, Vec2{1, 0}.GetRotated(GetWeaponAngle()), ray.rayCastLength);
}

// The explosion and the change of the terrain come when the sinking begins, not when it is over.
void CrystalShotEmpty::Hide() {
    crystalShotAnimation->GetSkeleton().Play(hideAnimationName);
    PlayEffect(WeaponEffectType::SecondAdditionalEffect);
    ExplosionActions();
    IncreaseDecreaseTerrain();
    GroundElement::Hide();
}

}
