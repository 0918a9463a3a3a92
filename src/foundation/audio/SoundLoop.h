#pragma once

#include "foundation/GameFlow.h"

#include <optional>
#include <string>
#include <utility>

namespace GameFlow {

class AudioSourceWrapper;

/// Plays a looping sound until this object is destroyed or gets another one. Other sounds play to their end.
///
///     _driving = SoundLoop("TankMove_VARG_DRIVE");
///     _driving = {};
class SoundLoop {
public:
    SoundLoop() = default;
    explicit SoundLoop(const std::string& key, std::optional<Vec3> position = {});
    /// Takes over a sound player that has just started a sound.
    explicit SoundLoop(AudioSourceWrapper* player);
    SoundLoop(SoundLoop&& other) noexcept { *this = std::move(other); }
    SoundLoop& operator=(SoundLoop&& other) noexcept {
        std::swap(_player, other._player);
        std::swap(_play, other._play);
        return *this;
    }
    ~SoundLoop();

    /// Stops the sound at once, even one that doesn't loop.
    void Stop();

private:
    Ref<AudioSourceWrapper> _player;
    int _play = 0;
};

}
