#include "battle/weapons/kinds/rays/DiscoBallDivide.h"

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/kinds/rays/DiscoBallEmpty.h"

namespace GameFlow {

COMPONENT(DiscoBallDivide)

void DiscoBallDivide::OnEnable() {
    DiscoBallEmpty::OnDeathOccurred.Add(this, &DiscoBallDivide::DiscoBallEmpty_OnDeathOccurred);
}

void DiscoBallDivide::OnDisable() {
    DiscoBallEmpty::OnDeathOccurred.Remove(this, &DiscoBallDivide::DiscoBallEmpty_OnDeathOccurred);
}

void DiscoBallDivide::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    PlayEffectOn(propellerRoot ? *propellerRoot : GetOwner(), WeaponEffectType::AdditionalEffect);
    // Whoever stood in the middle of the light would never get out of it.
    const float way = GetSurfacePosition(GetPosition().x).y + hoverHeight - GetPosition().y;
    if (way > 0)
        Run(MoveBy({0, way, 0}, climbSeconds));
}

void DiscoBallDivide::DivideExplosionActivity() {
    WeaponGeneral::DivideExplosionActivity();
    PlayAudio(WeaponSoundType::OnDivide);
}

void DiscoBallDivide::DiscoBallEmpty_OnDeathOccurred() {
    if (++_disabledChildsCount != int(GetEmittedObjects().size()))
        return;
    StopAudio(WeaponSoundType::OnDivide);
    IsDisablePhysic = false;
    ChangeMoveParametrs(90, 0, 0, riseSpeed);
    Later(beforeDeathDelay, [this] { SetNeedDestroy(); });
}

}
