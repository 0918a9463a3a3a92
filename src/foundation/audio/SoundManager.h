#pragma once

#include "foundation/audio/AudioSourceWrapper.h"

#include <map>

namespace GameFlow {

/// Plays every sound and all music by a key:
///
///     SoundManager::Instance().PlayAudioWithKey("coinCounter");
///
/// The key is the name of a file in content/sounds. If there are also files such as "coinCounter.2", one of
/// them is chosen at random. There is a limited number of sound players (AudioSourceWrapper): a new sound
/// takes the one that was started longest ago.
class SoundManager : public Component {
    FIELDS(SoundManager, Component, soundConfigs, inGame, maxMusicCount, maxSoundsCount, soundsLimiter)

public:
    static constexpr const char* SoundsKey = "sound_key";
    static constexpr const char* MusicKey = "music_key";

    /// The sounds that have several clips, or need other settings than those that come from their files.
    std::vector<SoundConfig> soundConfigs;
    SoundConfig inGame;  ///< The settings for sounds of a match, whose loudness depends on their position.
    int maxMusicCount = 1;
    int maxSoundsCount = 10;
    /// Limits for sounds with the same key at the same time. A further sound stops the latest one.
    std::map<std::string, int> soundsLimiter;

    Event<bool> OnMusicChanged;
    Event<bool> OnSoundChanged;

    static SoundManager& Instance();  ///< That of the AudioManager.

    /// Called by the AudioManager before anything is played. Finds the sounds and creates the sound players.
    void Initialize();

    /// Music stops all other music. Returns the sound player, or null if there is no such sound. Calls back
    /// when the sound ends or is stopped, but not if another takes its player. Without a position, the sound
    /// comes from the SoundManager, so its spatialBlend should be 0.
    AudioSourceWrapper* PlayAudioWithKey(const std::string& key,
                                         AudioSourceWrapper::Callback finishPlayCallback = {});
    AudioSourceWrapper* PlayAudioWithKey(const std::string& key, const Vec3& position,
                                         AudioSourceWrapper::Callback finishPlayCallback = {});
    void StopAudioWithKey(const std::string& key);

    bool IsPlaying(const std::string& key) const { return !FindPlayers(key).empty(); }
    /// Replaces a known sound only if replaceIfExists is true. A limiter above 0 goes into soundsLimiter.
    void AddSound(const std::string& key, const SoundConfig& soundConfig, bool replaceIfExists = false,
                  int limiter = 0);
    bool ContainsSound(const std::string& key) const { return _soundConfigs.contains(key); }

    // The player's settings: whether sounds and music are on. They are saved on the device.
    bool IsSoundsEnabled() const { return _isSoundEnabled; }
    bool IsMusicEnabled() const { return _isMusicEnabled; }
    bool IsEnabled(SoundType type) const {
        return type == SoundType::Music ? _isMusicEnabled : _isSoundEnabled;
    }
    void SetStateSounds(bool state);
    void SetStateMusic(bool state);

    // A sound player that is muted or paused for a reason stays so until the same reason has ended. Muting
    // without a reason also ends when the player switches sounds or music on.
    void Mute(AudioSourceWrapper& player, const std::string& reason = {}) { player.Mute(reason); }
    void Unmute(AudioSourceWrapper& player, const std::string& reason = {}) { player.Unmute(reason); }
    void SetMuted(AudioSourceWrapper& player, bool isMuted, const std::string& reason = {}) {
        isMuted ? player.Mute(reason) : player.Unmute(reason);
    }
    void Pause(AudioSourceWrapper& player, const std::string& reason = {}) { player.Pause(reason); }
    void Unpause(AudioSourceWrapper& player, const std::string& reason = {}) { player.Unpause(reason); }
    bool Stop(AudioSourceWrapper& player);

    // The same for everything that is playing.
    void MuteAll(const std::string& reason = {}) { ForAll(&AudioSourceWrapper::Mute, reason); }
    void UnmuteAll(const std::string& reason = {}) { ForAll(&AudioSourceWrapper::Unmute, reason); }
    void UnmuteAllByType(const std::string& reason = {}) { UnmuteAll(reason); }  ///< Of all types.
    void SetMutedAll(bool isMuted, const std::string& reason = {}) {
        isMuted ? MuteAll(reason) : UnmuteAll(reason);
    }
    void PauseAll(const std::string& reason = {}) { ForAll(&AudioSourceWrapper::Pause, reason); }
    void UnpauseAll(const std::string& reason = {}) { ForAll(&AudioSourceWrapper::Unpause, reason); }
    void StopAll();

    /// Called only by a test. Stops the latest sound if maxSoundsCount sounds are playing, including music.
    void CheckActiveSound();

    void UnloadAssets() {}  ///< Does nothing: clips stay loaded, since each may be needed again soon.

    /// Called only by a test. Mutes everything that is playing while an advertisement is shown.
    void OnChangeStateAds(bool isShowAds) { SetMutedAll(isShowAds); }

    void OnFrame() override;

private:
    using Players = std::vector<Ref<AudioSourceWrapper>>;

    /// A group of sound players that are used in turn.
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

    /// Returns the sound players that are playing this key, in the order in which they have started.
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
