#pragma once

#include "foundation/audio/SoundName.h"
#include "foundation/GameFlow.h"

#include <map>
#include <string>

namespace GameFlow {

DECLARE_ENUM(WeaponSoundType)
DECLARE_ENUM(WeaponType)

/// The sounds of a weapon. By default they are named after its type KIND: KIND_shot, KIND_fly and KIND_hit.
/// The template of a weapon names only sounds that differ, and an empty text means silence.
class WeaponSound : public Component {
    FIELDS(WeaponSound, Component, weaponSounds, announcerKey)

public:
    std::map<WeaponSoundType, SoundName> weaponSounds;
    SoundName announcerKey;  ///< The sound of a voice that says the weapon's name.

    /// Returns the name of a sound, or an empty text if there is none.
    std::string SoundKeyForWeaponSoundType(WeaponSoundType type, WeaponType weapon) const;
};

}
