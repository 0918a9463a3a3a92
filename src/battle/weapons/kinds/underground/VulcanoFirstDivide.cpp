#include "battle/weapons/kinds/underground/VulcanoFirstDivide.h"

#include "battle/terrain/FallingEffect.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(VulcanoFirstDivide)

void VulcanoFirstDivide::OnActivate() {
    GetOwner().SetParentInPlace(*GetGround().effectsRoot);
    GetOwner().Add<FallingEffect>();  // The pot sinks with the ground, into which its own pieces dig.
    IsDisablePhysic = true;
    PlayEffect(WeaponEffectType::AdditionalEffect);
    ShakeCamera(CameraShakeType::MediumShake);
    PlayAudio(WeaponSoundType::OnActivate);
    BurstFireActivity();
}

}
