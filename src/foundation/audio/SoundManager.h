#pragma once

#include "foundation/audio/AudioSourceWrapper.h"

#include <map>

namespace GameFlow {

/// Plays every sound and all music by a key:
///
///     SoundManager::Instance().PlayAudioWithKey("coinCounter");
///
/// Each file in content/sounds is a sound of its own. There are only a few players: the next sound takes the
/// one that has played longest.
class SoundManager : public Component {
    FIELDS(SoundManager, Component, soundConfigs, inGame, maxMusicCount, maxSoundsCount, soundsLimiter)

public:
    static constexpr const char* SoundsKey = "sound_key";
    static constexpr const char* MusicKey = "music_key";

    std::vector<SoundConfig> soundConfigs;  ///< Sounds that differ from their files, or have several.
    SoundConfig inGame;                     ///< How sounds of the battle are heard from their positions.
    int maxMusicCount = 1;
    int maxSoundsCount = 10;
    std::map<std::string, int> soundsLimiter;  ///< How many players may sound at once for a key.

    Event<bool> OnMusicChanged;
    Event<bool> OnSoundChanged;

    /// That of the AudioManager.
    static SoundManager& Instance();

    /// Called by the AudioManager before anything is played.
    void Initialize();

    /// Null if there is no such sound. The callback comes when the sound has ended. Without a position it
    /// sounds at the manager's own: such a sound needs a spatialBlend of 0.
    AudioSourceWrapper* PlayAudioWithKey(const std::string& key,
                                         AudioSourceWrapper::Callback finishPlayCallback = {});
    AudioSourceWrapper* PlayAudioWithKey(const std::string& key, const Vec3& position,
                                         AudioSourceWrapper::Callback finishPlayCallback = {});
    void StopAudioWithKey(const std::string& key);

    bool IsPlaying(const std::string& key) const { return !FindPlayers(key).empty(); }
    /// A new sound, or another one for a known key if replaceIfExists. With a limiter only so many may sound
    /// at once: the next one then ends the last.
    void AddSound(const std::string& key, const SoundConfig& soundConfig, bool replaceIfExists = false,
                  int limiter = 0);
    bool ContainsSound(const std::string& key) const { return _soundConfigs.contains(key); }

    // The player's two switches. They are kept for the next start.
    bool IsSoundsEnabled() const { return _isSoundEnabled; }
    bool IsMusicEnabled() const { return _isMusicEnabled; }
    bool IsEnabled(SoundType type) const {
        return type == SoundType::Music ? _isMusicEnabled : _isSoundEnabled;
    }
    void SetStateSounds(bool state);
    void SetStateMusic(bool state);

    // For a reason, or without one until the next change of the switch.
    void Mute(AudioSourceWrapper& player, const std::string& reason = {}) { player.Mute(reason); }
    void Unmute(AudioSourceWrapper& player, const std::string& reason = {}) { player.Unmute(reason); }
    void SetMuted(AudioSourceWrapper& player, bool isMuted, const std::string& reason = {}) {
        isMuted ? player.Mute(reason) : player.Unmute(reason);
    }
    void Pause(AudioSourceWrapper& player, const std::string& reason = {}) { player.Pause(reason); }
    void Unpause(AudioSourceWrapper& player, const std::string& reason = {}) { player.Unpause(reason); }
    bool Stop(AudioSourceWrapper& player);

    // The same with all that sounds.
    void MuteAll(const std::string& reason = {}) { ForAll(&AudioSourceWrapper::Mute, reason); }
    void UnmuteAll(const std::string& reason = {}) { ForAll(&AudioSourceWrapper::Unmute, reason); }
    void UnmuteAllByType(const std::string& reason = {}) { UnmuteAll(reason); }
    void SetMutedAll(bool isMuted, const std::string& reason = {}) {
        isMuted ? MuteAll(reason) : UnmuteAll(reason);
    }
    void PauseAll(const std::string& reason = {}) { ForAll(&AudioSourceWrapper::Pause, reason); }
    void UnpauseAll(const std::string& reason = {}) { ForAll(&AudioSourceWrapper::Unpause, reason); }
    void StopAll();

    /// Ends the last sound if there is no room for one more.
    void CheckActiveSound();

    void UnloadAssets() {}  ///< Clips stay loaded: each of them may come again at any moment.

    /// An advertisement with a sound of its own begins or ends.
    void OnChangeStateAds(bool isShowAds) { SetMutedAll(isShowAds); }

    void OnFrame() override;

private:
    using Players = std::vector<Ref<AudioSourceWrapper>>;

    /// Players that are used in turn.
    struct Ring {
        Players players;
        std::size_t index = 0;
        AudioSourceWrapper* TakeNext();
    };

    void AddConfigsOfClips();
    Task<> Preload();
    Ring MakeRing(const std::string& name, int count);
    void SetMuted(SoundType type, bool isMuted);
    void ForAll(void (AudioSourceWrapper::*action)(const std::string&), const std::string& reason);

    /// Those that sound for a key, the latest last.
    Players FindPlayers(const std::string& key) const;
    void MakeRoom(const std::string& key);
    void StopOtherMusic(const std::string& key);

    std::map<std::string, SoundConfig, std::less<>> _soundConfigs;
    Ring _music;
    Ring _sounds;
    Players _activeSounds;
    Players _soundsToRemove;
    bool _isSoundEnabled = true;
    bool _isMusicEnabled = true;
};

}
