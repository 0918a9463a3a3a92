#pragma once

#include <memory>
#include <span>

namespace engine {

struct Samples;

/// The samples of a clip, copied to OpenAL.
class AudioBuffer {
public:
    explicit AudioBuffer(const Samples& samples);
    AudioBuffer(const AudioBuffer&) = delete;
    ~AudioBuffer();

    unsigned GetId() const { return _id; }

private:
    unsigned _id = 0;
};

struct Loudness {
    float volume = 1;
    float pitch = 1;
    float pan = 0;  ///< From -1, left, to 1, right. Has no effect on stereo clips.
};

/// Plays one sound on the device.
class AudioVoice {
public:
    /// Begins after some seconds of the sound.
    AudioVoice(std::shared_ptr<const AudioBuffer> buffer, bool loops, float time);
    AudioVoice(const AudioVoice&) = delete;
    ~AudioVoice();

    void Set(const Loudness& loudness);
    void FadeOut();  ///< Takes less than a tenth of a second.

    /// Starts several voices at the same moment, so that the layers of music stay in time with each other.
    static void StartAll(std::span<AudioVoice* const> voices);

private:
    std::shared_ptr<const AudioBuffer> _buffer;
    unsigned _id = 0;
};

}
