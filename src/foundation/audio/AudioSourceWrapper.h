#pragma once

#include "foundation/audio/SoundConfig.h"

#include <functional>

namespace GameFlow {

class SoundManager;

/// A sound player: plays one sound at a time. The SoundManager has a few of them, and uses them in turn. A
/// sound player can be muted and paused for several reasons at once: it sounds again when no reason is left.
class AudioSourceWrapper : public Component {
    FIELDS(AudioSourceWrapper, Component)

public:
    using Callback = std::function<void(AudioSourceWrapper&)>;

    void Initialize(SoundManager& soundManager, SoundConfig& config, Callback finishPlayCallback);

    /// Plays the sound as soon as its clip is loaded, unless the sound has been stopped or replaced by then.
    Task<> Play();
    void CustomUpdate();
    void Stop();
    void End();  ///< Stops the sound, and then calls finishPlayCallback.
    void Pause(const std::string& reason);
    void Unpause(const std::string& reason);
    void Mute(const std::string& reason);
    void Unmute(const std::string& reason);

    /// Whether the sound has ended. Always false for a sound that loops.
    bool IsDone() const;
    SoundType GetTypeOfSound() const { return _typeOfSound; }
    /// Returns how often this sound player has started or stopped a sound.
    int GetPlayCount() const { return _playCount; }
    const std::string& GetSoundKey() const { return _soundConfig->soundKey; }
    const Callback& GetFinishPlayCallback() const { return _finishPlayCallback; }

    bool IsValid() const { return GetOwner().Find<AudioSource>(); }
    AudioSource& GetSource() const;
    float GetTime() const { return GetSource().GetTime(); }
    bool IsMuted() const { return GetSource().isMuted; }
    float GetVolume() const { return GetSource().volume; }
    void SetVolume(float volume) { GetSource().volume = volume; }
    bool IsLoop() const { return GetSource().loops; }
    void SetLoop(bool loop) { GetSource().loops = loop; }

    std::string GetDescription() const override;

private:
    Ref<SoundManager> _soundManager;
    SoundConfig* _soundConfig = nullptr;
    Callback _finishPlayCallback;
    std::vector<std::string> _mutedReasons;
    std::vector<std::string> _pausedReasons;
    SoundType _typeOfSound = SoundType::Sounds;
    bool _didStart = false;
    int _playCount = 0;  // If it has changed while a clip was loading, the clip isn't played.
};

}
