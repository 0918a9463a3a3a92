/*
 * Checks how skeleton files are read, both the game's own content and short texts written in the
 * tests. Small cases go through ReadSkeleton, which takes pairs of name and text and returns the
 * skeleton data together with the list of mistakes. Most of them first expect that list to be
 * empty and then sample the first animation with ValueAt. Others expect exact messages, so a
 * change of wording, line counting or name suggestions shows up here.
 */
#include "engine/animation/Skeleton.h"
#include "tests/engine/animation/ReadSkeleton.h"
#include "tests/EngineTest.h"
#include "tools/Folders.h"

namespace engine {
namespace {

class SkeletonsTest : public testing::Test, protected LogCapture {};

// Samples the first animation for one number of a bone. A number without a timeline falls back to
// the rest pose, so a test can't tell from the result alone whether the number is animated. The
// bone must exist, because the result of FindBone is dereferenced unchecked.
float ValueAt(const SkeletonData& data, const std::string& bone, BoneNumber number, float time) {
    const int wanted = data.NumberOf(data.IndexOf(*data.FindBone(bone)), number);
    for (const Timeline& timeline : data.animations[0].timelines)
        if (timeline.number == wanted)
            return timeline.At(time);
    return data.rest[wanted];
}

TEST_F(SkeletonsTest, AllSkeletonsOfTheGameAreFreeOfMistakes) {
    EXPECT_EQ(Skeletons(ContentFolder / "skeletons").Check(), Lines());
}

TEST_F(SkeletonsTest, AMissingSkeletonIsNullAndReported) {
    EXPECT_EQ(Skeletons(ContentFolder / "skeletons").Find("old-ketle"), nullptr);
    EXPECT_EQ(errors, Lines{R"(unknown skeleton "old-ketle", did you mean "old-kettle"?)"});
}

TEST_F(SkeletonsTest, ASkeletonCanHaveTheDrawingsOfAnother) {
    Skeletons skeletons(ContentFolder / "skeletons");
    const auto hasLid = [&](const std::string& name, const std::string& lid) {
        // Comparing with 1 also rules out a drawing that is listed twice. The name must be known,
        // since Find returns null otherwise.
        return std::ranges::count(skeletons.Find(name)->drawings, lid) == 1;
    };
    EXPECT_TRUE(hasLid("emoji", "tank-dumpling-lid"));
    EXPECT_TRUE(hasLid("emoji:old-kettle", "tank-old-kettle-lid"));
    EXPECT_FALSE(hasLid("emoji:old-kettle", "tank-dumpling-lid"));
}

TEST_F(SkeletonsTest, BlocksAndBracesMeanTheSame) {
    for (const std::string animation :
         {"\n    a:\n      rotation: 1s 10 linear, 2s 0\n    b:\n      rotation: 1s 10 linear, 2s 0",
          "\n    a, b:\n      rotation: 1s 10 linear, 2s 0", "{a, b: {rotation: 1s 10 linear, 2s 0}}"}) {
        const auto [data, mistakes] =
            ReadSkeleton({{"test", "bones: {a: 0 0, b: 0 0}\nanimations:\n  turn: " + animation}});
        EXPECT_EQ(mistakes, Lines());
        // Halfway through the first second of a linear turn from 0 to 10 degrees.
        EXPECT_FLOAT_EQ(ValueAt(*data, "a", Rotation, 0.5f), 5);
        EXPECT_FLOAT_EQ(ValueAt(*data, "b", Rotation, 0.5f), 5);
        // The duration is the time of the last key, 2s.
        EXPECT_FLOAT_EQ(data->animations[0].duration, 2);
    }
}

TEST_F(SkeletonsTest, ADerivedFileContainsOnlyTheDifferences) {
    const auto [data, mistakes] = ReadSkeleton({
        {"parent",
         "bones: {a: {position: 10 0, rotation: 90}, b: {position: 10 5, parent: a}}\n"
         "slots: {a: pot-*, b: hat}\n"
         "animations: {go: {a: {rotation: 1s 5}, b: {rotation: 1s 5}}}\n"},
        {"test",
         "base: parent\n"
         "bones: {b: 10 7}\n"
         "slots: {c: {drawing: shoe, bone: a, under: b}}\n"
         "animations: {go: {b: {rotation: 1s 8}}}\n"},
    });
    EXPECT_EQ(mistakes, Lines());
    EXPECT_EQ(data->FindBone("b")->parent, 0);
    // Files give positions in the space of the skeleton, but the data holds them relative to the
    // parent: (10, 7) minus (10, 0) is (0, 7), which becomes (7, 0) when turned back by 90
    // degrees.
    EXPECT_NEAR(data->FindBone("b")->position.x, 7, 0.001);  // The parent bone is rotated by 90 degrees.
    // The star stands for the name of the derived skeleton, "test", although the slot is written
    // in the parent. Index 0 is the empty drawing.
    EXPECT_EQ(data->drawings, (std::vector<std::string>{"", "pot-test", "hat", "shoe"}));
    // Slot c has index 2 because it was added last, but "under: b" places it between a (0) and b
    // (1).
    EXPECT_EQ(data->orders[0], (std::vector<int>{0, 2, 1}));
    EXPECT_FLOAT_EQ(ValueAt(*data, "a", Rotation, 1), 5);
    EXPECT_FLOAT_EQ(ValueAt(*data, "b", Rotation, 1), 8);
}

TEST_F(SkeletonsTest, AMisspelledBoneOfTheBaseIsReported) {
    const auto [data, mistakes] =
        ReadSkeleton({{"parent", "bones: {barrel: 10 0}"}, {"test", "base: parent\nbones:\n  barel: 5 0"}});
    EXPECT_EQ(mistakes, Lines{R"(templates/test.yaml:3: unknown bone "barel", did you mean "barrel"?)"});
}

TEST_F(SkeletonsTest, MotionsCanBeDelayedWeakenedAndRepeated) {
    const auto [data, mistakes] =
        ReadSkeleton({{"test",
                       "bones: {a: 0 0}\n"
                       "motions: {hop: {position: 0.5s 0 -10, 1s 0 0, scale: 0.5s 2, 1s 1}}\n"
                       "animations: {go: {a: 1s hop 50% x2}}\n"}});
    EXPECT_EQ(mistakes, Lines());
    // The hop lasts 1s and starts at 1s, so its peaks are at 1.5s and 2.5s. At 50% the height is
    // -10 / 2 = -5, while the scale is weakened towards 1 and not towards 0: 1 + (2 - 1) / 2 =
    // 1.5. After the last repetition the final value stays.
    for (const auto [time, height, scale] : {std::array{0.5f, 0.0f, 1.0f},
                                             {1.5f, -5.0f, 1.5f},
                                             {2.0f, 0.0f, 1.0f},
                                             {2.5f, -5.0f, 1.5f},
                                             {9.0f, 0.0f, 1.0f}}) {
        EXPECT_FLOAT_EQ(ValueAt(*data, "a", PositionY, time), height) << time;
        EXPECT_FLOAT_EQ(ValueAt(*data, "a", ScaleX, time), scale) << time;
    }
}

TEST_F(SkeletonsTest, EachMistakeNamesFileLineAndClosestName) {
    const std::string start =
        "bones: {hull: 0 0}\nslots: {hull: pot}\nmotions:\n  hop: {rotation: 1s 5}\nanimations:\n"
        "  go:\n";  // The start of the file has six lines, so each case begins in line 7.
    // Names get a suggestion only if a similar one exists, so "wobble" and "soft" have none. The
    // two hops overlap because the first runs until 1s and the second starts at 0.5s; that mistake
    // is reported at the line of the animation, not of the bone.
    const std::pair<std::string, std::string> cases[] = {
        {"    hul: {rotation: 1s 5}", R"(7: unknown bone "hul", did you mean "hull"?)"},
        {"    hull: {rotatoin: 1s 5}", R"(7: unknown property "rotatoin", did you mean "rotation"?)"},
        {"    hull:\n      rotation: 1s 5 bonce",
         R"(8: expected something like "0.3s -12 back" instead of "1s 5 bonce")"},
        {"    hull:\n      position: 1s 5",
         R"(8: expected something like "0.3s 0 -20 back" instead of "1s 5")"},
        {"    hull:\n      rotation: 1s 5, 0.5s 3", R"(8: "0.5s 3" comes after a later time)"},
        {"    hull: wobble", R"(7: unknown motion "wobble")"},
        {"    hull: hop, 0.5s hop", "6: some motions of the same bone or slot overlap"},
        {"    easing: soft", R"(7: unknown easing "soft")"},
    };
    for (const auto& [line, mistake] : cases)
        EXPECT_EQ(ReadSkeleton({{"test", start + line}}).mistakes, Lines{"templates/test.yaml:" + mistake});
    EXPECT_EQ(ReadSkeleton({{"test", "base: test"}}).mistakes,
              Lines{"templates/test.yaml:1: test is based on itself"});
}

}
}
