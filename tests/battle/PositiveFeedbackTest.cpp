#include "battle/PositiveFeedback.h"
#include "engine/core/Instantiate.h"
#include "tests/GameTest.h"

namespace GameFlow {
namespace {

class PositiveFeedbackTest : public engine::GameTest {
protected:
    PositiveFeedback& feedback =
        *Instantiate(game.templates.Get("PositiveFeedback"), game.GetRoot()).Find<PositiveFeedback>();

    bool IsShown(const Component& part) { return part.GetOwner().IsActiveSelf(); }
};

TEST_F(PositiveFeedbackTest, BannersComeAndGo) {
    for (const auto& [type, banner] : feedback.animations) {
        feedback.StartAnimationFeedback(type);
        Advance(60);
        EXPECT_TRUE(IsShown(*banner));
        Advance(60);
        EXPECT_FALSE(IsShown(*banner));
    }
}

TEST_F(PositiveFeedbackTest, CountsHits) {
    feedback.StartFeedback(PositiveFeedbackType::Combo, 3);
    Advance(1);
    EXPECT_TRUE(IsShown(*feedback.comboLabel));
    EXPECT_EQ(feedback.comboLabel->GetText(), "X3");
    EXPECT_FALSE(IsShown(*feedback.feedbackLabel));
    feedback.StartFeedback(PositiveFeedbackType::NoFuel);
    EXPECT_EQ(feedback.feedbackLabel->GetText(), "Out of fuel. Nice view, though.");
    Advance(60);
    EXPECT_FALSE(feedback.IsFeedbackActive());
}

}
}
