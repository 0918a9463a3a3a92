/*
 * Checks which player a sound gets, when it stops and what mutes it. Create builds a SoundManager
 * with looping sounds and music. The tests start sounds by key, advance frames and look at the
 * AudioSource of the returned player. Players are reused: when too many sounds play, a new one
 * takes over a player in use, so a pointer from an earlier call may belong to another sound by
 * then. Many checks are about keeping those two apart.
 */
#include "tests/EngineTest.h"

#include "engine/audio/Audio.h"
#include "engine/device/Store.h"
#include "foundation/audio/AudioController.h"
#include "foundation/audio/SoundLoop.h"
#include "foundation/audio/SoundManager.h"
#include "tools/Folders.h"

#include <filesystem>
#include <optional>
#include <thread>

namespace GameFlow {

/// Plays sounds without an audio device. Each lasts as long as usual: the sound "half" half a second.
class SoundManagerTest : public engine::EngineTest {
protected:
    SoundManager& Create() {
        SceneObject& object = root.AddChild("Audio");
        SoundManager& manager = object.Add<SoundManager>();
        // Two music players let the radio sound together with the menu music.
        manager.maxMusicCount = 2;
        // Twelve sounds are more than the ten that play at once, so tests can force a player to be
        // taken over. They loop and so go on until something stops them.
        for (int i = 1; i <= 12; ++i)
            AddLoop(manager, "k" + std::to_string(i), SoundType::Sounds);
        AddLoop(manager, "musicMenu_0", SoundType::Music);
        AddLoop(manager, "musicMenu_0_radio", SoundType::Music);
        AddLoop(manager, "musicInGame_0", SoundType::Music);
        object.Add<AudioManager>();
        return manager;
    }

    static void AddLoop(SoundManager& manager, const std::string& key, SoundType type) {
        SoundConfig& config = manager.soundConfigs.emplace_back();
        config.soundKey = key;
        // All keys share one clip. The tests tell sounds apart by key and player, not by what is
        // heard.
        config.addressableClips = {"round"};
        config.soundType = type;
        config.loop = true;
    }

    // Must be declared before audio, which is built from it, as members are initialized in the
    // order of their declaration.
    const std::filesystem::path folder = engine::ContentFolder.parent_path() / "tests/engine/audio/sounds";
    engine::Store store;
    // Optional, so that a test can replace it by one with a device.
    std::optional<engine::Audio> audio{std::in_place, folder, engine::AudioOutput::Nowhere};
};

TEST_F(SoundManagerTest, TheEleventhSoundTakesTheFirstPlayer) {
    SoundManager& manager = Create();
    manager.GetTransform().SetPosition({3, 4, 0});
    AudioSourceWrapper* first = manager.PlayAudioWithKey("k1");
    // The player stands where the manager stands.
    EXPECT_EQ(first->GetTransform().GetWorldPosition(), (Vec3{3, 4, 0}));
    EXPECT_EQ(first->GetOwner().name, "Sound1");
    // k2 to k10 fill the other nine players, and k11 takes over the one that k1 had.
    for (int i = 2; i <= 11; ++i)
        manager.PlayAudioWithKey("k" + std::to_string(i));
    Advance(1);
    EXPECT_TRUE(first->GetSource().IsPlaying());
    // The player belongs to k11 now, so stopping k1 must leave it alone.
    manager.StopAudioWithKey("k1");
    EXPECT_TRUE(first->GetSource().IsPlaying()) << "the player plays another sound now";
    manager.StopAudioWithKey("k11");
    EXPECT_FALSE(first->GetSource().IsPlaying());
}

// Only with a device, here one that nobody hears, does the game go on while a clip is loaded.
TEST_F(SoundManagerTest, ASoundThatIsStoppedWhileItLoadsStaysSilent) {
    // OpenAL Soft reads this variable when it chooses a device, so it has to be set before the
    // audio is made anew.
    setenv("ALSOFT_DRIVERS", "null", 1);
    audio.emplace(folder);
    SoundManager& manager = Create();
    const AudioSource& stopped = manager.PlayAudioWithKey("k1")->GetSource();
    manager.StopAudioWithKey("k1");
    // This sound uses the same clip. Once it plays, the clip has been loaded, and k1 would play
    // too if its stop had been forgotten.
    const AudioSource& other = manager.PlayAudioWithKey("k2")->GetSource();
    // Loading takes real time, so each round sleeps for 1 ms. The limit keeps a failure from
    // hanging the test.
    for (int i = 0; i < 10'000 && !other.IsPlaying(); ++i) {
        Advance(1);
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    EXPECT_TRUE(other.IsPlaying());
    EXPECT_FALSE(stopped.IsPlaying());
}

TEST_F(SoundManagerTest, NewMusicStopsTheMusicBefore) {
    SoundManager& manager = Create();
    const AudioSourceWrapper* battle = manager.PlayAudioWithKey("musicInGame_0");
    Advance(2);
    EXPECT_TRUE(battle->GetSource().IsPlaying());
    const AudioSourceWrapper* radio = manager.PlayAudioWithKey("musicMenu_0_radio");
    // The old music stops with the call itself, without a frame in between.
    EXPECT_FALSE(battle->GetSource().IsPlaying());
    manager.PlayAudioWithKey("musicMenu_0");
    Advance(2);
    EXPECT_TRUE(radio->GetSource().IsPlaying()) << "the radio is a layer of the same music";
}

TEST_F(SoundManagerTest, TheNumberOfPlayersForASoundCanBeLimited) {
    SoundManager& manager = Create();
    SoundConfig bell;
    bell.soundKey = "bell";
    bell.addressableClips = {"round"};
    bell.loop = true;
    // At most two players may ring this bell at once.
    manager.AddSound("bell", bell, false, 2);
    std::vector<AudioSourceWrapper*> players;
    for (int i = 0; i < 3; ++i)
        players.push_back(manager.PlayAudioWithKey("bell"));
    Advance(2);
    EXPECT_TRUE(players[0]->GetSource().IsPlaying() && players[2]->GetSource().IsPlaying());
    // The third bell ends the second one, not the first, and plays on a player of its own.
    EXPECT_FALSE(players[1]->GetSource().IsPlaying());
    EXPECT_EQ(players[0]->GetDescription(),
              "[AudioSourceWrapper] clip = round.loop; isPlaying = True; loop = True");

    // An advertisement mutes the sounds but doesn't stop them, so they can be heard again
    // afterwards.
    manager.OnChangeStateAds(true);
    EXPECT_TRUE(players[0]->GetSource().isMuted);
    manager.OnChangeStateAds(false);
    EXPECT_FALSE(players[0]->GetSource().isMuted);
    manager.maxSoundsCount = 3;
    // Two of three places are taken, so nothing has to stop. With a limit of two, the same call
    // ends the latest bell and leaves the first one playing.
    manager.CheckActiveSound();
    EXPECT_TRUE(players[2]->GetSource().IsPlaying()) << "a player is free";
    manager.maxSoundsCount = 2;
    manager.CheckActiveSound();
    EXPECT_FALSE(players[2]->GetSource().IsPlaying());
    EXPECT_TRUE(manager.IsPlaying("bell"));
    manager.StopAll();
    EXPECT_FALSE(players[0]->GetSource().IsPlaying());
    EXPECT_FALSE(manager.IsPlaying("bell"));
}

TEST_F(SoundManagerTest, CallsBackOnceWhenASoundHasEnded) {
    SoundManager& manager = Create();
    int ends = 0;
    const auto count = [&](AudioSourceWrapper&) { ++ends; };
    for (int i = 0; i < 11; ++i)  // The eleventh sound takes over an audio player that is still playing.
        manager.PlayAudioWithKey("half", count);
    // Five frames are too few for the sound to end, eight are enough.
    Advance(5);
    EXPECT_EQ(ends, 0);
    Advance(3);
    // Eleven sounds give ten calls: the callback of the first was dropped when its player was
    // taken over.
    EXPECT_EQ(ends, 10);
    manager.PlayAudioWithKey("half", count);
    // In a frame without any time the new sound hasn't advanced. The player must not be taken for
    // one that has ended because of the sound it played before.
    Advance(1, 0);
    EXPECT_EQ(ends, 10) << "a reused player has begun anew";
    Advance(3);
    EXPECT_EQ(ends, 10);
    // Three and five frames make eight again, the time after which the sounds above had ended.
    Advance(5);
    EXPECT_EQ(ends, 11);
}

TEST_F(SoundManagerTest, ACallbackMayStartSoundsOnPlayersThatHaveJustEnded) {
    SoundManager& manager = Create();
    int ends = 0;
    const auto count = [&](AudioSourceWrapper&) { ++ends; };
    // The callback needs two players in a frame in which all the sounds end. It may therefore get
    // one whose own callback is still to come.
    manager.PlayAudioWithKey("half", [&](AudioSourceWrapper&) {
        manager.PlayAudioWithKey("k1");
        manager.PlayAudioWithKey("k2");
    });
    // Fills the other players, so that no player is free before the sounds end.
    for (int i = 1; i < manager.maxSoundsCount; ++i)
        manager.PlayAudioWithKey("half", count);
    Advance(10);
    EXPECT_TRUE(manager.IsPlaying("k1") && manager.IsPlaying("k2"));
    // No callback is lost, even if its player has been given a new sound in the meantime.
    EXPECT_EQ(ends, manager.maxSoundsCount - 1);
}

TEST_F(SoundManagerTest, SavesThePlayersSettings) {
    // A stored 2 means that sounds are off, a 1 that they are on. It is written before the manager
    // exists, as in a new start of the game.
    store.SetInt("sound_key", 2);
    SoundManager& manager = Create();
    AudioSourceWrapper* player = manager.PlayAudioWithKey("k1");
    EXPECT_TRUE(player->GetSource().isMuted);
    // Music has a setting of its own.
    EXPECT_FALSE(manager.PlayAudioWithKey("musicMenu_0")->GetSource().isMuted);
    // Each reason for muting counts by itself. Turning sounds on removes one, but the player stays
    // silent until "video" is removed too.
    manager.Mute(*player, "video");
    manager.SetStateSounds(true);
    EXPECT_TRUE(player->GetSource().isMuted);
    manager.Unmute(*player, "video");
    EXPECT_FALSE(player->GetSource().isMuted);
    EXPECT_EQ(store.GetInt("sound_key"), 1);
}

TEST_F(SoundManagerTest, PopupsMuteTheMusicButNotTheRadio) {
    SoundManager& manager = Create();
    AudioController controller;
    controller.PlayMainMenuAudio();
    const auto isMuted = [&](const char* player) {
        return manager.GetOwner().FindChild(player)->Find<engine::AudioSource>()->isMuted;
    };
    AudioManager& groups = AudioManager::Instance();
    // Pauses are counted, as two popups may be open at once. After two pauses the first release
    // changes nothing, and only the second one lets the music sound again.
    groups.SetPause(AudioType::Music, true);
    groups.SetPause(AudioType::Music, true);
    groups.SetPause(AudioType::Music, false);
    EXPECT_TRUE(isMuted("Music1"));
    // The radio plays on this player and isn't touched by the pause.
    EXPECT_FALSE(isMuted("Music0"));
    groups.SetPause(AudioType::Music, false);
    EXPECT_FALSE(isMuted("Music1"));
    EXPECT_FALSE(groups.IsEnableAudioByType(AudioType::HangarTank));
}

// Settings without clips only change the sound's volume and similar values.
TEST_F(SoundManagerTest, ASoundWithoutClipsPlaysTheFileWithItsName) {
    SceneObject& object = root.AddChild("Audio");
    SoundManager& manager = object.Add<SoundManager>();
    // There is a sound file for the first key but none for the second.
    for (const char* key : {"half", "nothing"}) {
        manager.soundConfigs.emplace_back().soundKey = key;
        manager.soundConfigs.back().volume = 0.5f;
    }
    object.Add<AudioManager>();
    const AudioSource& half = manager.PlayAudioWithKey("half")->GetSource();
    const AudioSource& nothing = manager.PlayAudioWithKey("nothing")->GetSource();
    Advance(2);
    EXPECT_TRUE(half.IsPlaying());
    EXPECT_EQ(half.volume, 0.5f);
    // A key that has settings but no file gives a silent player and no error, unlike a key without
    // settings, which gives nullptr and a message.
    EXPECT_FALSE(nothing.IsPlaying());
    EXPECT_EQ(errors, engine::Lines());
}

TEST_F(SoundManagerTest, ALoopEndsWithItsSoundLoopAndOtherSoundsPlayToTheirEnd) {
    SoundManager& manager = Create();
    // A SoundLoop starts its sound when it is made. Two of them share a key here, to show that
    // each one ends only its own sound.
    SoundLoop first("k1");
    SoundLoop second("k1");
    SoundLoop bell("half");
    Advance(1);
    // Assigning a new loop ends the old one, so one of the two k1 sounds stops.
    first = SoundLoop("k2");
    // "half" doesn't loop, so letting go of it doesn't cut it off.
    bell = {};
    Advance(1);
    EXPECT_TRUE(manager.IsPlaying("k1")) << "the second one";
    EXPECT_TRUE(manager.IsPlaying("k2"));
    EXPECT_TRUE(manager.IsPlaying("half"));
    second = {};
    EXPECT_FALSE(manager.IsPlaying("k1"));

    // "half" and k2 still hold two players. k3 to k10 take the eight others, so k11 and k12 have
    // to take over players in use.
    for (int i = 3; i <= 12; ++i)
        manager.PlayAudioWithKey("k" + std::to_string(i));
    // The loop must notice that its player has passed to k12 and leave it alone.
    first = {};
    EXPECT_FALSE(manager.IsPlaying("k2"));
    EXPECT_TRUE(manager.IsPlaying("k12")) << "k12 plays on the player that k2 had";

    manager.StopAll();
    SoundLoop whistle("half");
    EXPECT_TRUE(manager.IsPlaying("half"));
    whistle.Stop();
    EXPECT_FALSE(manager.IsPlaying("half")) << "Stop ends other sounds too";
}

TEST_F(SoundManagerTest, ReportsAKeyWithoutASound) {
    EXPECT_EQ(Create().PlayAudioWithKey("ghost"), nullptr);
    EXPECT_EQ(errors, engine::Lines{"<color=orange>Sound \"ghost\" not found!</color>"});
}

}
