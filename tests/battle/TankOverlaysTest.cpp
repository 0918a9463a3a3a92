/*
 * Checks the overlays in a running story match by moving tanks, camera, ground or window and then
 * measuring where the texts and bars end up. The common setup stops in the first turn of the
 * player, and the tests then trigger overlays directly through TankOverlays or by changing the
 * state of the match. Positions are read after at least one pass of the game loop, since the
 * layout follows the tanks there. Many tests first put a tank where the overlay has little room,
 * because overlaps and cut texts show up there.
 */
#include "battle/tanks/TankOverlays.h"
#include "foundation/kinds/EmojiAnimationType.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"

#include "battle/BattleWindow.h"
#include "battle/camera/CameraController.h"
#include "battle/overlays/AimCircle.h"
#include "battle/overlays/EmojiSkeletonAnimation.h"
#include "battle/overlays/GUIDamageInfo.h"
#include "battle/overlays/GUIDamageInfoOverTank.h"
#include "battle/overlays/GUIDamageInfoOverTankController.h"
#include "battle/overlays/GUIWeaponShootInfo.h"
#include "battle/overlays/TankInfo.h"
#include "battle/overlays/TankPointer.h"
#include "battle/overlays/TargetInfo.h"
#include "battle/overlays/WaitAnimation.h"
#include "engine/ui/Rectangle.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIScreenManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/TankNavigationArrow.h"

#include <map>

namespace GameFlow {
namespace {

/// Tests what is shown over the tanks of a match, such as names and health bars.
class TankOverlaysTest : public MatchTest {
protected:
    void SetUp() override {
        GUIScreenManager::Instance();
        Start(LevelType::StoryLevel);
        // A failed assertion in SetUp keeps the body of the test from running, so the tests can
        // rely on a match in which the player aims.
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        Play(2);
    }

    template<typename T>
    std::vector<T*> FindAll() const {
        // Hidden overlays are included, because pointers, bubbles and arrows are switched off and
        // on rather than created anew. The pointers belong to the scene, so search again after
        // overlays may have been replaced or have expired.
        return BattleWindow::Find()->GetParentForTankUI().FindAllInChildren<T>(Inactive::Include);
    }

    static Rect GetArea(const SceneObject& object) {
        // The world matrix brings rectangles with different parents into one coordinate system, so
        // that their overlap can be calculated.
        return object.transform.GetWorldMatrix() * object.Get<Rectangle>().GetArea();
    }
};

TEST_F(TankOverlaysTest, LostHealthRunsOutSomeTimeAfterTheLastHit) {
    TankInfo& info = *GetLeft().GetOverlays().GetTankInfo();
    info.GetOwner().SetActive(true);
    // The hits are one second apart. Each one starts the delay again, so the bar behind the health
    // bar stays full through all three and shrinks only during the second second after the last.
    for (const float ratio : {0.9f, 0.7f, 0.5f}) {
        info.SetHealthRatio(ratio);
        Play(1);
        EXPECT_EQ(info.backHealthBar->GetShare(), 1) << ratio;
    }
    Play(1);
    EXPECT_LT(info.backHealthBar->GetShare(), 1);
    Play(6);  // The health bar gets shorter in 50 steps, and each step waits for a frame of the test.
    EXPECT_NEAR(info.backHealthBar->GetShare(), 0.5f, 0.001f);

    // A loss of 0.005 is below what the bar reacts to, so it stays at 0.5 however long the test
    // waits.
    info.SetHealthRatio(0.495f);
    Play(4);
    EXPECT_NEAR(info.backHealthBar->GetShare(), 0.5f, 0.001f) << "the loss is too small to be shown";
}

TEST_F(TankOverlaysTest, TheNameOfAWeaponStaysOnTheScreen) {
    CameraController& camera = CameraController::Instance();
    const Vec2 size = camera.GetVisibleSize();
    const Vec2 window = game.screen.size;
    const float middle = camera.GetPosition().y;
    Transform& tank = GetRight().GetTransform();
    // The upper edge of the view is at half its height from the middle, so 0.4 puts the tank close
    // below it, where the health bars are.
    tank.SetWorldPosition({tank.GetWorldPosition().x, middle + 0.4f * size.y, 0});
    for (const float side : {-0.49f, 0.49f}) {
        // Moving the camera by 0.49 of the visible width leaves the tank just 0.01 of the width
        // inside the edge. With a negative side the camera is left of the tank, and the tank
        // appears at the right edge.
        camera.SetPosition(Vec2{tank.GetWorldPosition().x + side * size.x, middle});
        GetRight().CreateShootingInfo("Sausage Chain", false, true);
        for (const float share : {1.0f, 0.4f, 1.0f}) {  // The window shrinks and grows again.
            // The name is created once per side and must adapt to each size of the window while it
            // is shown. Returning to the full size checks that it also gets its room back.
            game.screen.size = window * share;
            Advance(2);
            ASSERT_EQ(FindAll<GUIWeaponShootInfo>().size(), 1) << "a new name replaces the old one";
            const GUIWeaponShootInfo& name = *FindAll<GUIWeaponShootInfo>().front();
            // Offsets count from the middle of the parent, so half its width is the distance to
            // either edge.
            const float room = BattleWindow::Find()->GetParentForTankUI().Find<Rectangle>()->GetSize().x / 2;
            const float place = std::abs(name.GetPlace().GetOffset().x);
            EXPECT_GT(place, room / 2) << "the tank isn't at the edge";
            EXPECT_LT(name.GetPlace().GetOffset().y, 300) << "the name must not be behind the health bars";
            // The outer end of the text is its distance from the middle plus half its width. The
            // extra 1 allows for rounding.
            EXPECT_LE(place + name.damageLabel->GetNaturalSize().x / 2, room + 1);
        }
    }
}

TEST_F(TankOverlaysTest, TwoTanksThatFireAtOnceShowTheNamesOfBothWeapons) {
    const CameraController& camera = CameraController::Instance();
    for (const float height : {0.0f, 0.4f}) {  // High up, the health bars push both names down.
        const Vec2 middle = camera.GetPosition() + Vec2{0, height * camera.GetVisibleSize().y};
        // Just 200 units lie between the tanks, which is too little for both names side by side,
        // so one has to move up or down.
        GetLeft().GetTransform().SetWorldPosition({middle.x - 100, middle.y, 0});
        GetRight().GetTransform().SetWorldPosition({middle.x + 100, middle.y, 0});
        for (const Tank* tank : {&GetLeft(), &GetRight()})
            tank->GetOverlays().ShowWeaponName("Sausage Chain");
        Advance(3);
        const auto names = FindAll<GUIWeaponShootInfo>();
        ASSERT_EQ(names.size(), 2);
        const float way = names[0]->GetPlace().GetOffset().y - names[1]->GetPlace().GetOffset().y;
        // The order of the names doesn't matter, only that their vertical distance exceeds the
        // height of a line.
        EXPECT_GT(std::abs(way), names[0]->damageLabel->GetNaturalSize().y) << height;
    }
}

TEST_F(TankOverlaysTest, AllTextsOfATankAtTheEndOfTheGroundCanBeRead) {
    TankOverlays& overlays = GetLeft().GetOverlays();
    overlays.GetTankInfo()->GetOwner().SetActive(true);  // As in a tournament.
    for (const Vec2 size : {Vec2{720, 540}, Vec2{960, 540}, Vec2{1260, 540}})
        for (const float height : {0.0f, 400.0f, 800.0f}) {
            game.screen.size = size;
            // The slope times -2700 gives the wanted height at the left tank again: 400 / -2700 is
            // about -0.148, and -0.148 * -2700 is about 400.
            Flatten(height / -2700, -2700, 2160);
            overlays.ShowWeaponName("Sausage Chain");
            for (const int damage : {20, 7})
                overlays.ShowDamage(damage, true, true);
            Advance(1);
            Play(0.8);

            std::vector<const SceneObject*> texts = {&overlays.GetTankInfo()->GetOwner(),
                                                     &overlays.GetTargetInfo()->GetOwner()};
            for (const GUIWeaponShootInfo* name : FindAll<GUIWeaponShootInfo>())
                texts.push_back(&name->damageLabel->GetOwner());
            for (const GUIDamageInfo* number : FindAll<GUIDamageInfo>())
                texts.push_back(&number->damageLabel->GetOwner());
            // Two fixed overlays, one weapon name and the two damage numbers. Anything left over
            // from the previous pass would raise the count.
            ASSERT_EQ(texts.size(), 5);
            const float room = BattleWindow::Find()->GetParentForTankUI().Find<Rectangle>()->GetSize().x;
            constexpr float Tilt = 20;  // Turned numbers seem to take that much more room.
            for (std::size_t i = 0; i < texts.size(); ++i) {
                const Rect area = GetArea(*texts[i]);
                // The part of the text that can be seen. The area reaches from -540 up to 366,
                // because the top 174 units are not counted as free.
                const Rect seen = area.GetCommon({-room / 2, -540, room, 1080 - 174});
                EXPECT_GT(seen.width, area.width - Tilt) << size.x << ' ' << height << ' ' << i;
                EXPECT_GT(seen.height, area.height - Tilt) << size.x << ' ' << height << ' ' << i;
                // Going only up to i compares each pair once and never a text with itself.
                for (std::size_t k = 0; k < i; ++k) {
                    const Vec2 common = area.GetCommon(GetArea(*texts[k])).GetSize();
                    // Two areas collide only if they overlap in both directions, so the smaller
                    // overlap decides. Texts that share 200 units in width but 10 in height pass.
                    EXPECT_LT(std::min(common.x, common.y), Tilt)
                        << size.x << ' ' << height << ' ' << i << ' ' << k;
                }
            }
            // Gives the damage numbers time to vanish before the next pass counts the texts.
            Play(1);
        }
}

TEST_F(TankOverlaysTest, TheHealthBarsDoNotCoverTheAimOfATankOnAHighHill) {
    const SceneObject& window = UiManager::Instance().Get<GameWindow>().GetOwner();
    for (const float x : {-2240.0f, -1000.0f}) {
        // As the slope is 300 / x, the ground at the left tank has the height 300 for both places.
        Flatten(300 / x, x, 2160);
        Advance(2);
        const Rect aim = GetArea(GetLeft().GetOverlays().GetTargetInfo()->GetOwner());
        for (const char* bar : {"Safe/Left/Portrait", "Safe/Left/Health/Bar"})
            EXPECT_TRUE(aim.GetCommon(GetArea(*window.FindChild(bar))).IsEmpty()) << bar << " at " << x;
    }
}

TEST_F(TankOverlaysTest, ThePointerAndTheThinkingBubbleShowTheOpponent) {
    ASSERT_EQ(FindAll<TankPointer>().size(), 1);
    const TankPointer& pointer = *FindAll<TankPointer>().front();
    EXPECT_EQ(pointer.Tank.Get(), &GetRight());
    EXPECT_TRUE(pointer.GetOwner().IsActiveSelf());
    const SceneObject& target = *pointer.GetOwner().FindChild("Sign");
    // A copy of the scale, to be compared after some time. An unchanged value would mean that the
    // animation stands still.
    const float size = target.transform.GetScale().x;
    Play(0.2);
    EXPECT_NE(target.transform.GetScale().x, size) << "the target doesn't beat";
    Fire(60, 0.2f);
    Play(0.2);
    EXPECT_FALSE(pointer.GetOwner().IsActiveSelf());

    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    ASSERT_EQ(FindAll<WaitAnimation>().size(), 1);
    const SceneObject& bubble = FindAll<WaitAnimation>().front()->GetOwner();
    // The bubble exists from the start of the turn but appears with a delay, so the test waits up
    // to 3 for it.
    ASSERT_TRUE(PlayUntil([&] { return bubble.IsActiveSelf(); }, 3));
    Advance(3);
    const Rect dots = GetArea(*bubble.FindChild("Sign"));
    Advance(3);
    EXPECT_NE(GetArea(*bubble.FindChild("Sign")).y, dots.y) << "the bubble doesn't hop";
    GetRight().GetOverlays().ShowWeaponName("Sausage Chain");
    const SceneObject& name = FindAll<GUIWeaponShootInfo>().front()->damageLabel->GetOwner();
    // Looks at every one of the first frames, since a name that moves away from the bubble only
    // later would cover it for a moment.
    for (int frame = 0; frame < 3; ++frame) {
        Advance(1);
        EXPECT_TRUE(GetArea(name).GetCommon(GetArea(bubble)).IsEmpty()) << "the bubble is covered";
    }
    GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
    EXPECT_FALSE(bubble.IsActiveSelf());
    // Both changes happen without a frame in between. The appearance that the opponent's turn has
    // scheduled must be dropped, or the bubble would come up in the turn of the player.
    for (const LevelState turn : {LevelState::SecondTeamTargeting, LevelState::FirstTeamTargeting})
        GetMatch().SetCurrentLevelState(turn);
    // As long as the limit above, within which the bubble appears in a normal turn.
    Play(3);
    EXPECT_FALSE(bubble.IsActiveSelf()) << "the turn was over before the bubble appeared";
}

// The overlays must not appear in the middle of the screen first.
TEST_F(TankOverlaysTest, OverlaysAppearOverTheirTankAtOnce) {
    Advance(1);
    GetRight().CreateShootingInfo("Mister Boom", false, true);
    // Runs one pass of the loop without any time going by, so the name is placed but its fade-in
    // hasn't begun and alpha is still 0.
    game.loop.Advance(0);
    ASSERT_EQ(FindAll<GUIWeaponShootInfo>().size(), 1);
    const GUIWeaponShootInfo& name = *FindAll<GUIWeaponShootInfo>().front();
    EXPECT_EQ(name.damageLabel->color.alpha, 0);
    const Vec2 wanted = WorldSpaceUiBase::CalculatePositionFromGameToGUI(
        name.GetOwner(), GetRight().GetTransform().GetWorldPosition().GetFlat());
    // The offset of the name from its tank is taken away, which leaves the point that the overlay
    // is attached to.
    const Vec2 place = name.GetOwner().Find<Rectangle>()->GetOffset() - name.offset;
    EXPECT_LT((place - wanted).GetLength(), 5);
    // Guards the check itself: if the tank were near the middle, an overlay that wrongly starts
    // there would pass too.
    EXPECT_GT(std::abs(wanted.x), 100);
}

TEST_F(TankOverlaysTest, ArrowsPointAtTanksBesideTheScreen) {
    CameraController& camera = CameraController::Instance();
    const TankNavigationArrow* arrow = nullptr;
    for (const TankNavigationArrow* found : FindAll<TankNavigationArrow>())
        arrow = found->GetParentTank() == &GetLeft() ? found : arrow;
    ASSERT_TRUE(arrow);
    const Vec2 tank = GetLeft().GetCenterPoint().GetFlat();
    // Moves the camera nearer, because the whole ground would be visible at the normal scale.
    camera.SetScale(6);
    // The arrow is updated in the loop, so the camera gets two frames after every move before the
    // arrow is read.
    const auto look = [&](Vec2 place) {
        camera.SetPosition(place);
        Advance(2);
    };
    look(tank);
    EXPECT_FALSE(arrow->IsActive());
    // The view reaches 0.5 of its width to each side. A camera 0.7 to the right leaves the tank
    // 0.2 of the width beyond the left edge.
    look(tank + Vec2{camera.GetVisibleSize().x * 0.7f, 0});
    EXPECT_TRUE(arrow->IsActive());
    EXPECT_EQ(arrow->GetCurrentArrowState(), ArrowState::Left);
    // Moves the camera up as well, so the tank is beyond the left and the lower edge at once, and
    // the arrow stays hidden.
    look(tank + camera.GetVisibleSize() * 0.7f);
    EXPECT_FALSE(arrow->IsActive()) << "the tank is also below the screen";
}

TEST_F(TankOverlaysTest, TheArcShowsThePower) {
    AimCircle& circle = GetLeft().GetOverlays().GetAimCircle();
    // Simple values of red make the blending easy to check. The colors belong to the powers 0,
    // 0.5, 0.8 and 1, and values in between are mixed linearly.
    circle.minDragColor = {0, 0, 0};
    circle.fiftyPercentColor = {100, 0, 0};
    circle.eightyPercentColor = {200, 0, 0};
    circle.maxDragColor = {240, 0, 0};
    // 0.65 is half way from 0.5 to 0.8, which gives 150 between 100 and 200. 0.9 is half way from
    // 0.8 to 1, which gives 220 between 200 and 240.
    for (const auto& [power, red] :
         std::map<float, int>{{0, 0}, {0.25f, 50}, {0.5f, 100}, {0.65f, 150}, {0.9f, 220}, {1, 240}}) {
        circle.SetAim(45, power);
        EXPECT_NEAR(circle.currentTrajectorySprites.front()->color.red, red, 1) << power;
    }
    circle.SetPrevious();
    // The arc of the previous aim is kept, but with a third of the full alpha of 255.
    EXPECT_EQ(circle.previousTrajectorySprites.front()->color.alpha, 85);
}

TEST_F(TankOverlaysTest, ManyDamageNumbersAtOnceCanAllBeRead) {
    Flatten(0, 3000, 3200);  // Both tanks are near the right edge of the screen.
    Advance(1);
    const float room = BattleWindow::Find()->GetParentForTankUI().Find<Rectangle>()->GetSize().x / 2;
    for (int shot = 0; shot < 10; ++shot) {
        // Six numbers for each of the two tanks make the 12 that are expected below. The repeated
        // 15 must appear twice and not be merged.
        for (const int damage : {7, 15, 3, 28, 15, 9})
            for (const Tank* tank : {&GetLeft(), &GetRight()})
                tank->GetOverlays().ShowDamage(damage, true, true);
        Play(0.5);
        const auto numbers = FindAll<GUIDamageInfo>();
        ASSERT_EQ(numbers.size(), 12);
        const auto getPlace = [](const GUIDamageInfo* number) {
            return number->damageLabel->GetTransform().GetWorldPosition();
        };
        for (std::size_t i = 0; i < numbers.size(); ++i) {
            EXPECT_LT(getPlace(numbers[i]).x, room - 40);
            for (std::size_t k = 0; k < i; ++k) {
                const Vec3 way = getPlace(numbers[i]) - getPlace(numbers[k]);
                // Numbers may be close in one direction if they are far enough apart in the other:
                // 10 across and 60 up is readable, 80 across and 50 up is not.
                EXPECT_TRUE(std::abs(way.x) > 90 || std::abs(way.y) > 55) << way.x << ' ' << way.y;
            }
        }
        // The numbers of this shot must be gone before the next one, or there would be more than
        // 12.
        Play(1);
    }
}

TEST_F(TankOverlaysTest, DamageNumbersGlideAsideWhenTheAimAppears) {
    SceneObject& aim = GetLeft().GetOverlays().GetTargetInfo()->GetOwner();
    // With the aim hidden, the numbers take up its place first. Showing it later forces them to
    // move.
    aim.SetActive(false);
    for (int i = 0; i < 8; ++i)
        GetLeft().GetOverlays().ShowDamage(20, true, true);
    Play(0.6);
    const auto numbers = FindAll<GUIDamageInfo>();
    ASSERT_EQ(numbers.size(), 8);
    aim.SetActive(true);
    float farthest = 0;
    for (int frame = 0; frame < 10; ++frame) {
        std::vector<Vec2> places;
        for (const GUIDamageInfo* number : numbers)
            places.push_back(number->offset);
        Advance(1);
        // Keeps the longest way that a number moves within a single frame. More than 1 proves that
        // something moved, and less than 50 that nothing jumped.
        for (std::size_t i = 0; i < places.size(); ++i)
            farthest = std::max(farthest, (numbers[i]->offset - places[i]).GetLength());
    }
    EXPECT_GT(farthest, 1);
    EXPECT_LT(farthest, 50);
}

TEST_F(TankOverlaysTest, OnlyDamagedTanksGetANumber) {
    auto& controller = GUIDamageInfoOverTankController::Instance();
    // The number shown is the last health minus the present one. The right tank gets 12, while the
    // left one has lost nothing and gets no number.
    GetRight().LastHealthPoints = GetRight().GetHealthPoints() + 12;
    GetLeft().LastHealthPoints = GetLeft().GetHealthPoints();
    controller.ShowRoundDamageInfoOnTank(GetMatch().tanks);
    EXPECT_EQ(controller.GetCountInfosOnScreen(), 1);
    const SceneObject& battle = *GetRight().GetOwner().GetParent();
    ASSERT_EQ(battle.FindAllInChildren<GUIDamageInfoOverTank>().size(), 1);
    EXPECT_EQ(battle.FindAllInChildren<GUIDamageInfoOverTank>().front()->pointsLabel->GetText(), "12");
    Play(2);
    EXPECT_TRUE(battle.FindAllInChildren<GUIDamageInfoOverTank>().empty());
}

TEST_F(TankOverlaysTest, ATankShowsOneEmojiAtATime) {
    EmojiSkeletonAnimation& emoji = *GetLeft().GetOverlays().GetTankEmoji();
    const std::string& id = GetLeft().DriverID;
    emoji.EmojiButtonPressed(EmojiAnimationType::Sad, id);
    // Comes while the first emoji is still shown and is ignored. The same call is accepted once
    // that emoji has ended.
    emoji.EmojiButtonPressed(EmojiAnimationType::Fun, id);
    EXPECT_EQ(emoji.GetCurrentAnimationType(), EmojiAnimationType::Sad);
    Play(2);
    EXPECT_FALSE(emoji.IsEmojiShowing());
    emoji.EmojiButtonPressed(EmojiAnimationType::Fun, id);
    EXPECT_EQ(emoji.GetCurrentAnimationType(), EmojiAnimationType::Fun);
}

}
}
