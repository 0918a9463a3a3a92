/*
 * Starts feedback on an instance of the template and advances the game by a number of frames to
 * see what is shown at that time. The tests cover the handover from one feedback to the next,
 * where the timer or banner of the old one could disturb the new one, and the difference between
 * texts that end by themselves and texts that must be stopped.
 */
#include "battle/PositiveFeedback.h"
#include "battle/PositiveFeedbackType.h"
#include "engine/core/Instantiate.h"
#include "tests/GameTest.h"

#include <algorithm>
#include <map>

namespace GameFlow {
namespace {

class PositiveFeedbackTest : public engine::GameTest {
protected:
    // The test framework builds a new fixture for each test, so no feedback is left over from the
    // test before.
    PositiveFeedback& feedback =
        *Instantiate(game.templates.Get("PositiveFeedback"), game.GetRoot()).Find<PositiveFeedback>();

    bool IsShown(const Component& part) { return part.GetOwner().IsActiveInHierarchy(); }
};

TEST_F(PositiveFeedbackTest, ABannerAppearsAndDisappears) {
    using enum PositiveFeedbackType;
    const std::map<PositiveFeedbackType, Ref<SkeletonAnimation>> banners = {
        {Hit, feedback.hitAnimation},
        {CriticalHit, feedback.criticalHitAnimation},
        {PerfectShot, feedback.perfectShotAnimation},
        {ToughNut, feedback.toughNutAnimation},
        {DoubleKill, feedback.doubleKillAnimation},
        {TripleKill, feedback.tripleKillAnimation},
    };
    for (const auto& [type, banner] : banners) {
        // Starts a different banner first, so that every type has to replace one that is still
        // running. Hit itself is preceded by CriticalHit.
        feedback.StartAnimationFeedback(type == Hit ? CriticalHit : Hit);
        feedback.StartAnimationFeedback(type);
        Advance(60);
        EXPECT_TRUE(IsShown(*banner));
        EXPECT_EQ(std::ranges::count_if(banners, [&](const auto& other) { return IsShown(*other.second); }),
                  1)
            << "a new banner replaces the old one";
        Advance(60);
        EXPECT_FALSE(IsShown(*banner));
    }
}

TEST_F(PositiveFeedbackTest, AComboShowsTheNumberOfHits) {
    feedback.StartFeedback(PositiveFeedbackType::Combo, 3);
    Advance(90);
    EXPECT_TRUE(IsShown(*feedback.comboLabel));
    EXPECT_EQ(feedback.comboLabel->GetText(), "X3");
    EXPECT_FALSE(IsShown(*feedback.feedbackLabel));
    // Begins 90 frames after the combo. The check after 50 more frames is at frame 140 of the
    // combo but only at frame 50 of this text, and the last check is at its frame 100.
    feedback.StartFeedback(PositiveFeedbackType::NoFuel);
    EXPECT_EQ(feedback.feedbackLabel->GetText(), "Out of fuel. Nice view, though.");
    Advance(50);
    EXPECT_TRUE(feedback.IsFeedbackActive()) << "the end of the combo must not end the next text";
    Advance(50);
    EXPECT_FALSE(feedback.IsFeedbackActive());
}

// The first match shows its hints in this way.
TEST_F(PositiveFeedbackTest, ATextWithoutAutoHideStaysUntilItIsStopped) {
    feedback.StartCustomFeedback(PositiveFeedbackType::Custom, "Fire!", false);
    Advance(300);
    EXPECT_TRUE(feedback.IsFeedbackActive());
    EXPECT_EQ(feedback.feedbackLabel->color.alpha, 255);
    // The label fades out rather than being switched off, so its alpha is read after 60 frames.
    feedback.StopFeedback();
    Advance(60);
    EXPECT_EQ(feedback.feedbackLabel->color.alpha, 0);
}

}
}
