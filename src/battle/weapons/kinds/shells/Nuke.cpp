#include "battle/weapons/kinds/shells/Nuke.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponSound.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(Nuke)

namespace {

constexpr float ViewSeconds = 2;

}

void Nuke::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    if (GetWeaponLevel() >= 4)
        terrainDestroyRadius = thirdLevelTerrainDestroyRadius;
}

// The announcer always says the name of this weapon. For others, the voice often says just "fire".
void Nuke::PlayAnnouncerAudio() const {
    const auto* sound = GetOwner().Find<WeaponSound>();
    if (sound && !sound->announcerKey.empty() && IsWeaponFromTank && tankOwner && tankOwner->IsPlayerTank())
        SoundManager::Instance().PlayAudioWithKey(sound->announcerKey);
}

// The cloud stands on the floor of the crater, even if the projectile has hit a tank higher up.
void Nuke::CollisionActivity(const CollisionInfo&) {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    SetPosition(GetSurfacePosition(GetPosition().x));
    SetCollidePosition(GetPosition());
    PlayEffect(GetWeaponLevel() < 4 ? firstLevelEffect : thirdLevelEffect);
    CreateRadiationOnTerrain();
    IsDisablePhysic = true;
    Vanish();
    SetNeedDestroy();
}

void Nuke::SetNeedDestroy(bool isDone) {
    Later(
        ViewSeconds, [=, this] { WeaponGeneral::SetNeedDestroy(isDone); });
}

void Nuke::CreateRadiationOnTerrain() const {
    LayOnTerrainAside(radiationOnTerraiCount, distanceBetweenRadiation);
}

}
