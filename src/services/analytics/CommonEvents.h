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

/// An advertisement of which the social network has not heard yet as a part of a purchase.
struct FBPurchaseEvent {
    FIELDS(FBPurchaseEvent, void, revenue)
    double revenue = 0;
};

/// How a level ended, and how something was unlocked, for those who want to hear of that.
NAMED_ENUM(LevelResult, int, Complete = 0, Fail = 1, Exit = 2, Reload = 3, Skip = 4)
NAMED_ENUM(UnlockType, int, Free = 0, InApp = 1, Ads = 2, Progress = 3, Roulette = 4, DailyGift = 5,
           Other = 6)

/// Tells those who bring players to the game what advertisements earn, and the game whether there are any.
class CommonEvents {
public:
    /// The social network hears only of these kinds.
    static constexpr std::array<std::string_view, 2> FBFullscrenAdModules = {"interstitial", "rewarded"};

    /// So many films make one purchase for the social network, also over several days.
    static constexpr std::size_t FBPurchaseEventsBufferSize = 10;

    /// Somebody wanted an advertisement: its kind, the moment of the game, and whether there was one.
    engine::Event<const std::string&, const std::string&, bool> OnSendAdAvailable;

    CommonEvents(FirebaseAnalyticsServiceImplementor& firebase,
                 AppsFlyerAnalyticsServiceImplementor& appsFlyer, ISocialNetwork& socialNetwork)
        : _firebase(firebase), _appsFlyer(appsFlyer), _socialNetwork(socialNetwork) {
        LoadFbEventsBuffer();
    }

    /// Without an error there was one.
    void SendAdAvailable(const std::string& module, const std::string& placement, const std::string& error);

    void SendAdRevenue(const AdRevenue& revenue);

    /// The same money for those who ask where it comes from: a JSON text knows the network and the country.
    void SendImpressionData(const std::string& service, const std::string& impression,
                            const std::string& adUnitIdentifier, float revenue);

    void TrackAdRevenueForFirebase(const std::string& adUnitIdentifier, const std::string& networkName,
                                   double revenue, const std::string& countryCode);
    void TrackAdRevenueForFacebook(double revenue, const std::string& module, const std::string& networkName);

    // The films that do not make a purchase yet.
    void LoadFbEventsBuffer();
    void SaveFbEventsBuffer() const;

    // Moments of the game of which nobody who brings players wants to hear yet. Times are in seconds.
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
