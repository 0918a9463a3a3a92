#pragma once

#include "engine/core/Enum.h"

#include <functional>
#include <memory>
#include <string>

namespace GameFlow {

DECLARE_ENUM(AdModule)

/// A company whose advertisers may offer a price before the others are asked. Create says who it is.
class IPreBid {
public:
    struct Slot {
        AdModule module{};
        std::string id;
        int width = 0;
        int height = 0;
    };

    /// What it says is passed on as it is: an offer, or why there is none.
    struct Answer {
        bool isOffer = false;
        std::string text;
    };

    virtual ~IPreBid() = default;

    /// The mediation is the one to which its answers go.
    virtual void Start(const std::string& appId, const std::string& mediation, bool isTesting) = 0;

    /// Calls back later.
    virtual void Request(const Slot& slot, std::function<void(const Answer&)> onAnswer) = 0;

    /// Nobody waits for the answer any more.
    virtual void Discard(const Slot& slot) = 0;

    static std::shared_ptr<IPreBid> Create();
};

}
