#pragma once

#include "foundation/GameFlow.h"

#include <map>
#include <string>

namespace GameFlow {

DECLARE_ENUM(WeaponSoundType)
DECLARE_ENUM(WeaponType)

/// What is heard of a weapon. By itself that is KIND_shot, KIND_fly and KIND_hit; a template names only what
/// differs, and an empty text is silence.
class WeaponSound : public Component {
    FIELDS(WeaponSound, Component, weaponSounds, announcerKey)

public:
    std::map<WeaponSoundType, std::string> weaponSounds;
    std::string announcerKey;  ///< Somebody says the name of the weapon.

    /// Empty if nothing is heard then.
    std::string SoundKeyForWeaponSoundType(WeaponSoundType type, WeaponType weapon) const;
};

}
