/*
 * Plays short clips through the real audio engine, whose output goes to memory, and measures the
 * samples. Two clocks are involved: Advance moves the game by frames, and Render takes the next
 * piece of sound from the device. A test therefore changes a source, advances a frame so that the
 * change reaches the device, and then listens with Hear or FindJump. Many tests throw away the
 * first tenth of a second after a change, because the old sound may still fade in it.
 */
#include "engine/audio/Audio.h"
#include "engine/audio/AudioListener.h"
#include "engine/audio/AudioSource.h"
#include "tests/EngineTest.h"
#include "tools/Folders.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <functional>
#include <utility>

namespace engine {

/// Plays test sounds, and measures what the speakers would play.
class AudioTest : public EngineTest {
protected:
    // Each call adds a new child with its own source, so sounds of the same name can overlap. Set
    // `loops` before playing starts.
    AudioSource& Play(const std::string& name, bool loops = false) {
        AudioSource& source = root.AddChild(name).Add<AudioSource>();
        source.loops = loops;
        PlayOn(source, name);
        return source;
    }

    // The name is taken by value because a coroutine may outlive the caller's string. The source
    // is only referenced and must still exist when the clip is loaded.
    Task<> PlayOn(AudioSource& source, std::string name) { source.Play(*co_await audio.Load(name)); }

    /// Returns the loudness of the left and the right side in the next tenth of a second.
    Vec2 Hear() {
        // Samples alternate between left and right. The sums of squares aren't divided by the
        // number of samples, so results can be compared only with each other, but they grow in
        // proportion to the volume.
        Vec2 sum;
        const std::vector<float> heard = audio.GetDevice().Render(AudioDevice::Rate / 10);
        for (std::size_t i = 0; i < heard.size(); i += 2)
            sum += Vec2{heard[i] * heard[i], heard[i + 1] * heard[i + 1]};
        return {std::sqrt(sum.x), std::sqrt(sum.y)};
    }

    /// Returns the largest difference between two neighbouring samples of the next fifth of a second. Clicks
    /// are large.
    float FindJump() {
        float jump = 0;
        const std::vector<float> heard = audio.GetDevice().Render(AudioDevice::Rate / 5);
        // Looks only at the left side. `_last` survives the call, so a click exactly between two
        // renderings is found too. Hear doesn't update it, so calling Hear in between would
        // compare samples that aren't neighbours.
        for (std::size_t i = 0; i < heard.size(); i += 2)
            jump = std::max(jump, std::abs(heard[i] - std::exchange(_last, heard[i])));
        return jump;
    }

    const std::filesystem::path folder = ContentFolder.parent_path() / "tests/engine/audio/sounds";
    Audio audio{folder, AudioOutput::Memory};

private:
    float _last = 0;
};

TEST_F(AudioTest, ASoundLastsAsLongAsItsClip) {
    AudioSource& source = Play("half");
    EXPECT_EQ(source.GetTime(), 0);
    // A frame takes 0.1 seconds by default, and the clip lasts half a second.
    for (const double time : {0.1, 0.2, 0.3, 0.4}) {
        Advance(1);
        EXPECT_NEAR(source.GetTime(), time, 1e-4);
    }
    source.Pause();
    Advance(9);
    EXPECT_NEAR(source.GetTime(), 0.4, 1e-4);
    source.Resume();
    // 0.4 + 0.2 seconds is past the end of the clip, and a finished sound goes back to time 0.
    Advance(2);
    EXPECT_EQ(source.GetTime(), 0);
    EXPECT_FALSE(source.IsPlaying());

    source.Play(*source.GetClip());
    source.Pause();
    source.Play(*source.GetClip());
    Advance(3);
    EXPECT_NEAR(source.GetTime(), 0.3, 1e-4) << "the pause belongs to the sound before";
}

TEST_F(AudioTest, ASoundShorterThanAFrameIsReportedAsPlayingOnce) {
    AudioSource& source = Play("half");
    // At ten times the speed the clip takes 0.05 seconds, half a frame. Its time must still be
    // above 0 for one frame, or code that polls it would miss the sound.
    source.pitch = 10;
    for (int play = 0; play < 2; ++play) {
        source.Play(*source.GetClip());
        Advance(1);
        EXPECT_GT(source.GetTime(), 0);
        Advance(1);
        EXPECT_EQ(source.GetTime(), 0);
    }
}

TEST_F(AudioTest, SoundsOfTheSameFrameStartAtTheSameSample) {
    Play("half");
    Advance(1);
    const float one = Hear().x;
    EXPECT_GT(one, 0.1f);
    // 0.9 seconds are enough for the first sound to end, so only the two new ones are measured.
    Advance(9);
    Play("half");
    Play("half");
    Advance(1);
    // Two equal waves add up to exactly twice the loudness only if they are in step; a shift
    // between them would make the sum smaller.
    EXPECT_NEAR(Hear().x, 2 * one, 0.01f * one);
}

TEST_F(AudioTest, ALoopRepeatsUntilItIsStopped) {
    AudioSource& source = Play("round", true);
    Advance(1);
    for (int i = 0; i < 8; ++i)
        EXPECT_GT(Hear().x, 0.1f);
    source.Stop();
    // The first tenth may still hold the end of the fade, so only the one after it has to be
    // silent.
    Hear();
    EXPECT_EQ(Hear().x, 0);
}

TEST_F(AudioTest, LoopsStartAndEndWithoutAClick) {
    AudioSource& source = Play("round", true);
    // The cases build on each other: every change starts from the state that the one before left
    // behind, so their order matters. "Play again" restarts a loop that is already sounding, and
    // "destroy" has to come last because the source is gone afterwards.
    const std::pair<const char*, std::function<void()>> cases[] = {
        {"start", [] {}},
        {"pause", [&] { source.Pause(); }},
        {"resume", [&] { source.Resume(); }},
        {"stop", [&] { source.Stop(); }},
        {"play", [&] { source.Play(*source.GetClip()); }},
        {"play again", [&] { source.Play(*source.GetClip()); }},
        {"destroy", [&] { source.GetOwner().Destroy(); }},
    };
    for (const auto& [name, change] : cases) {
        change();
        Advance(1);
        EXPECT_LT(FindJump(), 0.02f) << name;
    }
    EXPECT_EQ(Hear().x, 0);
}

TEST_F(AudioTest, ASoundGoesOnWhereItWasPaused) {
    AudioSource& source = Play("half");
    Advance(3);
    Hear();
    source.Pause();
    Advance(5);
    Hear();
    EXPECT_EQ(Hear().x, 0);
    source.Resume();
    Advance(1);
    // Paused at 0.3 of 0.5 seconds, the clip has 0.2 seconds left: two audible tenths, then
    // silence.
    for (const bool isHeard : {true, true, false})
        EXPECT_EQ(Hear().x > 0.1f, isHeard);
}

TEST_F(AudioTest, StoppedSoundsMakeRoomAtOnce) {
    std::vector<AudioSource*> crowd;
    // Muted loops take up every voice of the device without being heard. After they stop, the new
    // sounds start in the same frame, so "half" is audible only if the stopped ones give up their
    // voices immediately.
    for (int i = 0; i < audio.GetDevice().GetVoiceCount(); ++i) {
        crowd.push_back(&Play("round", true));
        crowd.back()->isMuted = true;
    }
    Advance(1);
    for (AudioSource* source : crowd)
        source->Stop();
    Play("round", true).isMuted = true;
    Play("half");
    Advance(1);
    EXPECT_GT(Hear().x, 0.1f);
}

TEST_F(AudioTest, PanGroupVolumeAndMuteChangeASound) {
    AudioSource& source = Play("round", true);
    source.group = "Birds";
    Advance(1);
    Hear();
    const Vec2 middle = Hear();
    EXPECT_NEAR(middle.x, middle.y, 0.01f);

    // Applies a change and returns the loudness of the second tenth after it, when the transition
    // is over.
    const auto hearAfter = [&](auto change) {
        change();
        Advance(1);
        Hear();
        return Hear();
    };
    const Vec2 right = hearAfter([&] { source.pan = 0.8f; });
    EXPECT_GT(right.y, 2 * right.x);
    EXPECT_NEAR(hearAfter([&] { audio.SetVolume("Birds", 0.5f); }).y, right.y / 2, 0.02f * right.y);
    EXPECT_EQ(hearAfter([&] { source.isMuted = true; }).y, 0);
}

TEST_F(AudioTest, ASoundIsHeardFromItsPlaceInTheWorld) {
    root.AddChild("Ears").Add<AudioListener>();
    AudioSource& source = Play("round", true);
    source.spatialBlend = 1;
    source.minDistance = 100;
    source.GetTransform().SetPosition({-200, 0, 0});
    Advance(1);
    Hear();
    const Vec2 near = Hear();
    EXPECT_GT(near.x, near.y);
    // The second number is the expected ratio of left to right. At 180 degrees both sides are
    // equally loud, and at 360 the sides are swapped, so the ratio is the inverse of the one at
    // spread 0.
    for (const auto& [spread, leftShare] : {std::pair(180.0f, 1.0f), std::pair(360.0f, near.y / near.x)}) {
        source.spread = spread;
        Advance(1);
        Hear();
        const Vec2 heard = Hear();
        EXPECT_NEAR(heard.x / heard.y, leftShare, 0.01f) << spread;
    }
    source.spread = 0;
    source.GetTransform().SetPosition({-400, 0, 0});
    Advance(1);
    Hear();
    EXPECT_LT(Hear().x, near.x);
}

TEST_F(AudioTest, ThePitchRisesWhileASoundComesNearer) {
    root.AddChild("Ears").Add<AudioListener>();
    AudioSource& source = Play("round", true);
    source.spatialBlend = 1;
    // The source stays far inside the minimum distance, so its volume doesn't change with its
    // position and only the pitch does.
    source.minDistance = source.maxDistance = 1e6f;
    // Moves the source for 25 frames of 0.02 seconds and renders just as much sound per frame, so
    // world and device stay in step. A wave is counted where the left side rises through zero. At
    // a speed of 10000 the source moves 5000 units per call, so it stays on the same side of the
    // listener.
    const auto countWaves = [&](float speed) {
        int waves = 0;
        for (int i = 0; i < 25; ++i) {
            source.GetTransform().SetPosition(source.GetTransform().GetPosition() + Vec3{speed / 50, 0, 0});
            Advance(1, 0.02);
            const std::vector<float> heard = audio.GetDevice().Render(AudioDevice::Rate / 50);
            for (std::size_t k = 2; k < heard.size(); k += 2)
                waves += heard[k - 2] < 0 && heard[k] >= 0;
        }
        return waves;
    };
    source.GetTransform().SetPosition({20000, 0, 0});
    // The first call only lets the sound settle; its count is dropped.
    countWaves(0);
    const int resting = countWaves(0);
    EXPECT_NEAR(countWaves(-10000), float(resting) * 1.062f, 0.01f * float(resting));
    EXPECT_NEAR(countWaves(10000), float(resting) * 0.938f, 0.01f * float(resting));
    source.dopplerLevel = 0;
    EXPECT_NEAR(countWaves(10000), resting, 0.01f * float(resting));
}

TEST_F(AudioTest, IfTooManySoundsPlayTheLeastImportantOneIsSilent) {
    // A higher number means less important. The muted loops keep the default priority, so they
    // take the voices from this one.
    Play("round", true).priority = 200;
    Advance(1);
    EXPECT_GT(Hear().x, 0.1f);
    const int voices = audio.GetDevice().GetVoiceCount();
    for (int i = 0; i < voices; ++i)
        Play("round", true).isMuted = true;
    Advance(1);
    Hear();
    EXPECT_EQ(Hear().x, 0);
    AudioSource& late = root.AddChild("Late").Add<AudioSource>();
    // Just one step can decide: 129 still loses against the default priority of the muted loops.
    late.priority = 129;
    PlayOn(late, "half");
    Advance(1);
    EXPECT_EQ(Hear().x, 0) << "all others matter more";
    EXPECT_TRUE(late.IsPlaying()) << "but it takes its time";
}

TEST_F(AudioTest, ManyLoudSoundsAtOnceAreNotCutOff) {
    for (int i = 0; i < 40; ++i)
        Play("half");
    Advance(1);
    const std::vector<float> heard = audio.GetDevice().Render(AudioDevice::Rate / 5);
    const float peak = *std::ranges::max_element(heard);
    EXPECT_GT(peak, 0.5f);
    // The mix of forty sounds must stay within full scale, 1, apart from a tiny tolerance.
    EXPECT_LT(peak, 1.001f);
}

TEST_F(AudioTest, AMissingSoundIsReportedWithItsName) {
    Play("whistle");
    ASSERT_EQ(errors.size(), 1u);
    EXPECT_NE(errors[0].find("There is no sound whistle"), std::string::npos);
}

}
