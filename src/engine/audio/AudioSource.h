#pragma once

#include "engine/core/Component.h"
#include "engine/core/Enum.h"

#include <memory>
#include <optional>
#include <string>

namespace engine {

struct AudioClip;
class AudioVoice;

/// How a sound gets quieter with the distance: quickly at first, or evenly down to silence.
NAMED_ENUM(AudioRolloff, int, Logarithmic = 0, Linear = 1)

/// Plays a sound, one clip at a time. Its settings may change while it plays.
class AudioSource : public Component {
    FIELDS(AudioSource, Component, volume, pitch, pan, loops, isMuted, group, priority, spatialBlend,
           dopplerLevel, spread, rolloff, minDistance, maxDistance)

public:
    float volume = 1;
    float pitch = 1;  ///< Factor for the pitch: 2 is an octave higher and lasts half as long.
    float pan = 0;    ///< Direction of the sound from -1, left, to 1, right.
    bool loops = false;
    bool isMuted = false;
    std::string group;  ///< The group whose volume applies, see Audio::SetVolume.
    /// Priority of the sound from 0, the most important, to 256. If too many sounds play, the least important
    /// ones are stopped.
    int priority = 128;

    // How much the position of the source matters, from 0 to 1. With 1, volume and direction depend fully on
    // its position relative to the AudioListener.
    float spatialBlend = 0;
    float dopplerLevel = 1;  ///< How much the pitch rises while the source comes nearer; 1 is as in nature.
    /// Spreads the sound over an angle in degrees. At 0 it comes from its own direction, at 180 from
    /// everywhere, at 360 from the opposite side.
    float spread = 0;
    AudioRolloff rolloff = AudioRolloff::Logarithmic;
    float minDistance = 1;    ///< Distance up to which the sound has its full volume.
    float maxDistance = 500;  ///< Distance from which on the volume no longer falls.

    AudioSource();
    ~AudioSource() override;

    /// Plays a clip from the end of this frame on. All sounds of a frame start at the same moment.
    void Play(const AudioClip& clip);
    void Stop();
    void Pause();
    void Resume();

    /// The latest clip that was played, or null.
    const AudioClip* GetClip() const { return _clip; }

    /// Whether the clip has begun and isn't over or paused. Still false in the frame of Play.
    bool IsPlaying() const { return !_pausedAt && GetTime() > 0; }

    /// Returns how many seconds of the clip have played. Greater than 0 in the frame after Play, even if the
    /// clip is shorter than a frame, and 0 when the clip is over.
    float GetTime() const;

    void OnAfterFrame() override;
    void OnDisable() override { Stop(); }

private:
    friend class Audio;

    /// Whether the source has a voice of the device and isn't paused.
    bool IsSounding() const { return _voice && !_pausedAt; }
    void Apply();
    float GetDopplerPitch(float distance);

    const AudioClip* _clip = nullptr;
    std::unique_ptr<AudioVoice> _voice;  // The sound on the device; null if there is no device or no room.
    bool _isStarted = false;
    double _start = 0;
    std::optional<double> _pausedAt;
    int _frames = 0;                 // Number of frames since Play.
    std::optional<float> _distance;  // Distance from the listener in the previous frame.
};

}
