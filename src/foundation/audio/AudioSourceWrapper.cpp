/*
 * Drives the AudioSource on the same object for one sound at a time. Initialize copies the
 * settings of a SoundConfig to the source, Play loads a clip and starts it, and the SoundManager
 * then polls CustomUpdate and IsDone to notice the end. _playCount ties these steps together: it
 * changes with each start and stop, which makes an older load recognizable.
 */
#include "foundation/audio/AudioSourceWrapper.h"

#include "engine/audio/Audio.h"
#include "foundation/audio/SoundManager.h"

#include <filesystem>

namespace GameFlow {

COMPONENT(AudioSourceWrapper)

namespace {

void AddReason(std::vector<std::string>& reasons, const std::string& reason) {
    if (!reason.empty())
        reasons.push_back(reason);
}

}

AudioSource& AudioSourceWrapper::GetSource() const {
    return GetOwner().Get<AudioSource>();
}

void AudioSourceWrapper::Initialize(SoundManager& soundManager, SoundConfig& config,
                                    Callback finishPlayCallback) {
    // Raises _playCount too, so a clip still loading for the previous sound will not start with
    // the new settings.
    Stop();
    _soundManager = soundManager;
    // Only the address is kept, so the config must stay in place while this player refers to it.
    _soundConfig = &config;
    _typeOfSound = config.soundType;
    _finishPlayCallback = std::move(finishPlayCallback);
    _didStart = false;
    AudioSource& source = GetSource();
    source.group = config.outputGroup;
    source.loops = config.loop;
    source.priority = config.priority;
    source.volume = config.volume;
    source.pitch = config.pitch;
    source.pan = config.stereoPan;
    source.spatialBlend = config.spatialBlend;
    source.dopplerLevel = config.dopplerLevel;
    source.spread = float(config.spread);
    source.rolloff = config.rolloffMode;
    source.minDistance = config.minDistance;
    source.maxDistance = config.maxDistance;
    config.PrepareIndices();
}

Task<> AudioSourceWrapper::Play() {
    // If this makes the count 5 and Stop raises it to 6 during the load, 5 no longer matches and
    // the clip is dropped.
    const int play = ++_playCount;
    const AudioClip* clip = co_await _soundConfig->LoadAddressable();
    if (clip && play == _playCount)
        GetSource().Play(*clip);
}

void AudioSourceWrapper::CustomUpdate() {
    // Remembers that the sound has been under way. Without this, a time of 0 while the clip is
    // loading would look like the end to IsDone.
    _didStart |= GetSource().GetTime() > 0;
}

void AudioSourceWrapper::Stop() {
    ++_playCount;
    GetSource().Stop();
}

void AudioSourceWrapper::End() {
    // Goes through the SoundManager, which queues the player and calls the callback in OnFrame. A
    // plain Stop would not lead to the callback.
    _soundManager->Stop(*this);
}

void AudioSourceWrapper::Pause(const std::string& reason) {
    // An empty reason pauses without being recorded, so it can't hold the pause against a later
    // Unpause.
    AddReason(_pausedReasons, reason);
    GetSource().Pause();
}

void AudioSourceWrapper::Unpause(const std::string& reason) {
    // Removes all equal entries, so one call ends a reason that was given twice.
    std::erase(_pausedReasons, reason);
    if (_pausedReasons.empty())
        GetSource().Resume();
}

void AudioSourceWrapper::Mute(const std::string& reason) {
    AddReason(_mutedReasons, reason);
    GetSource().isMuted = true;
}

void AudioSourceWrapper::Unmute(const std::string& reason) {
    std::erase(_mutedReasons, reason);
    // Falls back to the player's settings rather than to plain sound: music that is switched off
    // stays muted.
    if (_mutedReasons.empty())
        GetSource().isMuted = !_soundManager->IsEnabled(_typeOfSound);
}

bool AudioSourceWrapper::IsDone() const {
    const AudioSource& source = GetSource();
    return !source.loops && _didStart && source.GetTime() <= 0;
}

std::string AudioSourceWrapper::GetDescription() const {
    const AudioSource& source = GetSource();
    const AudioClip* clip = source.GetClip();
    // The clip is named by its file without the last extension, so "coin.2.ogg" reads "coin.2".
    const auto toText = [](bool value) { return value ? "True" : "False"; };
    return "[AudioSourceWrapper] clip = " +
           (clip ? std::filesystem::path(clip->file).stem().string() : "null") +
           "; isPlaying = " + toText(source.IsPlaying()) + "; loop = " + toText(source.loops);
}

}
