#pragma once

#include "engine/audio/AudioSource.h"
#include "foundation/GameFlow.h"

#include <string>
#include <vector>

namespace GameFlow {

NAMED_ENUM(SoundType, int, Sounds = 0, Music = 1)

/// The sound for a key: its clips, one of which is chosen at random each time, and how they are played.
struct SoundConfig {
    FIELDS(SoundConfig, void, soundKey, shouldUsePreload, addressableClips, soundType, outputGroup, loop,
           priority, volume, pitch, stereoPan, spatialBlend, dopplerLevel, spread, rolloffMode, minDistance,
           maxDistance)

    std::string soundKey;
    bool shouldUsePreload = false;              ///< If true, the clips are loaded at the start of the game.
    std::vector<std::string> addressableClips;  ///< Names of the clips: files in content/sounds.
    SoundType soundType = SoundType::Sounds;
    std::string outputGroup;
    bool loop = false;
    int priority = 128;  ///< The priority and the fields after it have the same meaning as in AudioSource.
    float volume = 1;
    float pitch = 1;
    float stereoPan = 0;
    float spatialBlend = 0;
    float dopplerLevel = 1;
    int spread = 0;
    AudioRolloff rolloffMode = AudioRolloff::Logarithmic;
    float minDistance = 1;
    float maxDistance = 500;

    /// Copies the clips, type, group and loop of another sound.
    void TakeFile(const SoundConfig& file);

    /// Makes SelectClip forget the clips that it has returned. Called at each start of a sound, so a clip may
    /// play twice in a row.
    void PrepareIndices();

    /// A random clip. Between two calls of PrepareIndices, never the same one twice in a row.
    const std::string& SelectClip();
    Task<const AudioClip*> LoadAddressable();  ///< Loads a random clip. Null if there is none.

private:
    std::vector<std::size_t> _availableIndices;
    std::vector<std::size_t> _usedIndices;
};

}
