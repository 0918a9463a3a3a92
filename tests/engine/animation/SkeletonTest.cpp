/*
 * Plays animations on skeletons and checks where the bones are, which notices arrive and in which
 * order parts are drawn. Play, Queue and Clear change what a track does, and Update moves the time
 * on. The first tests share a tiny skeleton whose places can be worked out by hand, while the
 * tests of tanks and chests read the skeletons of the game's content.
 */
#include "engine/animation/Skeleton.h"
#include "tests/engine/animation/ReadSkeleton.h"
#include "tools/Folders.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <optional>

namespace engine {
namespace {

// Linear easing makes the places easy to predict: slide has moved bone a by 50 after half a
// second. The only key of drop is at 0 seconds, so just its mix of 1 second makes the move
// gradual.
const auto Simple = ReadSkeleton({{"test", R"(
bones: {a: 0 0, b: 0 0}
slots: {a: pot}
animations:
  slide: {easing: linear, mix: 0s, a: {position: 1s 100 0}, events: 0s go, 0.5s half}
  turn:  {easing: linear, mix: 0s, a: {rotation: 1s 90}, b: {rotation: 1s 90}}
  drop:  {easing: linear, mix: 1s, a: {position: 0s 0 50}}
)"}}).data;

// Takes a point in the bone's own space to the space of the skeleton; without a point, it gives
// the bone's origin. The bone must exist, as the result of FindBone is not checked.
Vec2 PlaceOf(Skeleton& skeleton, const char* bone, Vec2 point = {}) {
    return skeleton.GetPlace(*skeleton.GetData().FindBone(bone)) * point;
}

// Expands to two statements and evaluates the place twice, so a loop or condition around it needs
// braces.
#define EXPECT_PLACE(place, expectedX, expectedY) \
    EXPECT_NEAR((place).x, expectedX, 0.01);      \
    EXPECT_NEAR((place).y, expectedY, 0.01)

// The kind is used as an index, so the texts must keep the order of the kinds in Notice.
std::string Describe(const Notice& notice) {
    static constexpr const char* Kinds[] = {"started ", "event ", "completed ", "ended "};
    return Kinds[notice.kind] + (notice.event.empty() ? notice.animation : notice.event);
}

TEST(Skeleton, AHigherTrackReplacesOnlyTheValuesThatItMoves) {
    Skeleton skeleton(Simple);
    skeleton.Play("slide");
    skeleton.Play("drop", {.track = 1, .mix = 0});
    skeleton.Update(0.5f);
    EXPECT_PLACE(PlaceOf(skeleton, "a"), 0, 50);
    // Turn only rotates, so the position comes from slide on track 0 again, which has gone on to
    // 0.75 seconds.
    skeleton.Play("turn", {.track = 1});
    skeleton.Update(0.25f);
    EXPECT_PLACE(PlaceOf(skeleton, "a"), 75, 0);
}

TEST(Skeleton, AClearedTrackLeavesBonesWhereTheyAre) {
    Skeleton skeleton(Simple);
    skeleton.Play("slide");
    skeleton.Update(0.5f);
    skeleton.Clear(0);
    skeleton.Update(1);
    EXPECT_PLACE(PlaceOf(skeleton, "a"), 50, 0);
    EXPECT_EQ(skeleton.GetTrack(0).GetAnimation(), nullptr);
    skeleton.Reset();
    // An Update by 0 applies the reset without moving any time on.
    skeleton.Update(0);
    EXPECT_PLACE(PlaceOf(skeleton, "a"), 0, 0);
}

TEST(Skeleton, TheSpeedCanBeFasterNegativeOrZero) {
    // At speed -1, the time goes from 0 back to -0.4 seconds, which the loop wraps to 0.6, hence
    // 60.
    for (const auto& [speed, place] : {std::pair{0.5f, 20.0f}, {2.0f, 80.0f}, {-1.0f, 60.0f}, {0.0f, 0.0f}}) {
        Skeleton skeleton(Simple);
        skeleton.Play("slide", {.loop = true});
        skeleton.GetTrack(0).speed = speed;
        skeleton.Update(0.4f);
        EXPECT_PLACE(PlaceOf(skeleton, "a"), place, 0);
    }
}

TEST(Skeleton, TransitionsDoNotDependOnTheFrameRate) {
    for (const int frames : {1, 7, 50}) {
        Skeleton skeleton(Simple);
        skeleton.Play("slide");
        skeleton.Update(1);
        skeleton.Play("drop");
        for (int i = 0; i < frames; ++i)
            skeleton.Update(0.5f / float(frames));
        // Half of the mix is over: bone a is midway between (100, 0), where slide ended, and (0,
        // 50).
        EXPECT_PLACE(PlaceOf(skeleton, "a"), 50, 25);
        skeleton.Update(0.5f);
        EXPECT_PLACE(PlaceOf(skeleton, "a"), 0, 50);
    }
}

TEST(Skeleton, NoticesReportStartsEventsAndEnds) {
    std::vector<std::string> notices;
    Skeleton skeleton(Simple);
    skeleton.onNotice = [&](const Notice& notice) { notices.push_back(Describe(notice)); };
    skeleton.Play("slide", {.loop = true});
    // Six steps reach 1.5 seconds, the exact time of the second "half", which must already be
    // reported.
    for (int i = 0; i < 6; ++i)
        skeleton.Update(0.25f);
    EXPECT_EQ(notices, (std::vector<std::string>{"started slide", "event go", "event half", "completed slide",
                                                 "event go", "event half"}));

    notices.clear();
    // The delay counts from the end of the current loop: slide is at 1.5 seconds, its loop ends at
    // 2, and turn starts at 2.5. The two Updates lead to 2.4 and 2.75.
    skeleton.Queue("turn", {.delay = 0.5f});
    skeleton.Update(0.9f);
    EXPECT_EQ(notices, (std::vector<std::string>{"completed slide", "event go"}));
    skeleton.Update(0.35f);
    EXPECT_EQ(notices.back(), "started turn");
    // The animation has started 0.25 seconds before the end of the latest Update.
    EXPECT_NEAR(skeleton.GetTrack(0).time, 0.25, 0.001);

    notices.clear();
    // Without a loop, turn completes and ends just once, but stays on the track in its last pose.
    skeleton.Update(5);
    EXPECT_EQ(notices, (std::vector<std::string>{"completed turn", "ended turn"}));
    EXPECT_EQ(skeleton.GetTrack(0).GetAnimation()->name, "turn");

    notices.clear();
    skeleton.Play("drop");
    skeleton.Clear(0);
    skeleton.Update(0);
    EXPECT_EQ(notices, (std::vector<std::string>{"started drop", "ended drop"})) << "turn ended only once";

    skeleton.Play("turn");
    skeleton.Queue("slide");
    skeleton.Play("drop");
    skeleton.Update(5);
    EXPECT_EQ(skeleton.GetTrack(0).GetAnimation()->name, "drop") << "Play also empties the queue";
}

TEST(Skeleton, AHandlerMayPlayAnimationsAndDestroyTheSkeleton) {
    std::optional<Skeleton> skeleton(Simple);
    // The first Update completes slide and starts turn, the second completes turn and destroys the
    // skeleton from within its own Update. After such a notice, Update must not touch the skeleton
    // again.
    skeleton->onNotice = [&](const Notice& notice) {
        if (notice.kind == Notice::Completed && notice.animation == "slide")
            skeleton->Play("turn");
        else if (notice.kind == Notice::Completed)
            skeleton.reset();
    };
    skeleton->Play("slide");
    skeleton->Update(1);
    skeleton->Update(1);
    EXPECT_FALSE(skeleton);
}

TEST(Skeleton, UnknownNamesReturnNothing) {
    Skeleton skeleton(Simple);
    EXPECT_FALSE(skeleton.Play("fly"));
    EXPECT_EQ(Simple->FindAnimation("fly"), nullptr);
    EXPECT_EQ(Simple->FindBone("wing"), nullptr);
    EXPECT_EQ(Simple->FindSlot("wing"), nullptr);
}

TEST(Tank, TheTimeOfTheTrackAimsTheBarrelAndAShotPushesItBack) {
    Skeletons skeletons(ContentFolder / "skeletons");
    Skeleton tank(skeletons.Find("hot-toast"));
    tank.Play("aiming", {.track = 1});
    Track& aiming = tank.GetTrack(1);
    // A stopped track stays at the time it is given, so this time works as the barrel's angle: 0
    // points down, 90 right and 180 up, where y is negative.
    aiming.speed = 0;
    const Vec2 trunnion{2, -252};
    for (const auto [time, x, y] :
         {std::array{90.0f, 110.0f, 0.0f}, {180.0f, 0.0f, -110.0f}, {0.0f, 0.0f, 110.0f}}) {
        aiming.time = time;
        EXPECT_PLACE(PlaceOf(tank, "gun", {110, 0}), trunnion.x + x, trunnion.y + y);
    }
    // With the barrel pointing up, the recoil goes down, so y must be positive.
    aiming.time = 180;
    tank.Play("shot");
    tank.GetTrack(0).time = 0.05;
    tank.Update(0);
    const Vec2 recoil = PlaceOf(tank, "gun") - PlaceOf(tank, "barrel");
    EXPECT_NEAR(recoil.GetLength(), 26, 3);
    EXPECT_GT(recoil.y, 20);
}

TEST(Tank, WheelsDoNotSpinBackWhenItStops) {
    Skeletons skeletons(ContentFolder / "skeletons");
    Skeleton tank(skeletons.Find("hot-toast"));
    tank.Play("move", {.loop = true});
    tank.Update(0.9f);  // After 0.9 seconds, the wheel is 36 degrees short of a full turn.
    tank.Play("idle", {.loop = true});
    for (int i = 0; i < 10; ++i) {
        tank.Update(0.01f);
        const Vec2 spoke = PlaceOf(tank, "wheel1", {1, 0}) - PlaceOf(tank, "wheel1");
        // The spoke starts at about cos 36° = 0.81 and needs only a short way forward to a full
        // turn. Spinning back by 324 degrees would take it through the left side, where x is
        // negative.
        EXPECT_GT(spoke.x, 0.5f);
    }
}

TEST(Tank, AnotherSkeletonGoesOnWithTheSameAnimation) {
    Skeletons skeletons(ContentFolder / "skeletons");
    Skeleton tank(skeletons.Find("hot-toast"));
    tank.Play("move", {.loop = true});
    tank.Update(0.4f);
    tank.SetData(skeletons.Find("old-kettle"));
    EXPECT_NEAR(tank.GetTrack(0).time, 0.4, 0.001);
    // The track must point to the animation of the new data, not to the one of the same name in
    // the old.
    EXPECT_EQ(tank.GetTrack(0).GetAnimation(), tank.GetData().FindAnimation("move"));
    const Vec2 spoke = PlaceOf(tank, "wheel1", {1, 0}) - PlaceOf(tank, "wheel1");
    // After 0.4 seconds, the wheel has turned by 144 degrees: its right spoke points left.
    EXPECT_LT(spoke.x, 0);
}

TEST(Chest, AnOpenLidIsDrawnBehindTheTreasure) {
    Skeletons skeletons(ContentFolder / "skeletons");
    Skeleton chest(skeletons.Find("chest-simple"));
    // Gives the position of a drawing in the order of the parts, where later parts cover earlier
    // ones. A drawing that is not found counts as the last.
    const auto findPart = [&](const std::string& drawing) {
        const auto& parts = chest.GetParts();
        return std::ranges::find(parts, drawing,
                                 [&](auto& part) { return chest.GetData().drawings[part.drawing]; }) -
               parts.begin();
    };
    EXPECT_GT(findPart("chest-simple-lid"), findPart("chest-simple-body"));
    chest.Play("opening");
    chest.Update(2);
    EXPECT_LT(findPart("chest-simple-lid"), findPart("gem"));
    EXPECT_LT(findPart("gem"), findPart("chest-simple-body"));
}

TEST(Skeleton, TurnAndColorAddToTheAnimation) {
    Skeleton skeleton(Simple);
    skeleton.color = Color::Hex(0xFF0000, 0.5f);
    skeleton.Turn(*Simple->FindBone("a"), 30);
    skeleton.Play("turn");
    skeleton.Update(2.0f / 3);
    // The animation has turned the bone by 60 degrees after two thirds of a second. The extra 30
    // make 90, which takes (1, 0) to (0, 1).
    EXPECT_PLACE(PlaceOf(skeleton, "a", {1, 0}), 0, 1);
    EXPECT_EQ(skeleton.GetParts()[0].color, skeleton.color);
}

}
}
