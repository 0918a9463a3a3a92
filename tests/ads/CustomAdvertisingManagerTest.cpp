/*
 * Checks which answer the callbacks of ShowVideo and ShowInterstitial receive, and when. The tests
 * choose the reachability of the test device, ask for an advertisement, let time pass with Advance
 * and compare the answer stored in result. Watch plays a whole video, from the request to the
 * closed card.
 */
#include "tests/GameTest.h"

#include "ads/AdvertisementCard.h"
#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "gameflow/GUIManager.h"
#include "ui/framework/UiManager.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {

class CustomAdvertisingManagerTest : public engine::GameTest {
protected:
    // With Reachability::None, ShowVideo answers NoInternet at once, but Watch expects no answer
    // until the card is closed.
    CustomAdvertisingManagerTest() { game.device.options.reachability = engine::Reachability::LocalNetwork; }

    /// What ShowVideo answers when the player closes the card after so many seconds.
    AdActionResultType Watch(int seconds) {
        // A test may call Watch twice, and the answer of the first video must not pass for that of
        // the second.
        result.reset();
        ads.ShowVideo(CustomAdPlacementType::RevivePopup,
                      [this](AdActionResultType answer) { result = answer; });
        Advance(seconds * 60);
        EXPECT_FALSE(GUIManager::Instance().IsInputEnabled());
        EXPECT_FALSE(result);
        // Closing gives the input back at once, while the card itself has three more steps to
        // disappear.
        game.GetRoot().FindAllInChildren<AdvertisementCard>().front()->Close();
        EXPECT_TRUE(GUIManager::Instance().IsInputEnabled());
        Advance(3);
        EXPECT_TRUE(game.GetRoot().FindAllInChildren<AdvertisementCard>().empty());
        // Throws if no answer has come, so a missing answer fails the test.
        return result.value();
    }

    CustomAdvertisingManager& ads = CustomAdvertisingManager::Instance();
    std::optional<AdActionResultType> result;
};

TEST_F(CustomAdvertisingManagerTest, OnlyWhoWatchesToTheEndIsRewarded) {
    EXPECT_EQ(Watch(2), AdActionResultType::Canceled);
    EXPECT_EQ(Watch(6), AdActionResultType::Watched);
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(CustomAdvertisingManagerTest, WithoutANetworkTheAnswerComesAtOnce) {
    game.device.options.reachability = engine::Reachability::None;
    ads.ShowVideo(CustomAdPlacementType::FreeChest, [this](AdActionResultType answer) { result = answer; });
    // There is no Advance before this line, so the answer must come within the call itself; only
    // the popup may take its 12 steps.
    EXPECT_EQ(result, AdActionResultType::NoInternet);
    Advance(12);
    EXPECT_TRUE(UiManager::Instance().IsWidgetCreated<UniversalPopup>());
}

TEST_F(CustomAdvertisingManagerTest, NothingInterruptsThePlayerButTheAnswerComes) {
    ads.ShowInterstitial(CustomAdPlacementType::Play, [this](AdActionResultType answer) { result = answer; });
    EXPECT_FALSE(result);
    Advance(3);
    EXPECT_EQ(result, AdActionResultType::Not_Available);
    ads.ShowInterstitial(CustomAdPlacementType::Play);
    Advance(3);
}

}
