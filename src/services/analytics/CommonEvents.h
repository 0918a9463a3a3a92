#pragma once

#include "engine/core/Event.h"
#include "engine/core/Type.h"
#include "services/analytics/AdRevenue.h"

#include <optional>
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

/// Tells those who bring players to the game what advertisements earn, and the game whether there are any.
class CommonEvents {
public:
    /// So many films make one purchase for the social network, also over several days.
    static constexpr std::size_t FBPurchaseEventsBufferSize = 10;

    /// Somebody wanted an advertisement: its kind, the moment of the game, and whether there was one.
    engine::Event<const std::string&, const std::string&, bool> OnSendAdAvailable;

    CommonEvents(FirebaseAnalyticsServiceImplementor& firebase,
                 AppsFlyerAnalyticsServiceImplementor& appsFlyer, ISocialNetwork& socialNetwork)
        : _firebase(firebase), _appsFlyer(appsFlyer), _socialNetwork(socialNetwork) {}

    /// Without an error there was one.
    void SendAdAvailable(const std::string& module, const std::string& placement, const std::string& error);

    /// The social network only hears of films.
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

private:
    FirebaseAnalyticsServiceImplementor& _firebase;
    AppsFlyerAnalyticsServiceImplementor& _appsFlyer;
    ISocialNetwork& _socialNetwork;
    std::optional<std::vector<FBPurchaseEvent>> _fbPurchaseEvents;  // Nothing until they were loaded.
};

}
