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

/// Plays a sound, one clip at a time. Its settings, except loops, may change while it plays.
class AudioSource : public Component {
    FIELDS(AudioSource, Component, volume, pitch, pan, loops, isMuted, group, priority, spatialBlend,
           dopplerLevel, spread, rolloff, minDistance, maxDistance)

public:
    float volume = 1;
    float pitch = 1;     ///< 2 is an octave higher and lasts half as long.
    float pan = 0;       ///< From -1, left, to 1, right.
    bool loops = false;  ///< Not taken over from the clip.
    bool isMuted = false;
    std::string group;  ///< The group whose volume applies, see Audio::SetVolume.
    /// From 0, the most important, to 256. If too many sounds play, the least important ones are stopped.
    int priority = 128;

    // From 0 to 1: how much volume and direction depend on the position relative to the AudioListener.
    float spatialBlend = 0;
    float dopplerLevel = 1;  ///< How much the pitch rises while the source comes nearer; 1 is as in nature.
    /// Degrees: at 0, the sound comes from its direction, at 180 from everywhere, at 360 from the other side.
    float spread = 0;
    AudioRolloff rolloff = AudioRolloff::Logarithmic;
    float minDistance = 1;    ///< Up to this distance from the listener, the sound has its full volume.
    float maxDistance = 500;  ///< From this distance on, the volume no longer falls.

    AudioSource();
    ~AudioSource() override;

    /// Plays a clip from the end of this frame on. All sounds of a frame start at the same moment.
    void Play(const AudioClip& clip);
    void Stop();
    void Pause();
    void Resume();

    /// The latest clip, or null.
    const AudioClip* GetClip() const { return _clip; }

    /// Whether the clip has begun and isn't over or paused. Still false in the frame of Play.
    bool IsPlaying() const { return !_pausedAt && GetTime() > 0; }

    /// Seconds of the clip that have played. Greater than 0 in the frame after Play, even if the clip is
    /// shorter than a frame, and 0 when the clip is over.
    float GetTime() const;

    void OnAfterFrame() override;
    void OnDisable() override { Stop(); }

private:
    friend class Audio;

    void StartVoice(float time);
    void EndVoice();
    void Apply();
    float GetDopplerPitch(float distance);

    const AudioClip* _clip = nullptr;
    std::unique_ptr<AudioVoice> _voice;  // Null during a pause, or if there is no device or no room.
    bool _isStarted = false;
    double _start = 0;
    std::optional<double> _pausedAt;
    int _frames = 0;                 // Since Play.
    std::optional<float> _distance;  // Distance from the listener in the previous frame.
};

}
