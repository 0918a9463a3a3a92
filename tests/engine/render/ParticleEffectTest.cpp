/*
 * Plays a particle effect in a running game and counts its particles after a number of frames, at
 * 60 frames a second.
 */
#include "tests/GameTest.h"

#include "engine/render/ParticleEffect.h"

namespace engine {

class ParticleEffectTest : public GameTest {
protected:
    ParticleEffect& Add() {
        ParticleEffect& effect = game.GetRoot().AddChild("Effect").Add<ParticleEffect>();
        effect.drawings = {"coin"};
        // With equal limits each particle lives for exactly one second, which makes the counts
        // predictable.
        effect.life = {1, 1};
        return effect;
    }
};

TEST_F(ParticleEffectTest, TheBurstComesAfterTheDelay) {
    ParticleEffect& effect = Add();
    effect.burst = 3;
    effect.delay = 0.5f;
    for (int show = 0; show < 2; ++show) {  // The second time, the effect is switched off in the middle.
        effect.SetEnabled(false);
        effect.SetEnabled(true);
        // The delay of 0.5 seconds ends between frame 29 and frame 31.
        Advance(29);
        EXPECT_EQ(effect.GetCount(), 0u);
        EXPECT_FALSE(effect.IsStopped());
        Advance(2);
        EXPECT_EQ(effect.GetCount(), 3u);
    }
    Advance(61);
    EXPECT_EQ(effect.GetCount(), 0u);
    EXPECT_TRUE(effect.IsStopped());
}

TEST_F(ParticleEffectTest, NoParticlesAppearAfterTheGivenSeconds) {
    ParticleEffect& effect = Add();
    effect.Stop();
    effect.rate = 20;
    effect.seconds = 0.5f;
    effect.Play();
    Advance(40);
    // 20 particles a second for 0.5 seconds make 10. After 40 frames the oldest is younger than a
    // second, so none has vanished yet.
    EXPECT_NEAR(double(effect.GetCount()), 10, 1);
    EXPECT_TRUE(effect.IsStopped());
}

}
