/*
 * Looks up sounds by key and plays them on two fixed rings of players, one for music and one for
 * other sounds. PlayAudioWithKey makes room, takes the next player and appends it to
 * _activeSounds, which therefore stays in the order of starting. A stopped or finished player is
 * queued in _soundsToRemove until OnFrame takes it off the active list and calls its callback.
 * Initialize must come first, because it fills the configs and creates the players.
 */
#include "foundation/audio/SoundManager.h"

#include "engine/audio/Audio.h"
#include "engine/core/Log.h"
#include "engine/device/Store.h"
#include "foundation/audio/AudioKeys.h"
#include "foundation/audio/AudioManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(SoundManager)

SoundManager& SoundManager::Instance() {
    return AudioManager::Instance().GetSoundManager();
}

void SoundManager::Initialize() {
    // Both settings count as on if nothing is stored yet.
    SetStateSounds(Store::Get().GetInt(SoundsKey, 1) == 1);
    SetStateMusic(Store::Get().GetInt(MusicKey, 1) == 1);
    // If two entries share a key, emplace keeps the first.
    for (const SoundConfig& config : soundConfigs)
        _soundConfigs.emplace(config.soundKey, config);
    if (Audio::Exists())
        AddConfigsOfClips();
    Run(Preload());
    _music = MakeRing("Music", maxMusicCount);
    _sounds = MakeRing("Sound", maxSoundsCount);
}

// "coin", "coin.2" and "coin.3" are clips of one sound. Sounds of the interface are preloaded, so that they
// come without a delay. Sounds of flying projectiles ("_fly") are equally loud everywhere.
void SoundManager::AddConfigsOfClips() {
    std::map<std::string, SoundConfig, std::less<>> configs;
    for (const auto& [name, clip] : Audio::Get().GetClips()) {
        // A name without a dot gives npos, so the whole name becomes the key.
        const std::string key = name.substr(0, name.find('.'));
        const bool hasPlace = clip.group == AudioKeys::Category::INGAME && !key.ends_with("_fly");
        const bool isMusic =
            clip.group == AudioKeys::Category::MUSIC || clip.group == AudioKeys::Category::RADIO_MUSIC;
        // The first clip of a key decides whether the config starts from inGame. The group, type
        // and loop below are set again by each further clip.
        SoundConfig& config = configs.try_emplace(key, hasPlace ? inGame : SoundConfig()).first->second;
        config.soundKey = key;
        config.soundType = isMusic ? SoundType::Music : SoundType::Sounds;
        config.outputGroup = clip.group;
        config.loop = clip.loops;
        config.shouldUsePreload = clip.group == AudioKeys::Category::UI;
        config.addressableClips.push_back(name);
    }
    // A configured sound without clips takes them from the files but keeps its own volume, pitch
    // and so on.
    for (auto& [key, config] : _soundConfigs)
        if (const auto file = configs.find(key); config.addressableClips.empty() && file != configs.end())
            config.TakeFile(file->second);
    // Adds only keys that are not there yet, so configured sounds win over those made from files.
    _soundConfigs.merge(configs);
}

Task<> SoundManager::Preload() {
    // The loop is suspended during each load. Sounds added meanwhile don't disturb it, as
    // inserting into a std::map leaves its iterators valid.
    for (auto& [key, config] : _soundConfigs)
        if (config.shouldUsePreload)
            co_await config.LoadAddressable();
}

SoundManager::Ring SoundManager::MakeRing(const std::string& name, int count) {
    Ring ring;
    for (int i = 0; i < count; ++i) {
        // Each player gets a child object of its own, so that it can be moved to the position of
        // its sound.
        SceneObject& object = GetOwner().AddChild(name + std::to_string(i));
        object.Add<AudioSource>();
        ring.players.emplace_back(object.Add<AudioSourceWrapper>());
    }
    return ring;
}

AudioSourceWrapper* SoundManager::Ring::TakeNext() {
    if (players.empty())
        return nullptr;
    // Advances before it takes: a ring of 10 gives players 1 to 9, then 0. The player may still be
    // busy, and its sound is then replaced.
    index = (index + 1) % players.size();
    return players[index].Get();
}

AudioSourceWrapper* SoundManager::PlayAudioWithKey(const std::string& key,
                                                   AudioSourceWrapper::Callback finishPlayCallback) {
    return PlayAudioWithKey(key, GetTransform().GetWorldPosition(), std::move(finishPlayCallback));
}

AudioSourceWrapper* SoundManager::PlayAudioWithKey(const std::string& key, const Vec3& position,
                                                   AudioSourceWrapper::Callback finishPlayCallback) {
    // Without an audio device object this is a normal case, so nothing is logged.
    if (!Audio::Exists())
        return nullptr;
    const auto found = _soundConfigs.find(key);
    if (found == _soundConfigs.end()) {
        Log::Error("<color=orange>Sound \"" + key + "\" not found!</color>");
        return nullptr;
    }
    SoundConfig& config = found->second;
    // Sounds that must give way are stopped before a player is taken, so the new sound is not
    // among those found.
    MakeRoom(config.soundKey);
    if (config.soundType == SoundType::Music)
        StopOtherMusic(config.soundKey);
    AudioSourceWrapper* player = (config.soundType == SoundType::Music ? _music : _sounds).TakeNext();
    if (!player) {
        Log::Error("<color=orange>Sound \"" + key + "\" not played!</color>");
        return nullptr;
    }
    player->GetTransform().SetWorldPosition(position);
    player->Initialize(*this, config, std::move(finishPlayCallback));
    // Initialize doesn't touch the mute flag, so the current setting is applied here.
    player->GetSource().isMuted = !IsEnabled(config.soundType);

    // The sound player's previous sound has ended, so its entry is removed.
    const Ref<AudioSourceWrapper> entry = *player;
    // The player may have been stopped since the last frame and still be queued. If it stayed
    // there, OnFrame would take the new sound for an ended one.
    std::erase(_soundsToRemove, entry);
    std::erase(_activeSounds, entry);
    _activeSounds.push_back(entry);
    player->Run(player->Play());
    return player;
}

// The callbacks come last, because they may start sounds on players that have just become free.
void SoundManager::OnFrame() {
    // Drops the references whose players no longer exist, before the loop uses them.
    std::erase(_activeSounds, nullptr);
    for (const Ref<AudioSourceWrapper>& player : _activeSounds) {
        player->CustomUpdate();
        if (player->IsDone())
            _soundsToRemove.push_back(player);
    }
    // The callbacks are copied, because one that starts a sound may overwrite the callback stored
    // in its player.
    std::vector<std::pair<Ref<AudioSourceWrapper>, AudioSourceWrapper::Callback>> ended;
    // A player can be queued twice, for instance by two calls of Stop. The second erase removes
    // nothing, so the callback runs once. The erase stands before the callback check, so that
    // players without a callback leave the list too.
    for (const Ref<AudioSourceWrapper>& player : std::exchange(_soundsToRemove, {}))
        if (player && std::erase(_activeSounds, player) && player->GetFinishPlayCallback())
            ended.emplace_back(player, player->GetFinishPlayCallback());
    // Checked again, since an earlier callback may have destroyed the player.
    for (const auto& [player, callback] : ended)
        if (player)
            callback(*player);
}

bool SoundManager::Stop(AudioSourceWrapper& player) {
    // Returns false for a player that isn't active, such as one that OnFrame has already removed.
    if (std::ranges::count(_activeSounds, Ref(player)) == 0)
        return false;
    player.Stop();
    // The player stays in _activeSounds until OnFrame, so callers such as StopAll can stop players
    // while they iterate over that list.
    _soundsToRemove.emplace_back(player);
    return true;
}

void SoundManager::StopAudioWithKey(const std::string& key) {
    for (const Ref<AudioSourceWrapper>& player : FindPlayers(key))
        Stop(*player);
}

SoundManager::Players SoundManager::FindPlayers(const std::string& key) const {
    Players players;
    std::ranges::copy_if(
        _activeSounds, std::back_inserter(players), [&](const Ref<AudioSourceWrapper>& player) {
            // Players that are stopped but not yet removed don't count, so IsPlaying is false
            // right after a stop.
            return player && player->GetSoundKey() == key && std::ranges::count(_soundsToRemove, player) == 0;
        });
    return players;
}

void SoundManager::SetStateSounds(bool state) {
    // Must be set before SetMuted, because Unmute asks IsEnabled for the new state. SetStateMusic
    // keeps the same order.
    _isSoundEnabled = state;
    Store::Get().SetInt(SoundsKey, state);
    OnSoundChanged(state);
    SetMuted(SoundType::Sounds, !state);
}

void SoundManager::SetStateMusic(bool state) {
    _isMusicEnabled = state;
    Store::Get().SetInt(MusicKey, state);
    OnMusicChanged(state);
    SetMuted(SoundType::Music, !state);
}

void SoundManager::SetMuted(SoundType type, bool isMuted) {
    for (const Ref<AudioSourceWrapper>& player : _activeSounds)
        if (player && player->GetTypeOfSound() == type)
            SetMuted(*player, isMuted);
}

void SoundManager::ForAll(void (AudioSourceWrapper::*action)(const std::string&), const std::string& reason) {
    // Reaches only sounds that are active now; one that starts later is not affected.
    for (const Ref<AudioSourceWrapper>& player : _activeSounds)
        if (player)
            (*player.*action)(reason);
}

void SoundManager::StopAll() {
    for (const Ref<AudioSourceWrapper>& player : _activeSounds)
        if (player)
            Stop(*player);
}

void SoundManager::CheckActiveSound() {
    // The last entry is the sound that was started latest.
    if (int(_activeSounds.size()) >= maxSoundsCount && _activeSounds.back())
        Stop(*_activeSounds.back());
}

void SoundManager::AddSound(const std::string& key, const SoundConfig& soundConfig, bool replaceIfExists,
                            int limiter) {
    // Assigning changes the config in place, so players that hold its address still point to it.
    // Its soundKey should equal key, because limits and searches go by soundKey.
    if (replaceIfExists)
        _soundConfigs[key] = soundConfig;
    else
        _soundConfigs.emplace(key, soundConfig);
    // Applies even if the known sound was kept. A limiter of 0 leaves an earlier limit as it is.
    if (limiter > 0)
        soundsLimiter[key] = limiter;
}

// Keys that begin alike, as "musicMenu_0" and "musicMenu_0_radio", are layers of one tune, and play together.
void SoundManager::StopOtherMusic(const std::string& key) {
    // "musicMenu_0" and "musicMenu_1" stop each other, as neither begins with the other. A
    // separate tune therefore needs a key that isn't the beginning of another tune's key.
    const auto isOther = [&key](const std::string& other) {
        return !other.starts_with(key) && !key.starts_with(other);
    };
    for (const Ref<AudioSourceWrapper>& player : std::vector(_activeSounds))
        if (player && player->GetTypeOfSound() == SoundType::Music && isOther(player->GetSoundKey()))
            StopAudioWithKey(player->GetSoundKey());
}

void SoundManager::MakeRoom(const std::string& key) {
    const auto limit = soundsLimiter.find(key);
    if (limit == soundsLimiter.end())
        return;
    const Players players = FindPlayers(key);
    // With a limit of 2 and two playing, the later one stops and the new sound makes two again.
    // Limits must be at least 1, since back() needs an entry.
    if (int(players.size()) >= limit->second)
        Stop(*players.back());
}

}
