#pragma once

#include "foundation/audio/SoundConfig.h"

#include <functional>

namespace GameFlow {

class SoundManager;

/// One of the few players that the sound manager hands out in turn. It can be muted and paused for several
/// reasons at once, and sounds again when none is left.
class AudioSourceWrapper : public Component {
    FIELDS(AudioSourceWrapper, Component)

public:
    using Callback = std::function<void(AudioSourceWrapper&)>;

    void Initialize(SoundManager& soundManager, SoundConfig& config, Callback finishPlayCallback);

    /// Sounds as soon as the clip is loaded, unless it was stopped or has another sound by then.
    Task<> Play();
    void CustomUpdate();
    void Stop();
    void End();  ///< Stops, and is free for other sounds.
    void Pause(const std::string& reason);
    void Unpause(const std::string& reason);
    void Mute(const std::string& reason);
    void Unmute(const std::string& reason);

    /// Whether a sound that does not loop has come to its end.
    bool IsDone() const;
    SoundType GetTypeOfSound() const { return _typeOfSound; }
    int GetPlayCount() const { return _playCount; }  ///< Changes with each start and stop.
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
    int _playCount = 0;  // Tells a clip that arrives late whether it is still wanted.
};

}
