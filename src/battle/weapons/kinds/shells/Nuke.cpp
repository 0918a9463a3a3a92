#include "battle/weapons/kinds/shells/Nuke.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponSound.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(Nuke)

namespace {

constexpr float ViewSeconds = 2;  // For the cloud.

}

void Nuke::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    if (GetWeaponLevel() >= 4)
        terrainDestroyRadius = thirdLevelTerrainDestroyRadius;
}

// Nobody but the player who has fired it says its name, and nobody says anything else.
void Nuke::PlayAnnouncerAudio() const {
    const auto* sound = GetOwner().Find<WeaponSound>();
    if (sound && !sound->announcerKey.empty() && IsWeaponFromTank && tankOwner && tankOwner->IsPlayerTank())
        SoundManager::Instance().PlayAudioWithKey(sound->announcerKey);
}

// The cloud stands on the floor of the crater, not on the tank that was hit.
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
