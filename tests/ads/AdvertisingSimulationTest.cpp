/*
 * Tests the simulated advertising, which shows a card in the game instead of a real advertisement.
 * The service offers its modules, the tests show an advertisement through one of them, let time
 * pass with Advance, and close the card by its button, by a key or by a direct call. The result
 * then arrives through OnAdHide. Two more tests check plain calculations: where a banner is
 * placed, and which reward state belongs to a level.
 */
#include "tests/GameTest.h"

#include "ads/placements/AdsRewardedVideoPlacementsController.h"
#include "ads/services/ModuleImplementors.h"
#include "ads/simulation/AdvertisingEditorCanvas.h"
#include "ads/simulation/AdvertisingEditorSettings.h"
#include "ads/simulation/BannerView.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "unused/services/EditorAdvertisingServiceImplementor.h"

namespace GameFlow {

class AdvertisingSimulationTest : public engine::GameTest {};

TEST_F(AdvertisingSimulationTest, AVideoCountsAsWatchedOnlyAfterItsEnd) {
    const AdvertisingEditorSettings settings;
    EditorAdvertisingServiceImplementor service(settings);
    service.Initialize();
    // At 60 steps a second, this is a little more than one second, which the service gets before
    // its modules are used.
    Advance(70);
    std::vector<AdActionResultType> results;
    IInterstitial* interstitial = nullptr;
    IRewardedVideo* video = nullptr;
    for (IEventAds* module : service.GetSupportedAdsModules()) {
        module->OnAdHide.Add(this, [&](const AdReport& report) { results.push_back(report.result); });
        // Keeps the first module of each kind. The interfaces are found by a cast, because the
        // service returns its modules as a mixed list.
        interstitial = interstitial ? interstitial : dynamic_cast<IInterstitial*>(module);
        video = video ? video : dynamic_cast<IRewardedVideo*>(module);
    }
    // Shows one advertisement, leaves it open for the given seconds, and ends it with the given
    // function, which receives the card.
    const auto watch = [&](AdModule kind, int seconds, const auto& end) {
        if (kind == AdModule::Rewarded) {
            EXPECT_TRUE(video->IsVideoAvailable());
            video->ShowVideo("Tea_Time");
        } else {
            EXPECT_TRUE(interstitial->IsInterstitialAvailable());
            interstitial->ShowInterstitial("Tea_Time");
        }
        Advance(seconds * 60);
        end(AdvertisingEditorCanvas::ResourceSceneObject());
        Advance(130);  // The next advertisement is available after two seconds.
    };
    const auto close = [](AdvertisingEditorCanvas& canvas) { canvas.CloseButton_OnClick(); };
    // The same button gives Canceled after 14 seconds and Watched after 16, so the time needed for
    // the reward lies in between.
    watch(AdModule::Rewarded, 14, close);
    watch(AdModule::Rewarded, 16, close);
    watch(AdModule::Interstitial, 4, [](AdvertisingEditorCanvas& canvas) {
        EXPECT_FALSE(canvas.closeButton->GetOwner().IsActiveSelf());
        // After 4 seconds there is no close button yet, so the card is hidden directly. The result
        // given here must arrive unchanged.
        canvas.Hide(AdModule::Interstitial, AdActionResultType::Clicked);
    });
    watch(AdModule::Interstitial, 6, [](AdvertisingEditorCanvas& canvas) {
        EXPECT_TRUE(canvas.closeButton->GetOwner().IsActiveSelf());
        // The button has appeared by the sixth second. Closing an interstitial with it counts as
        // Canceled, however long it was open, because there is no reward to earn.
        canvas.CloseButton_OnClick();
    });
    using enum AdActionResultType;
    EXPECT_EQ(results, (std::vector{Canceled, Watched, Clicked, Canceled}));
    EXPECT_TRUE(game.GetRoot().FindAllInChildren<AdvertisingEditorCanvas>().empty());
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(AdvertisingSimulationTest, AKeyClosesABanner) {
    const AdvertisingEditorSettings settings;
    EditorAdvertisingServiceImplementor service(settings);
    service.Initialize();
    Advance(70);
    std::vector<AdActionResultType> results;
    for (IEventAds* module : service.GetSupportedAdsModules()) {
        // Listens to every module, so the single expected result also proves that no other module
        // reports an end.
        module->OnAdHide.Add(this, [&](const AdReport& report) { results.push_back(report.result); });
        if (auto* strip = dynamic_cast<IBanner*>(module))
            strip->ShowBanner("Tea_Time");
    }
    Advance(2);
    PressKey(SDLK_ESCAPE);
    Advance(2);
    EXPECT_EQ(results, std::vector{AdActionResultType::Watched});
    EXPECT_TRUE(game.GetRoot().FindAllInChildren<AdvertisingEditorCanvas>().empty());
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(AdvertisingSimulationTest, ABannerLeavesRoomForButtonsAndNotches) {
    using engine::Orientation;
    struct Case {
        BannerPosition place;
        Orientation orientation;
        Vec2 shift;
    };
    // A banner of 960 by 150 moves inwards by half its size, 480 or 75. Added to that are 44 at
    // the bottom in landscape, and 63 on one side: the top in portrait, the right for
    // LandscapeLeft, the left for LandscapeRight. BottomLeft with LandscapeRight thus gives 480 +
    // 63 = 543 and 75 + 44 = 119.
    const Case cases[] = {{BannerPosition::Bottom, Orientation::LandscapeLeft, {0, 75 + 44}},
                          {BannerPosition::Top, Orientation::Portrait, {0, -75 - 63}},
                          {BannerPosition::TopRight, Orientation::LandscapeLeft, {-480 - 63, -75}},
                          {BannerPosition::BottomLeft, Orientation::LandscapeRight, {480 + 63, 75 + 44}}};
    for (const auto& [place, orientation, shift] : cases) {
        CustomBannerSettings settings;
        settings.position = place;
        const auto view = BannerView::GetBannerSettings(settings, orientation);
        EXPECT_EQ(view.size, (Vec2{960, 150}));
        EXPECT_EQ(view.positionShift, shift) << int(place);
    }
}

TEST_F(AdvertisingSimulationTest, RewardsRepeatWithTheLevels) {
    using enum RewardedVideoShowingAdsState;
    const AdsRewardedVideoPlacementsController placements({{"tea", AbTestRvSettings()}});
    std::vector<RewardedVideoShowingAdsState> states;
    for (int level = 1; level <= 7; ++level)
        states.push_back(placements.GetPlacementSettings("tea", level).showAdsState);
    EXPECT_EQ(states, (std::vector{None, FreeReward, None, Rewarded, Rewarded, None, Rewarded}));
    // Levels count from 1, so 0 is an error and does not wrap around. An unknown placement throws
    // as well, instead of getting default settings.
    EXPECT_THROW(placements.GetPlacementSettings("tea", 0), std::invalid_argument);
    EXPECT_THROW(placements.GetPlacementSettings("coffee", 1), std::invalid_argument);
}

}
