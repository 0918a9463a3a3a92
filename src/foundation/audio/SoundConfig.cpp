/*
 * Holds the clips of one sound and draws them at random without repeats, by moving indices from
 * _availableIndices to _usedIndices.
 */
#include "foundation/audio/SoundConfig.h"

#include "engine/audio/Audio.h"
#include "engine/core/Random.h"

#include <numeric>

namespace GameFlow {

// The key, volume, pitch and other settings stay as they are.
void SoundConfig::TakeFile(const SoundConfig& file) {
    addressableClips = file.addressableClips;
    soundType = file.soundType;
    outputGroup = file.outputGroup;
    loop = file.loop;
}

void SoundConfig::PrepareIndices() {
    _usedIndices.clear();
    // With fewer than two clips there is nothing to draw, so the list stays empty.
    _availableIndices.resize(addressableClips.size() > 1 ? addressableClips.size() : 0);
    std::iota(_availableIndices.begin(), _availableIndices.end(), 0);
}

const std::string& SoundConfig::SelectClip() {
    // Needs at least one clip, which LoadAddressable checks.
    if (addressableClips.size() == 1)
        return addressableClips.front();
    if (_availableIndices.empty())
        PrepareIndices();
    const auto drawn = _availableIndices.begin() + Random::Range(0, int(_availableIndices.size()));
    const std::size_t index = *drawn;
    _availableIndices.erase(drawn);
    // The used indices return before the last one drawn is added. After drawing 2, 0, 1 of three
    // clips, 2 and 0 are available and 1 is used, so 1 can't come next.
    if (_availableIndices.empty())
        _availableIndices.swap(_usedIndices);
    _usedIndices.push_back(index);
    return addressableClips.at(index);
}

Task<const AudioClip*> SoundConfig::LoadAddressable() {
    if (addressableClips.empty())
        co_return nullptr;
    co_return co_await Audio::Get().Load(SelectClip());
}

}
