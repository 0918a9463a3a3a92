/*
 * Opens an OpenAL device with a context and makes that context current, which the al calls of
 * voices and buffers rely on. Speakers and memory differ in how the device is opened and in the
 * attributes of its context. Without a device or context, _card stays null and IsOpen() is false.
 */
#include "engine/audio/AudioDevice.h"

#include "engine/core/Log.h"
#include "engine/core/SilencedStderr.h"

#include <AL/alc.h>
#include <AL/alext.h>

namespace engine {

namespace {

template<typename Function>
Function* FindExtension(ALCdevice* device, const char* name) {
    return reinterpret_cast<Function*>(alcGetProcAddress(device, name));
}

ALCdevice* OpenDevice(AudioOutput output) {
    const SilencedStderr silenced;
    if (output == AudioOutput::Speakers)
        return alcOpenDevice(nullptr);
    // A loopback device plays nothing by itself; it mixes only when Render asks for samples. No
    // device exists yet, so the function is looked up with null.
    return FindExtension<ALCdevice*(const ALCchar*)>(nullptr, "alcLoopbackOpenDeviceSOFT")(nullptr);
}

std::vector<ALCint> GetWishes(AudioOutput output) {
    std::vector<ALCint> wishes = {ALC_FREQUENCY, AudioDevice::Rate, ALC_OUTPUT_LIMITER_SOFT, ALC_TRUE};
    // A loopback context needs its sample format stated. Stereo floats match the buffer that
    // Render passes.
    if (output == AudioOutput::Memory)
        wishes.insert(wishes.end(),
                      {ALC_FORMAT_CHANNELS_SOFT, ALC_STEREO_SOFT, ALC_FORMAT_TYPE_SOFT, ALC_FLOAT_SOFT});
    // OpenAL reads pairs of name and value until this zero.
    wishes.push_back(0);
    return wishes;
}

}

struct AudioDevice::Card {
    ALCdevice* device;
    ALCcontext* context;
};

AudioDevice::AudioDevice(AudioOutput output) {
    if (output == AudioOutput::Nowhere)
        return;
    ALCdevice* const device = OpenDevice(output);
    if (!device) {
        Log::Info("There is no sound device: the game is silent.");
        return;
    }
    if (ALCcontext* const context = alcCreateContext(device, GetWishes(output).data())) {
        alcMakeContextCurrent(context);
        _card = std::make_unique<Card>(Card{device, context});
    } else {
        alcCloseDevice(device);
    }
}

AudioDevice::~AudioDevice() {
    if (!IsOpen())
        return;
    // A context must not be current when it is destroyed, and the device can only be closed after
    // its contexts are gone.
    alcMakeContextCurrent(nullptr);
    alcDestroyContext(_card->context);
    alcCloseDevice(_card->device);
}

int AudioDevice::GetVoiceCount() const {
    ALCint count = 0;
    if (IsOpen())
        alcGetIntegerv(_card->device, ALC_MONO_SOURCES, 1, &count);
    return count;
}

void AudioDevice::SetPaused(bool isPaused) {
    if (IsOpen())
        FindExtension<void(ALCdevice*)>(
            _card->device, isPaused ? "alcDevicePauseSOFT" : "alcDeviceResumeSOFT")(_card->device);
}

// OpenAL 1.19 of Debian 12 can't do this, and stays silent.
bool AudioDevice::Reconnect() {
    // Stays true if the device can't answer the query, so that it then counts as connected.
    ALCint isConnected = ALC_TRUE;
    alcGetIntegerv(_card->device, ALC_CONNECTED, 1, &isConnected);
    const auto reopen = FindExtension<ALCboolean(ALCdevice*, const ALCchar*, const ALCint*)>(
        _card->device, "alcReopenDeviceSOFT");
    return !isConnected && reopen && reopen(_card->device, nullptr, GetWishes(AudioOutput::Speakers).data());
}

std::vector<float> AudioDevice::Render(int frames) {
    // Left and right alternate: 441 frames are 882 floats, or 10 ms at Rate.
    std::vector<float> heard(std::size_t(frames) * 2);
    FindExtension<void(ALCdevice*, void*, int)>(_card->device, "alcRenderSamplesSOFT")(_card->device,
                                                                                       heard.data(), frames);
    return heard;
}

}
