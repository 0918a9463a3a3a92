#include "battle/weapons/kinds/underground/VulcanoFirstDivide.h"

namespace GameFlow {

COMPONENT(VulcanoFirstDivide)

void VulcanoFirstDivide::OnActivate() {
    IsDisablePhysic = true;
    PlayEffect(WeaponEffectType::AdditionalEffect);
    PlayAudio(WeaponSoundType::OnActivate);
    ShakeCamera(CameraShakeType::MediumShake);
    BurstFireActivity();
}

}
