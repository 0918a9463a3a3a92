#include "tests/GameTest.h"

#include "engine/device/Journal.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GameManager.h"
#include "services/consent/UserConsentManager.h"
#include "services/platform/IConsentPlatform.h"
#include "ui/start/GDPRWindowController.h"

namespace GameFlow {

class UserConsentTest : public engine::GameTest {
protected:
    GDPRWindowController* FindWindow() {
        const auto windows = game.GetRoot().FindAllInChildren<GDPRWindowController>();
        return windows.empty() ? nullptr : windows.front();
    }
    void Touch(const Component& button) {
        Tap(GetMiddle(button.GetOwner()));
        Advance(4);
    }
    int GetConsent() const { return game.device.store.GetInt("cons"); }
};

TEST_F(UserConsentTest, ANewPlayerAgreesBeforeTheGameGoesOn) {
    Instantiate(game.templates.Get("Main"), game.GetRoot());
    Advance(200);
    ASSERT_TRUE(FindWindow());
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::None);
    const auto countPages = [] {
        return std::ranges::count_if(engine::Journal::GetLines(), [](const std::string& line) {
            return line.find("tanksfortea.example/terms") != std::string::npos;
        });
    };
    Touch(*FindWindow()->termsButton);
    EXPECT_EQ(countPages(), 1);
    EXPECT_EQ(GetConsent(), 0);
    Advance(30);  // A second touch that follows at once would not count.
    Touch(*FindWindow()->acceptButton);
    Advance(60);
    EXPECT_FALSE(FindWindow());
    EXPECT_EQ(GetConsent(), 1);
    EXPECT_EQ(game.device.store.GetInt("IABTCF_gdprApplies"), 1);
    EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(UserConsentTest, FromTheSettingsThePapersAreOnlyShown) {
    bool isClosed = false;
    UserConsentManager::Instance().ShowGdprFromSettings([&] { isClosed = true; });
    Advance(4);
    Touch(*FindWindow()->acceptButton);
    EXPECT_TRUE(isClosed);
    EXPECT_FALSE(FindWindow());
    EXPECT_EQ(GetConsent(), 0);
}

}
