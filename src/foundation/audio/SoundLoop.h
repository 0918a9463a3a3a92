#pragma once

#include "foundation/GameFlow.h"

#include <optional>
#include <string>
#include <utility>

namespace GameFlow {

class AudioSourceWrapper;

/// A sound that goes on until this is gone, or plays something else. One that is no loop rings out instead.
///
///     _driving = SoundLoop("TankMove_VARG_DRIVE");
///     _driving = {};
class SoundLoop {
public:
    SoundLoop() = default;
    explicit SoundLoop(const std::string& key, std::optional<Vec3> position = {});
    explicit SoundLoop(AudioSourceWrapper* player);  ///< What it has just begun to play.
    SoundLoop(SoundLoop&& other) noexcept { *this = std::move(other); }
    SoundLoop& operator=(SoundLoop&& other) noexcept {
        std::swap(_player, other._player);
        std::swap(_play, other._play);
        return *this;
    }
    ~SoundLoop();

    /// Ends it at once, even if it is no loop.
    void Stop();

private:
    Ref<AudioSourceWrapper> _player;
    int _play = 0;
};

}
