#include "battle/weapons/kinds/underground/VulcanoFirstDivide.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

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
