#include "progress/gifts/GarageBoxManager.h"

#include "tests/GameTest.h"

#include "online/HTTPRequestManager.h"

namespace GameFlow {
namespace {

/// A server with two boxes of the player, the second already opening.
class Account : public IGarageBoxAccount {
public:
    std::vector<GarageBoxDescription> GetDescriptions() const override {
        return {{1, "small", 3600}, {3, "golden", 14400}};
    }
    std::vector<GarageBoxOnAccount> GetBoxes() const override {
        return {{"a", "small", "TEMPORARY", {}},
                {"b", "golden", "TEMPORARY", now.AddSeconds(100)},
                {"c", "unknown", "TEMPORARY", {}}};
    }
    DateTime GetServerTime() const override { return now; }
    void StartChestTimer(const std::string& id, std::function<void()> onStarted) override {
        started.push_back(id);
        onStarted();
    }

    const DateTime now = {2030, 5, 1, 12};
    std::vector<std::string> started;
};

class GarageBoxManagerTest : public GameTest {};

TEST_F(GarageBoxManagerTest, BoxesOfTheAccountOpenOneAfterTheOther) {
    Account account;
    GarageBoxManager& boxes = GarageBoxManager::Instance();
    Advance(1);
    EXPECT_EQ(boxes.InitializeBoxWithNumber(0).state, GarageBoxState::None) << "there is no account";

    boxes.Construct(&account);
    boxes.OnEnable();
    HTTPRequestManager::playWithoutNetwork = true;
    account.OnMultiplayerUserInitialized();
    HTTPRequestManager::playWithoutNetwork = false;
    EXPECT_EQ(boxes.InitializeBoxWithNumber(0).state, GarageBoxState::None) << "a developer wants none";

    account.OnMultiplayerUserInitialized();
    account.OnMultiplayerUserInitialized();
    EXPECT_EQ(boxes.InitializeBoxWithNumber(0).state, GarageBoxState::Waiting);
    EXPECT_EQ(boxes.InitializeBoxWithNumber(1).info.type, GarageBoxType::Gold);
    EXPECT_EQ(boxes.InitializeBoxWithNumber(1).state, GarageBoxState::Timer);
    EXPECT_EQ(boxes.InitializeBoxWithNumber(2).state, GarageBoxState::None);
    EXPECT_NEAR(boxes.GetTimer().GetTimerInSeconds(), 100, 1);
    boxes.StartTimerWithBoxNumber(0);
    EXPECT_TRUE(account.started.empty()) << "one at a time";

    boxes.SkipTime(100);
    boxes.ChangeStateByBoxNumber(1, GarageBoxState::Open);
    boxes.StartTimerWithBoxNumber(0);
    EXPECT_EQ(account.started, std::vector<std::string>{"a"});
    EXPECT_EQ(boxes.GetTimer().GetTimerInSeconds(), 3600);
    boxes.OnDisable();
    boxes.Construct(nullptr);
}

}
}
