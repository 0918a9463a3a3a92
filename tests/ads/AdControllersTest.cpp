/*
 * Runs the controllers for videos, banners and cross promotion, and the AdvertisingManager,
 * against fake services that do no real advertising. Start hands a controller four services and
 * then lets each report how its start went. A test makes its requests through the controller,
 * raises events such as OnAdHide on a fake module by hand, and compares the answers that Note has
 * gathered in results.
 */
#include "tests/EngineTest.h"

#include "ads/AdvertisingManager.h"
#include "ads/controllers/BannerController.h"
#include "ads/controllers/CrossPromoController.h"
#include "ads/controllers/RewardedVideoController.h"
#include "ads/services/AdAnalyticsTracker.h"
#include "engine/device/Device.h"

namespace GameFlow {

/// An advertising service for which the test decides whether advertisements are available.
struct FakeService : IAdvertisingService {
    struct Video : RewardedVideoModuleImplementor {
        using RewardedVideoModuleImplementor::RewardedVideoModuleImplementor;
        bool IsVideoAvailable() const override { return hasOne; }
        // Raises no event, so the request stays open until the test invokes OnAdHide on this
        // module.
        void ShowVideo(const std::string&) override { ++showCount; }
        bool hasOne = true;
        int showCount = 0;
    };
    struct Banner : BannerModuleImplementor {
        using BannerModuleImplementor::BannerModuleImplementor;
        bool IsBannerAvailable() const override { return true; }
        void ShowBanner(const std::string&) override {}
        void HideBanner() override {}
    };
    struct CrossPromo : CrossPromoModuleImplementor {
        using CrossPromoModuleImplementor::CrossPromoModuleImplementor;
        bool IsInterstitialAvailable() const override { return true; }
        // Raises both events within the call, so the advertisement is already over when
        // ShowInterstitial returns. A loop can therefore ask again at once.
        void ShowInterstitial() override { Invoke_OnAdShow({}), Invoke_OnAdHide({}); }
    };

    explicit FakeService(InitializationStatus status = InitializationStatus::Success) : status(status) {}
    std::string GetServiceName() const override { return "fake"; }
    void SetUserConsent(bool) override {}
    // Reports the outcome before it returns, so the order of the Initialize calls is the order in
    // which services start.
    void Initialize() override { OnServiceInitialized(*this, status); }
    bool IsSupportedByCurrentPlatform() const override { return true; }
    std::vector<IEventAds*> GetSupportedAdsModules() const override {
        // The method is const, but callers need modules they can change. The casts are valid
        // because the tests create the services as non-const objects. The pointers last only as
        // long as the service.
        return {const_cast<Video*>(&video), const_cast<Banner*>(&banner), const_cast<CrossPromo*>(&promo)};
    }

    const InitializationStatus status;
    Video video{*this};
    Banner banner{*this};
    CrossPromo promo{*this};
};

class AdControllersTest : public engine::EngineTest {
protected:
    template<typename Controller>
    void Start(Controller& controller) {
        // The controller gets the services first, because they report their outcome from within
        // Initialize.
        controller.Initialize({broken, shaky, first, second}, tracker);
        for (const auto& service : {broken, shaky, first, second})
            service->Initialize();
    }
    // Each answer adds one entry, so results shows the number and the order of the answers.
    AdvertisingControllerBase::Callback Note() {
        return [this](AdActionResultType result) { results.push_back(result); };
    }

    engine::Device device;
    AdAnalyticsTracker tracker;
    std::shared_ptr<FakeService> broken = std::make_shared<FakeService>(InitializationStatus::Failed);
    std::shared_ptr<FakeService> shaky = std::make_shared<FakeService>(InitializationStatus::Warning);
    std::shared_ptr<FakeService> first = std::make_shared<FakeService>();
    std::shared_ptr<FakeService> second = std::make_shared<FakeService>();
    std::vector<AdActionResultType> results;
};

using enum AdActionResultType;

TEST_F(AdControllersTest, TheFirstStartedServiceWithAVideoShowsIt) {
    RewardedVideoController controller;
    Start(controller);
    // Now broken has failed, shaky has started with a warning and first has nothing to show, so
    // the search must go on to second.
    first->video.hasOne = false;
    controller.ShowVideo("tea", Note());
    controller.ShowVideo("more tea", Note());  // Refused, because only one video can be shown at a time.
    EXPECT_EQ(broken->video.showCount + shaky->video.showCount + first->video.showCount, 0);
    EXPECT_EQ(second->video.showCount, 1);
    second->video.Invoke_OnAdHide({.result = Canceled});
    // The refused second request is answered first. The first request stays open until its video
    // is hidden, and then gets the result from the report.
    EXPECT_EQ(results, (std::vector{Not_Available, Canceled}));
    // The refused request must not replace the placement of the video that is being shown.
    EXPECT_EQ(controller.GetAdvertisingPlacement(), "tea");
}

TEST_F(AdControllersTest, ARequestForABannerIsAnsweredWhenItAppears) {
    BannerController controller;
    Start(controller);
    controller.ShowBanner("tea", Note());
    EXPECT_TRUE(results.empty());
    first->banner.Invoke_OnAdShow({});
    // The banner is visible by now, so this request is answered without another event. The two
    // requests to hide it are answered at once too, even the second, which makes four answers.
    controller.ShowBanner("tea", Note());
    controller.HideBanner(Note());
    controller.HideBanner(Note());
    EXPECT_EQ(results, (std::vector{Watched, Watched, Watched, Watched}));
}

TEST_F(AdControllersTest, AServiceIsFoundByItsClass) {
    struct Player : IAdvertisingNecessaryInfo {
        int GetCurrentPlayerLevel() const override { return 1; }
        bool IsPersonalDataDeleted() const override { return false; }
    } player;
    AdvertisingManager& manager = root.Add<AdvertisingManager>();
    manager.Initialize({.AdServices = {first}, .AdvertisingInfo = &player});
    errors.clear();  // Drops the errors about the settings for consent, which are missing in this test.
    EXPECT_EQ(manager.GetService<FakeService>(), first);
    // The interface matches no service by class, although first implements it. Such a search gives
    // null and logs no error.
    EXPECT_FALSE(manager.GetService<IAdvertisingService>());
    EXPECT_EQ(errors, engine::Lines{});
    manager.ShowAdByModule(AdModule::Rewarded, "tea", Note());
    EXPECT_EQ(first->video.showCount, 1);

    // Both services are of the class FakeService, so GetService could not choose between them.
    // Initialize reports that as an error.
    root.Add<AdvertisingManager>().Initialize({.AdServices = {first, second}, .AdvertisingInfo = &player});
    EXPECT_EQ(errors.size(), 1u) << "nobody could tell them apart";
}

TEST_F(AdControllersTest, AdvertisementsOfOurGamesAreCountedForEachDay) {
    CrossPromoController controller;
    Start(controller);
    for (int i = 0; i < 2; ++i)
        controller.ShowInterstitial("tea", Note());
    EXPECT_EQ(controller.CountInterstitialShownPerDay, 2);
    // A day has 86400 seconds. Moving the first advertisement back by 86402 makes it just over a
    // day old, so the update sets the count from 2 back to 0.
    controller.FirstInterstitialShownDataInSeconds = controller.FirstInterstitialShownDataInSeconds - 86402;
    controller.UpdateInterstitialDailyData();
    EXPECT_EQ(controller.CountInterstitialShownPerDay, 0);
}

}
