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

/// The revenue of an advertising video. The revenues of several videos are reported together, as one
/// purchase, to the social network that advertises the game.
struct FBPurchaseEvent {
    FIELDS(FBPurchaseEvent, void, revenue)
    double revenue = 0;
};

/// LevelResult says how a level ended, and UnlockType how something was unlocked.
NAMED_ENUM(LevelResult, int, Complete = 0, Fail = 1, Exit = 2, Reload = 3, Skip = 4)
NAMED_ENUM(UnlockType, int, Free = 0, InApp = 1, Ads = 2, Progress = 3, Roulette = 4, DailyGift = 5,
           Other = 6)

/// Reports to outside services what advertisements earn, and raises an event whenever the game has asked for
/// an advertisement.
class CommonEvents {
public:
    /// The kinds of advertisements whose revenue is reported to the social network that advertises the game.
    static constexpr std::array<std::string_view, 2> FBFullscrenAdModules = {"interstitial", "rewarded"};

    /// The number of advertising videos whose revenue is reported together, as one purchase, to the social
    /// network that advertises the game.
    static constexpr std::size_t FBPurchaseEventsBufferSize = 10;

    /// Raised when the game has asked for an advertisement. Arguments: its kind, its placement, and whether
    /// one was available.
    engine::Event<const std::string&, const std::string&, bool> OnSendAdAvailable;

    CommonEvents(FirebaseAnalyticsServiceImplementor& firebase,
                 AppsFlyerAnalyticsServiceImplementor& appsFlyer, ISocialNetwork& socialNetwork)
        : _firebase(firebase), _appsFlyer(appsFlyer), _socialNetwork(socialNetwork) {
        LoadFbEventsBuffer();
    }

    /// Reports whether an advertisement was available for a placement. An empty error means that there was
    /// one.
    void SendAdAvailable(const std::string& module, const std::string& placement, const std::string& error);

    void SendAdRevenue(const AdRevenue& revenue);

    /// Reports what an advertisement has earned, and where. The impression is a JSON text with "network_name"
    /// and "country_code".
    void SendImpressionData(const std::string& service, const std::string& impression,
                            const std::string& adUnitIdentifier, float revenue);

    void TrackAdRevenueForFirebase(const std::string& adUnitIdentifier, const std::string& networkName,
                                   double revenue, const std::string& countryCode);
    void TrackAdRevenueForFacebook(double revenue, const std::string& module, const std::string& networkName);

    // These functions load and save what advertising videos have earned until it is reported. The social
    // network gets a report about ten videos together, as an event of the kind "purchase".
    void LoadFbEventsBuffer();
    void SaveFbEventsBuffer() const;

    // These functions do nothing: the start and end of sessions and levels aren't reported yet. Times are in
    // seconds.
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
