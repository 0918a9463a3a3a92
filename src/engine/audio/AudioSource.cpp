/*
 * Plays a clip through an AudioVoice, but keeps time by the clock rather than by asking OpenAL.
 * Position and end of the clip are therefore known even when no voice could be made. Play and
 * Resume create a voice, Stop and Pause give it away, and OnAfterFrame updates its loudness or
 * ends the sound.
 */
#include "engine/audio/AudioSource.h"

#include "engine/audio/Audio.h"
#include "engine/audio/AudioListener.h"
#include "engine/audio/AudioVoice.h"
#include "engine/core/Angle.h"
#include "engine/core/Mix.h"
#include "engine/core/SceneObject.h"
#include "engine/core/Time.h"
#include "engine/physics/Physics.h"

#include <algorithm>
#include <cmath>

namespace engine {

COMPONENT(AudioSource)

AudioSource::AudioSource() = default;
// Defined here because the unique_ptr needs the complete AudioVoice to delete it.
AudioSource::~AudioSource() = default;

void AudioSource::Play(const AudioClip& clip) {
    Stop();
    _clip = &clip;
    _isStarted = true;
    _start = Time::RealNow();
    _frames = 0;
    _distance.reset();
    StartVoice(0);
}

void AudioSource::Stop() {
    EndVoice();
    _isStarted = false;
    _pausedAt.reset();
}

void AudioSource::Pause() {
    if (!_isStarted || _pausedAt)
        return;
    _pausedAt = Time::RealNow();
    EndVoice();
}

void AudioSource::Resume() {
    if (!_pausedAt)
        return;
    // Must be read while _pausedAt is set, since that freezes the time. Moving _start by the
    // length of the pause then keeps it: started at 10, paused at 12 and resumed at 20, _start
    // becomes 18.
    const float time = GetTime();
    _start += Time::RealNow() - *_pausedAt;
    _pausedAt.reset();
    StartVoice(time);
}

void AudioSource::StartVoice(float time) {
    if (!_clip->buffer || !Audio::Get().MakeRoomFor(*this))
        return;
    _voice = std::make_unique<AudioVoice>(_clip->buffer, loops, time);
    // The voice gets its loudness before it starts, so that it isn't heard at OpenAL's defaults.
    Apply();
    Audio::Get().StartSoon(*this);
}

void AudioSource::EndVoice() {
    if (_voice)
        Audio::Get().FadeOut(std::move(_voice));
}

float AudioSource::GetTime() const {
    if (!_isStarted)
        return 0;
    const float time = float(_pausedAt.value_or(Time::RealNow()) - _start) * pitch;
    if (loops)
        return std::fmod(time, _clip->seconds);
    // _frames is still 1 in the frame after Play, so even a very short clip reports a time above 0
    // once before it is over.
    const bool isOver = time >= _clip->seconds && _frames > 1;
    return isOver ? 0 : std::min(time, _clip->seconds);
}

void AudioSource::OnAfterFrame() {
    if (!_isStarted)
        return;
    if (++_frames > 1 && GetTime() == 0 && !loops)
        Stop();
    else if (_voice)
        Apply();
}

void AudioSource::Apply() {
    // A muted voice goes on at volume 0, so unmuting continues at the right place.
    Loudness loudness{isMuted ? 0 : volume * Audio::Get().GetVolume(group), pitch, pan};
    const AudioListener* listener = AudioListener::Find();
    if (listener && spatialBlend > 0) {
        const Vec3 way = GetTransform().GetWorldPosition() - listener->GetTransform().GetWorldPosition();
        const float wholeDistance = std::hypot(way.x, way.y);
        const float distance = std::clamp(wholeDistance, minDistance, maxDistance);
        // With minDistance 1 and distance 4, the logarithmic way keeps 1/4. The linear one also
        // keeps 1/4 if maxDistance is 5: (5 - 4) / (5 - 1).
        const float kept = rolloff == AudioRolloff::Linear
                               ? (maxDistance - distance) / (maxDistance - minDistance)
                               : minDistance / distance;
        loudness.volume *= Mix(1.0f, kept, spatialBlend);
        loudness.pan = Mix(pan, way.x / maxDistance * std::cos(ToRadians(spread / 2)), spatialBlend);
        loudness.pitch *= Mix(1.0f, GetDopplerPitch(wholeDistance), spatialBlend);
    }
    _voice->Set(loudness);
}

// A source that seems faster than a tenth of the speed of sound was put somewhere else, and keeps its pitch.
float AudioSource::GetDopplerPitch(float distance) {
    constexpr float SpeedOfSound = 343 * Physics::UnitsPerMetre;  // In units a second.
    // The first call after Play has no previous distance, so the approach is 0 and the pitch
    // stays.
    const float approach = _distance.value_or(distance) - distance;
    _distance = distance;
    const float share = approach / std::max(Time::RealDelta(), 0.001f) / SpeedOfSound;
    return std::abs(share) > 0.1f ? 1 : 1 + dopplerLevel * share;
}

}
