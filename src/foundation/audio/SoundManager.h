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
    FIELDS(SoundManager, Component, soundConfigs, inGame, maxMusicCount, maxSoundsCount)

public:
    static constexpr const char* SoundsKey = "sound_key";
    static constexpr const char* MusicKey = "music_key";

    std::vector<SoundConfig> soundConfigs;  ///< Sounds that are more than their file.
    SoundConfig inGame;                     ///< How sounds of the battle are heard from their places.
    int maxMusicCount = 1;
    int maxSoundsCount = 10;

    Event<bool> OnMusicChanged;
    Event<bool> OnSoundChanged;

    /// That of the AudioManager.
    static SoundManager& Instance();

    /// Called by the AudioManager before anything is played.
    void Initialize();

    /// Null if there is no such sound. The callback comes when the sound has ended. Without a position it is
    /// heard from everywhere.
    AudioSourceWrapper* PlayAudioWithKey(const std::string& key,
                                         AudioSourceWrapper::Callback finishPlayCallback = {});
    AudioSourceWrapper* PlayAudioWithKey(const std::string& key, const Vec3& position,
                                         AudioSourceWrapper::Callback finishPlayCallback = {});
    void StopAudioWithKey(const std::string& key);
    bool ContainsSound(const std::string& key) const { return _soundConfigs.contains(key); }

    // The player's two switches. They are kept for the next start.
    bool IsSoundsEnabled() const { return _isSoundEnabled; }
    bool IsMusicEnabled() const { return _isMusicEnabled; }
    bool IsEnabled(SoundType type) const {
        return type == SoundType::Music ? _isMusicEnabled : _isSoundEnabled;
    }
    void SetStateSounds(bool state);
    void SetStateMusic(bool state);

    /// For a reason, or without one until the next change of the switch.
    void Mute(AudioSourceWrapper& player, const std::string& reason = {}) { player.Mute(reason); }
    void Unmute(AudioSourceWrapper& player, const std::string& reason = {}) { player.Unmute(reason); }
    bool Stop(AudioSourceWrapper& player);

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
    void MuteAll(SoundType type, bool isMuted);

    std::map<std::string, SoundConfig, std::less<>> _soundConfigs;
    Ring _music;
    Ring _sounds;
    Players _activeSounds;
    Players _soundsToRemove;
    std::map<std::string, Players> _activeSoundsByKey;
    bool _isSoundEnabled = true;
    bool _isMusicEnabled = true;
};

}
