#include "engine/audio/AudioVoice.h"

#include "engine/audio/OggFile.h"

#include <AL/al.h>

#include <algorithm>
#include <cmath>
#include <vector>

namespace engine {

AudioBuffer::AudioBuffer(const Samples& samples) {
    alGenBuffers(1, &_id);
    alBufferData(_id, samples.channels == 2 ? AL_FORMAT_STEREO16 : AL_FORMAT_MONO16, samples.values.data(),
                 ALsizei(samples.values.size() * sizeof samples.values[0]), samples.rate);
}

AudioBuffer::~AudioBuffer() {
    alDeleteBuffers(1, &_id);
}

// OpenAL's listener never moves. Set() places the voice on a half circle in front of it.
AudioVoice::AudioVoice(std::shared_ptr<const AudioBuffer> buffer, bool loops, float time)
    : _buffer(std::move(buffer)) {
    alGenSources(1, &_id);
    alSourcei(_id, AL_SOURCE_RELATIVE, AL_TRUE);
    alSourcei(_id, AL_LOOPING, loops);
    alSourcei(_id, AL_BUFFER, ALint(_buffer->GetId()));
    // OpenAL fades in what does not begin with the first sample. Otherwise loops would begin with a click.
    alSourcef(_id, AL_SEC_OFFSET, loops ? std::max(time, 0.0001f) : time);
}

AudioVoice::~AudioVoice() {
    alDeleteSources(1, &_id);
}

void AudioVoice::Set(const Loudness& loudness) {
    const float pan = std::clamp(loudness.pan, -1.0f, 1.0f);
    alSourcef(_id, AL_GAIN, std::clamp(loudness.volume, 0.0f, 1.0f));
    alSourcef(_id, AL_PITCH, std::max(loudness.pitch, 0.01f));
    alSource3f(_id, AL_POSITION, pan, 0, -std::sqrt(1 - pan * pan));
}

void AudioVoice::FadeOut() {
    alSourcef(_id, AL_GAIN, 0);
    alSourcei(_id, AL_LOOPING, AL_FALSE);
}

void AudioVoice::StartAll(std::span<AudioVoice* const> voices) {
    std::vector<ALuint> ids;
    for (const AudioVoice* voice : voices)
        ids.push_back(voice->_id);
    alSourcePlayv(ALsizei(ids.size()), ids.data());
}

}
