#pragma once

#include "engine/core/Event.h"
#include "engine/core/Type.h"
#include "services/analytics/AdRevenue.h"
#include "services/analytics/AnalyticsParameters.h"

#include <array>
#include <string_view>
#include <vector>

namespace GameFlow {

class AppsFlyerAnalyticsServiceImplementor;
class FirebaseAnalyticsServiceImplementor;
class ISocialNetwork;

/// What a full-screen advertisement has earned, in US dollars. Saved until it is reported.
struct FBPurchaseEvent {
    FIELDS(FBPurchaseEvent, void, revenue)
    double revenue = 0;
};

NAMED_ENUM(LevelResult, int, Complete = 0, Fail = 1, Exit = 2, Reload = 3, Skip = 4)
NAMED_ENUM(UnlockType, int, Free = 0, InApp = 1, Ads = 2, Progress = 3, Roulette = 4, DailyGift = 5,
           Other = 6)

/// Reports to outside services what advertisements earn.
class CommonEvents {
public:
    /// The social network (ISocialNetwork) gets reports only about what these kinds of advertisements earn.
    static constexpr std::array<std::string_view, 2> FBFullscrenAdModules = {"interstitial", "rewarded"};

    /// The revenue of this many advertisements is also reported together, as one purchase.
    static constexpr std::size_t FBPurchaseEventsBufferSize = 10;

    /// Raised when the game asked for an advertisement: its kind, placement, and whether one was available.
    engine::Event<const std::string&, const std::string&, bool> OnSendAdAvailable;

    CommonEvents(FirebaseAnalyticsServiceImplementor& firebase,
                 AppsFlyerAnalyticsServiceImplementor& appsFlyer, ISocialNetwork& socialNetwork)
        : _firebase(firebase), _appsFlyer(appsFlyer), _socialNetwork(socialNetwork) {
        LoadFbEventsBuffer();
    }

    /// An empty error means that an advertisement was available.
    void SendAdAvailable(const std::string& module, const std::string& placement, const std::string& error);

    void SendAdRevenue(const AdRevenue& revenue);

    /// Reports the revenue with details. The impression is JSON with "network_name" and "country_code". The
    /// service is ignored.
    void SendImpressionData(const std::string& service, const std::string& impression,
                            const std::string& adUnitIdentifier, float revenue);

    void TrackAdRevenueForFirebase(const std::string& adUnitIdentifier, const std::string& networkName,
                                   double revenue, const std::string& countryCode);
    void TrackAdRevenueForFacebook(double revenue, const std::string& module, const std::string& networkName);

    // Load and save the revenues of the latest advertisements, nine at most. TrackAdRevenueForFacebook
    // reports the sum of every ten as a purchase.
    void LoadFbEventsBuffer();
    void SaveFbEventsBuffer() const;

    // These functions do nothing yet. Times are in seconds.
    void SendSessionStart() {}
    void SendSessionFinish(float) {}
    void SendLevelStart(int, const std::string&, const AnalyticsParameters& = {}) {}
    void SendLevelFinish(int, float, LevelResult, const std::string&, const AnalyticsParameters& = {}) {}
    void SendSubLevelStart(int, int, const std::string&) {}
    void SendSubLevelFinish(int, int, float, LevelResult, const std::string&) {}
    void SendUnlockContent(int, UnlockType, const std::string&, const std::string&) {}

private:
    FirebaseAnalyticsServiceImplementor& _firebase;
    AppsFlyerAnalyticsServiceImplementor& _appsFlyer;
    ISocialNetwork& _socialNetwork;
    std::vector<FBPurchaseEvent> _fbPurchaseEvents;
};

}
