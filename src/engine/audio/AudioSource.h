#pragma once

#include "engine/core/Component.h"
#include "engine/core/Enum.h"

#include <memory>
#include <optional>
#include <string>

namespace engine {

struct AudioClip;
class AudioVoice;

/// How a sound fades with the distance: quickly at first, or evenly down to nothing.
NAMED_ENUM(AudioRolloff, int, Logarithmic = 0, Linear = 1)

/// Plays one clip at a time. Its values may change while it sounds.
class AudioSource : public Component {
    FIELDS(AudioSource, Component, volume, pitch, pan, loops, isMuted, group, priority, spatialBlend,
           dopplerLevel, spread, rolloff, minDistance, maxDistance)

public:
    float volume = 1;
    float pitch = 1;  ///< 2 is an octave higher and lasts half as long.
    float pan = 0;    ///< From -1, left, to 1, right.
    bool loops = false;
    bool isMuted = false;
    std::string group;   ///< Its volume is set in Audio.
    int priority = 128;  ///< From 0, what matters most, to 256. Where too much sounds, the rest falls silent.

    // 0 sounds the same from everywhere, 1 depends wholly on the place as an AudioListener hears it.
    float spatialBlend = 0;
    float dopplerLevel = 1;  ///< How much higher it sounds while it comes nearer. 1 is as in nature.
    float spread = 0;        ///< Degrees: at 180 it is heard on both sides alike, at 360 on the wrong one.
    AudioRolloff rolloff = AudioRolloff::Logarithmic;
    float minDistance = 1;
    float maxDistance = 500;

    AudioSource();
    ~AudioSource() override;

    /// Begins at the end of this frame, together with all others of this frame.
    void Play(const AudioClip& clip);
    void Stop();
    void Pause();
    void Resume();

    /// The clip of the last Play, or null.
    const AudioClip* GetClip() const { return _clip; }

    /// Between Play and its end, and not paused.
    bool IsPlaying() const { return !_pausedAt && GetTime() > 0; }

    /// Seconds of the clip since Play, by the clock. More than 0 in the frame after Play, however short the
    /// clip is, and 0 again once it is over.
    float GetTime() const;

    void OnAfterFrame() override;
    void OnDisable() override { Stop(); }

private:
    friend class Audio;

    /// Whether there is something that the device could start now.
    bool IsSounding() const { return _voice && !_pausedAt; }
    void Apply();
    float GetDopplerPitch(float distance);

    const AudioClip* _clip = nullptr;
    std::unique_ptr<AudioVoice> _voice;  // None without a device.
    bool _isStarted = false;
    double _start = 0;
    std::optional<double> _pausedAt;
    int _frames = 0;                 // Since Play.
    std::optional<float> _distance;  // From the listener in the last frame.
};

}
