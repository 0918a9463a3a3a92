#pragma once

#include "engine/audio/AudioSource.h"
#include "foundation/GameFlow.h"

#include <string>
#include <vector>

namespace GameFlow {

NAMED_ENUM(SoundType, int, Sounds = 0, Music = 1)

/// What is heard for a key: one of several clips, and how it is played.
struct SoundConfig {
    FIELDS(SoundConfig, void, soundKey, shouldUsePreload, addressableClips, soundType, outputGroup, loop,
           priority, volume, pitch, stereoPan, spatialBlend, dopplerLevel, spread, rolloffMode, minDistance,
           maxDistance)

    std::string soundKey;
    bool shouldUsePreload = false;              ///< Ready before it is wanted.
    std::vector<std::string> addressableClips;  ///< Names of files in content/sounds.
    SoundType soundType = SoundType::Sounds;
    std::string outputGroup;
    bool loop = false;
    int priority = 128;  ///< These are as in AudioSource.
    float volume = 1;
    float pitch = 1;
    float stereoPan = 0;
    float spatialBlend = 0;
    float dopplerLevel = 1;
    int spread = 0;
    AudioRolloff rolloffMode = AudioRolloff::Logarithmic;
    float minDistance = 1;
    float maxDistance = 500;

    /// Becomes that sound, but keeps how it is heard.
    void TakeFile(const SoundConfig& file);

    /// Starts a new round of SelectClip.
    void PrepareIndices();

    /// Draws a clip. All are drawn before one comes again, and none twice in a row.
    const std::string& SelectClip();
    Task<const AudioClip*> LoadAddressable();  ///< Null if there is none to draw.

private:
    std::vector<std::size_t> _availableIndices;
    std::vector<std::size_t> _usedIndices;
};

}
