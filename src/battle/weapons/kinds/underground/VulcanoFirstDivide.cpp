#include "battle/weapons/kinds/underground/VulcanoFirstDivide.h"

#include "battle/terrain/FallingEffect.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(VulcanoFirstDivide)

void VulcanoFirstDivide::OnActivate() {
    GetOwner().SetParentInPlace(*GetGround().effectsRoot);
    // The pot sinks when its pieces have dug away the ground below it.
    GetOwner().Add<FallingEffect>();
    IsDisablePhysic = true;
    PlayEffect(WeaponEffectType::AdditionalEffect);
    ShakeCamera(CameraShakeType::MediumShake);
    PlayAudio(WeaponSoundType::OnActivate);
    BurstFireActivity();
}

}
