/*
 * Picks the sound for a moment: an entry in the map wins, even an empty one, and otherwise a name
 * is built from the weapon type and an ending.
 */
#include "battle/weapons/base/WeaponSound.h"

#include "battle/weapons/base/WeaponSoundType.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(WeaponSound)

namespace {

const char* GetEnding(WeaponSoundType type) {
    switch (type) {
        case WeaponSoundType::OnShoot:
            return "_shot";
        case WeaponSoundType::OnFly:
            return "_fly";
        case WeaponSoundType::OnExplosion:
            return "_hit";
        default:
            return nullptr;
    }
}

}

std::string WeaponSound::SoundKeyForWeaponSoundType(WeaponSoundType type, WeaponType weapon) const {
    if (const auto found = weaponSounds.find(type); found != weaponSounds.end())
        return found->second;
    const char* ending = GetEnding(type);
    const std::string key = ending ? std::string(NameOf(weapon)) + ending : "";
    // A built name must be known to the SoundManager, or the result is empty. Names from the map
    // are returned without this test.
    return !key.empty() && SoundManager::Instance().ContainsSound(key) ? key : "";
}

}
