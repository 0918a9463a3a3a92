/*
 * Puts tanks in awkward places and checks that the signs over them, such as names, damage and
 * arrows, stay readable. FindSigns collects what is visible in the picture, and FindFaults
 * measures those signs against each other, the controls, the edges and their tanks. It returns the
 * faults as texts, so that a failed comparison with an empty list names them. All areas are
 * brought into the same coordinates by GetArea before they are compared. The layout follows the
 * tanks over the next frames, so the tests let time pass after each change before they measure.
 */
#include "battle/overlays/LabelLayout.h"

#include "battle/overlays/GUIWeaponShootInfo.h"
#include "battle/overlays/TankPointer.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankOverlays.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Rectangle.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/GameWindow.h"

namespace GameFlow {
namespace {

class LabelLayoutTest : public MatchTest {
protected:
    // The object must have a Rectangle, since there is no check for it.
    static Rect GetArea(const SceneObject& object) {
        return object.transform.GetWorldMatrix() * object.Find<Rectangle>()->GetArea();
    }

    // A sign counts as seen if at least one of its direct parts is switched on. The sign object
    // itself may be active and yet show nothing.
    static bool IsSeen(const WorldSpaceUiBase& sign) {
        return std::ranges::any_of(
            sign.GetOwner().GetChildren(), [](const auto& part) { return part->IsActiveSelf(); });
    }

    static bool IsArrow(const WorldSpaceUiBase& sign) { return sign.GetOwner().Find<TankPointer>(); }

    static bool PointsDown(const WorldSpaceUiBase& sign) {
        return IsArrow(sign) && sign.GetOwner().Find<TankPointer>()->arrow->transform.GetRotation() == 0;
    }

    // False for a sign without a target and for one whose target isn't a tank, so such signs can't
    // fail the check.
    static bool LiesOnItsTank(const WorldSpaceUiBase& sign) {
        const Tank* tank = sign.GetTarget() ? sign.GetTarget()->Find<Tank>() : nullptr;
        if (!tank)
            return false;
        const Vec2 middle = tank->GetCenterPoint().GetFlat();
        return GetArea(sign.GetOwner())
            .Contains(WorldSpaceUiBase::CalculatePositionFromGameToGUI(sign.GetOwner(), middle));
    }

    /// How far a sign lies beside the middle of its tank.
    static float GetGap(const WorldSpaceUiBase& sign) {
        const Tank* tank = sign.GetTarget() ? sign.GetTarget()->Find<Tank>() : nullptr;
        if (!tank)
            return 0;
        const float x = WorldSpaceUiBase::CalculatePositionFromGameToGUI(sign.GetOwner(),
                                                                         tank->GetCenterPoint().GetFlat())
                            .x;
        const Rect area = GetArea(sign.GetOwner());
        // Negative while the tank's middle is below or above the sign. For a sign from 100 to 200,
        // a tank at 60 gives 40, one at 230 gives 30 and one at 150 gives -50. Signs without a
        // tank return 0 further up, which passes both checks in FindFaults.
        return std::max(area.x - x, x - area.GetEndX());
    }

    static const LabelLayout& GetLayout() {
        return *UiManager::Instance().Get<GameWindow>().GetOwner().Find<LabelLayout>();
    }

    // Signs that lie wholly outside the picture are left out, while those that are partly inside
    // stay in, so that FindFaults can report them as cut off.
    static std::vector<const WorldSpaceUiBase*> FindSigns() {
        const Rect picture = GetArea(GetLayout().picture->GetOwner());
        std::vector<const WorldSpaceUiBase*> signs;
        for (const Ref<SceneObject>& layer : GetLayout().layers)
            for (const WorldSpaceUiBase* sign : layer->FindAllInChildren<WorldSpaceUiBase>())
                if (IsSeen(*sign) && !picture.GetCommon(GetArea(sign->GetOwner())).IsEmpty())
                    signs.push_back(sign);
        return signs;
    }

    /// Every pair of signs, and of a sign and a control, that lie on each other, and what is cut off.
    static std::vector<std::string> FindFaults() {
        const LabelLayout& layout = GetLayout();
        // The part of the picture that the notch leaves free. Signs must lie inside it.
        const Rect room = layout.GetOwner().Find<engine::Canvas>()->GetNotch().GetInside(
            GetArea(layout.picture->GetOwner()));
        const std::vector<const WorldSpaceUiBase*> signs = FindSigns();
        // Without this, a layout that hides everything would pass as free of faults.
        EXPECT_GE(signs.size(), 3) << "there is something to be read";
        std::vector<std::string> faults;
        const auto check = [&](const SceneObject& sign, const SceneObject& other) {
            if (!GetArea(sign).GetCommon(GetArea(other)).IsEmpty())
                faults.push_back(sign.name + " on " + other.name);
        };
        for (const WorldSpaceUiBase* sign : signs) {
            const Rect area = GetArea(sign->GetOwner());
            const Rect seen = area.GetCommon(room);
            // Up to one unit may be missing, which allows for rounding.
            if (area.width - seen.width > 1 || area.height - seen.height > 1)
                faults.push_back(sign->GetOwner().name + " is cut off");
            // Just the height is compared, so a text may be wider than its sign.
            for (const auto& part : sign->GetOwner().GetChildren())
                if (part->Find<Text>() && area.GetCommon(GetArea(*part)).height < GetArea(*part).height - 1)
                    faults.push_back(part->name + " leaves " + sign->GetOwner().name);
            // Signs that aren't shouts must keep off the middle of their tank. Shouts may cover
            // it, but have to stay within 170 of it, so that one can tell whose they are.
            if (!sign->isShout && LiesOnItsTank(*sign))
                faults.push_back(sign->GetOwner().name + " on its tank");
            if (sign->isShout && GetGap(*sign) > 170)
                faults.push_back(sign->GetOwner().name + " is far from its tank");
            if (PointsDown(*sign) && GetGap(*sign) > 0)
                faults.push_back("an arrow points beside its tank");
            for (const WorldSpaceUiBase* other : signs)
                if (other > sign && !(IsArrow(*sign) && IsArrow(*other)))
                    check(sign->GetOwner(), other->GetOwner());
            // Controls that are hidden, by themselves or by a parent, can't cover anything.
            for (const Ref<Rectangle>& cover : layout.covers)
                if (cover->GetOwner().IsActiveInHierarchy())
                    check(sign->GetOwner(), cover->GetOwner());
        }
        return faults;
    }

    void Place(Tank& tank, float x) {
        // The transform has to be set first, because the engine is then made to update from the
        // new position.
        tank.GetTransform().SetWorldPosition({x, 2000, 210});
        tank.GetEngine().ForceUpdatePosition();
    }
};

// Three tanks of a cup, from far apart to all in one place, while they aim and fire.
TEST_F(LabelLayoutTest, WhateverFloatsOverTanksCanBeRead) {
    GUIScreenManager::Instance();
    LevelManager& session = LevelManager::Instance();
    session.CurrentChoosedTournament = session.tournamentInfo.front();
    // Refers into the chosen tournament, so it must be taken after the assignment above, and the
    // wave has to be changed before Start.
    TournamentWaveInfo& wave = session.CurrentChoosedTournament.tournamentWaveInfo.front();
    // Leaves one opponent and then doubles it, so that the wave has two equal tanks whatever it
    // had before.
    wave.tankInfos.resize(1);
    wave.tankInfos.push_back(wave.tankInfos.front());
    // With the timer running, the player's turn could end while the signs are being measured.
    Start(LevelType::LevelTournament).isTimerEnable = false;
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Tank& third = *GetMatch().secondTeamTanks.back();
    int silent = 0;
    std::string name = "weapon.Grenade.name", otherName = "weapon.Nuke.name";
    struct Case {
        float left, right, third;
        float slope = 0;
    };
    // Eight places on three screens make 24 passes in one match.
    for (const Case& places : {Case{-2000, 2000, 2600},
                               {-2000, 2000, 2000},
                               {-2000, 2000, 2100},
                               {0, 60, 120},
                               {-3040, 3040, 2840},
                               {3040, 2940, -3040},
                               {2500, -2000, -2150, -0.2f},
                               {-2500, 2500, -2000, 0.16f}})
        for (const Vec2 screen : {Vec2{720, 540}, {960, 540}, {1260, 540}}) {
            // Only the widest screen, 1260, gets a notch of 45 on two sides.
            const float notch = screen.x > 1000 ? 45 : 0;
            game.screen = {screen, {notch, 0, notch, 0}};
            // The ground is shaped along with the first two tanks. The third is placed after that,
            // so that it stands on the new ground.
            Flatten(places.slope, places.left, places.right);
            Place(third, places.third);
            Play(3);
            Advance(3);
            const auto context = [&](const char* moment) {
                return moment + (" " + std::to_string(places.left)) + " " + std::to_string(places.third) +
                       " on " + std::to_string(int(screen.x));
            };
            EXPECT_EQ(FindFaults(), engine::Lines()) << context("aims");
            GetLeft().GetOverlays().ShowDamage(6, true, true);
            Advance(12);
            EXPECT_EQ(FindFaults(), engine::Lines()) << context("burns while it aims");
            Play(2);
            // In the first pass the right tank gets the Nuke and the third the Grenade, in the
            // next pass the other way round. Without the swap a tank would repeat its name in the
            // same turn, and nothing new would be shown.
            std::swap(name, otherName);  // Each is told once in a turn.
            GetRight().CreateShootingInfo(name, false, true);
            third.CreateShootingInfo(otherName, false, true);
            GetRight().GetOverlays().ShowDamage(23, true, true);
            third.GetOverlays().ShowDamage(4, true, true);
            Advance(12);
            EXPECT_EQ(FindFaults(), engine::Lines()) << context("fires");
            // Counts the passes in which no shout is visible right after the shots. At most one of
            // the 24 may be silent, so the layout can't avoid overlaps by simply holding words
            // back.
            silent += std::ranges::none_of(FindSigns(), &WorldSpaceUiBase::isShout);
            Advance(70);
            EXPECT_EQ(FindFaults(), engine::Lines()) << context("has fired");
            Play(3);
        }
    EXPECT_LE(silent, 1) << "words wait only where there is really no room";
}

// From its first moment on, while the camera comes and while the bot drives.
TEST_F(LabelLayoutTest, TheNameOfAWeaponIsNeverCutOff) {
    GUIScreenManager::Instance();
    game.screen.size = {960, 540};
    Start(LevelType::StoryLevel).isTimerEnable = false;
    int seen = 0;
    for (int turn = 0; turn < 5; ++turn) {
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        // Restores some health in each turn, so that the match lasts for all five.
        GetMatch().GetCurrentTank()->SetHealthPoints(100);
        // The opponent stands at 3500 in the turns 0, 2 and 4 and at 5500 in the others, so the
        // camera has different ways to go.
        Place(GetRight(), turn % 2 == 0 ? 3500 : 5500);
        Fire(45, 0.1f);
        ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
        while (GetMatch().GetCurrentLevelState() == LevelState::SecondTeamTargeting) {
            // Measures after every single frame, since a name may be cut off just for a moment
            // while the camera moves.
            Advance(1);
            const Rect picture = GetArea(GetLayout().picture->GetOwner());
            for (const GUIWeaponShootInfo* name :
                 GetLayout().layers.front()->FindAllInChildren<GUIWeaponShootInfo>()) {
                const Rect area = GetArea(name->damageLabel->GetOwner());
                const Rect shown = area.GetCommon(picture);
                seen += !shown.IsEmpty();
                // A name may be wholly outside the picture or wholly inside, with less than 2
                // units missing. With a width of 80, showing 79 or nothing passes, but showing 60
                // fails.
                ASSERT_TRUE(shown.IsEmpty() || area.width - shown.width < 2)
                    << name->damageLabel->GetText() << " is cut off in turn " << turn << ": from " << area.x
                    << " to " << area.GetEndX();
            }
        }
    }
    // Makes sure that names were in the picture often enough for the check above to mean
    // something.
    EXPECT_GT(seen, 100);
}

}
}
