/*
 * Checks how GarageBoxManager turns the chests of the online account into boxes with a state, a
 * type and a timer. ServerMapManager supplies the known kinds of chest, the user supplies the
 * chests by place, and OnMultiplayerUserInitialized brings them into the boxes.
 */
#include "progress/gifts/GarageBoxManager.h"

#include "online/AccountManager.h"
#include "online/HTTPRequestManager.h"
#include "online/ServerMapManager.h"
#include "tests/GameTest.h"

namespace GameFlow {

using GarageBoxManagerTest = GameTest;

// AccountServiceTest checks how a player starts the time until a box can be opened.
TEST_F(GarageBoxManagerTest, ShowsTheBoxesOfTheAccountAndOpensOneAtATime) {
    GarageBoxManager& boxes = GarageBoxManager::Instance();
    Advance(1);
    const auto getState = [&](int place) { return boxes.InitializeBoxWithNumber(place).state; };
    ServerMapManager::Instance().Chests = {{1, "small", 0, 0, 0, {}}, {3, "golden", 0, 0, 0, {}}};
    const auto user = std::make_shared<MultiplayerUser>();
    user->serverTime = "2030-05-01T12:00:00Z";
    // Place 0 has no opening time, place 1 opens 100 seconds after serverTime, and place 2 has a
    // name that Chests doesn't contain, so it stays empty.
    user->chests = {{"a", "small", "TEMPORARY", {}},
                    {"b", "golden", "TEMPORARY", "2030-05-01T12:01:40Z"},
                    {"c", "unknown", "TEMPORARY", {}}};
    HTTPRequestManager::playWithoutNetwork = true;
    AccountManager::Instance().SetUser(user);
    HTTPRequestManager::playWithoutNetwork = false;
    EXPECT_EQ(getState(0), GarageBoxState::None) << "a developer has switched the account off";

    AccountManager::OnMultiplayerUserInitialized();
    // Raising it a second time must leave the same boxes and add none.
    AccountManager::OnMultiplayerUserInitialized();
    EXPECT_EQ(getState(0), GarageBoxState::Waiting);
    EXPECT_EQ(getState(1), GarageBoxState::Timer);
    EXPECT_EQ(getState(2), GarageBoxState::None);
    EXPECT_EQ(boxes.InitializeBoxWithNumber(1).info.type, GarageBoxType::Gold);
    EXPECT_NEAR(boxes.GetTimer().GetTimerInSeconds(), 100, 1);
    // The running timer at place 1 blocks opening until that box reaches the state Open.
    EXPECT_FALSE(boxes.IsAbleToOpen());
    boxes.ChangeStateByBoxNumber(1, GarageBoxState::Open);
    EXPECT_TRUE(boxes.IsAbleToOpen());
}

}
