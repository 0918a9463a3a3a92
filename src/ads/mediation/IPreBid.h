#pragma once

#include "engine/core/Enum.h"

#include <functional>
#include <memory>
#include <string>

namespace GameFlow {

DECLARE_ENUM(AdModule)

/// A company whose advertisers may offer a price before all others are asked.
class IPreBid {
public:
    struct Slot {
        AdModule module{};
        std::string id;
        // The size in points of about 1/160 inch. 0 for interstitials.
        int width = 0;
        int height = 0;
    };

    /// An offer, or the reason why there is none. The text goes to IAdMediation as it is.
    struct Answer {
        bool isOffer = false;
        std::string text;
    };

    virtual ~IPreBid() = default;

    /// "mediation" is the name of the company that gets the answers.
    virtual void Start(const std::string& appId, const std::string& mediation, bool isTesting) = 0;

    /// Asks the advertisers for an offer. Calls back later, never during this call.
    virtual void Request(const Slot& slot, std::function<void(const Answer&)> onAnswer) = 0;

    /// Cancels a request. Its callback isn't called any more.
    virtual void Discard(const Slot& slot) = 0;

    static std::shared_ptr<IPreBid> Create();
};

}
