#include "ui/battle/GameWindow.h"

#include "battle/tanks/TankEngine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Random.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/WeaponBar.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/framework/UiManager.h"

#include <sstream>

namespace GameFlow {
namespace {

/// Plays with nothing but fingers on the screen.
class GameWindowTest : public MatchTest {
protected:
    void SetUp() override {
        GUIScreenManager::Instance();
        Start(LevelType::StoryLevel);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        Play(2);
        Advance(2);
    }

    SceneObject& Find(const std::string& path) const { return *hud.GetOwner().FindChild("Safe/" + path); }

    GameWindow& hud = UiManager::Instance().Get<GameWindow>();
};

TEST_F(GameWindowTest, AFingerAimsAndTheButtonFires) {
    Tank& tank = GetLeft();
    const Vec2 place = GetMiddle(*hud.targetInfo) + Vec2{-80, 60};
    const float angle = tank.GetTargetBarrelAngle();
    Drag(place, {0, -60});
    EXPECT_GT(tank.GetTargetBarrelAngle(), angle + 5);
    Drag(place, {-10, 100});
    EXPECT_LT(tank.GetTargetBarrelAngle(), angle + 5);

    Tap(GetMiddle(Find("Weapons/Fire")));
    EXPECT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 20)) << "the shot is over";
    EXPECT_FALSE(Find("Weapons/Fire").IsActiveInHierarchy()) << "only one's own turn can be played";
}

TEST_F(GameWindowTest, TheStickDrivesUntilItIsLetGo) {
    const Tank& tank = GetLeft();
    const float start = tank.GetTransform().GetWorldPosition().x;
    const float fuel = tank.GetEngine().gasTankVolume;
    const Vec2 stick = GetMiddle(Find("Drive/Stick"));
    Send(SDL_FINGERDOWN, stick);
    Send(SDL_FINGERMOTION, stick + Vec2{50, 0});
    Play(1);
    const float end = tank.GetTransform().GetWorldPosition().x;
    EXPECT_GT(end, start + 50);
    EXPECT_LT(tank.GetEngine().gasTankVolume, fuel);
    Send(SDL_FINGERUP, stick);
    Play(2);
    const float rest = tank.GetTransform().GetWorldPosition().x;
    Play(1);
    EXPECT_NEAR(tank.GetTransform().GetWorldPosition().x, rest, 1);
}

TEST_F(GameWindowTest, TheBarOffersAllWeaponsAndClosesWithTheChoice) {
    const Tank& tank = GetLeft();
    Tap(GetMiddle(Find("Weapons/Select")));
    Advance(30);
    ASSERT_TRUE(hud.weaponBar->IsNeedShowWeaponsBar());
    const auto slots = hud.weaponBar->slots->GetOwner().FindAllInChildren<WeaponSlot>();
    ASSERT_EQ(slots.size(), tank.availableWeapons.size());
    Tap(GetMiddle(slots[1]->GetOwner()));
    Advance(30);
    EXPECT_FALSE(hud.weaponBar->IsNeedShowWeaponsBar());
    ASSERT_TRUE(tank.LastSelectedWeaponInfo);
    EXPECT_EQ(tank.LastSelectedWeaponInfo->type, tank.availableWeapons[1].type);
}

/// A whole match of the story that a finger plays. A game of its own for each.
class StoryByHand : public GameWindowTest {
public:
    /// How it ended, in words that differ when anything in it did.
    std::string PlayToTheEnd(std::uint64_t seed) {
        Random::Seed(seed);
        SetUp();
        std::ostringstream result;
        for (int turn = 0; turn < 20 && !IsOver(); ++turn) {
            result << GetLeft().GetHealthPoints() << " " << GetRight().GetHealthPoints() << " "
                   << GetRight().GetCenterPoint().x << "\n";
            Advance(2);
            const Vec2 place = GetMiddle(Find("Timer")) + Vec2{-300, 200};
            Send(SDL_FINGERDOWN, place);
            Send(SDL_FINGERMOTION, place + GetWayToHit());
            Send(SDL_FINGERUP, place);
            Send(SDL_FINGERDOWN, GetMiddle(Find("Weapons/Fire")));
            Send(SDL_FINGERUP, GetMiddle(Find("Weapons/Fire")));
            PlayUntil([&] {
                return IsOver() || GetMatch().GetCurrentLevelState() != LevelState::FirstTeamTargeting;
            });
            PlayUntil([&] {
                return IsOver() || GetMatch().GetCurrentLevelState() == LevelState::FirstTeamTargeting;
            });
        }
        EXPECT_TRUE(IsOver());
        return result.str();
    }

private:
    // How far the finger must move for a shot at 45 degrees that lands on the opponent.
    Vec2 GetWayToHit() const {
        const Tank& tank = GetLeft();
        const float distance = GetRight().GetCenterPoint().x - tank.GetWeaponSpawnPoint().x;
        const float speed = std::sqrt(distance * WeaponGeneral::GRAVITY_ACCELERATION / WeaponGeneral::SCALE);
        const Vec2 wanted = Vec2{speed / tank.weapons.front()->GetMaxVelocity(), 0}.GetRotated(45);
        const Vec2 present = Vec2{tank.GetWeaponDragRatio(), 0}.GetRotated(tank.GetTargetBarrelAngle());
        return (wanted - present) * Vec2{1, -1} * (hud.touches->aimJoystickSensitivityReduction * 540 / 640);
    }

    static bool IsOver() { return GameManager::Instance().GetCurrentGameState() != GameState::Game; }
    void TestBody() override {}
};

TEST(StoryByHandTest, TheSameFingerWinsTheSameMatch) {
    const std::string first = StoryByHand().PlayToTheEnd(7);
    EXPECT_EQ(StoryByHand().PlayToTheEnd(7), first);
}

}
}
