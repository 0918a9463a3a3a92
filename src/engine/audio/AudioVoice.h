#pragma once

#include <span>

namespace engine {

struct Samples;

/// Samples inside the sound card.
class AudioBuffer {
public:
    explicit AudioBuffer(const Samples& samples);
    AudioBuffer(const AudioBuffer&) = delete;
    ~AudioBuffer();

    unsigned GetId() const { return _id; }

private:
    unsigned _id = 0;
};

/// How a voice sounds at this moment.
struct Loudness {
    float volume = 1;
    float pitch = 1;
    float pan = 0;  ///< From -1, left, to 1, right. Clips in stereo stay as they are.
};

/// One sound that the sound card plays.
class AudioVoice {
public:
    AudioVoice(const AudioBuffer& buffer, bool loops);
    AudioVoice(const AudioVoice&) = delete;
    ~AudioVoice();

    void Set(const Loudness& loudness);
    void Pause();
    void Resume();

    /// Starts voices at the same sample, so that layers of music stay together.
    static void StartAll(std::span<AudioVoice* const> voices);

private:
    unsigned _id = 0;
};

}
