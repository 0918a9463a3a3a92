#pragma once

#include "engine/core/KnownName.h"

namespace GameFlow {

/// The key of a sound in a template. The tool `check` reports keys that have no sound.
struct SoundName : engine::KnownName<SoundName> {
    using KnownName::KnownName;
    static constexpr std::string_view Kind = "sound";
};

}
