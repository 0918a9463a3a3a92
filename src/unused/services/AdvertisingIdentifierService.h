#pragma once

#include "engine/core/Task.h"

#include <functional>
#include <string>

namespace Modules::General::Utilities {

/// Provides the id by which advertising services recognise the device.
class IAdvertisingIdentifier {
public:
    using Callback = std::function<void(const std::string&)>;

    virtual ~IAdvertisingIdentifier() = default;
    virtual void GetAdvertisingIdentifier(const Callback& callback, bool shouldResetCachedId = false) = 0;
    virtual engine::Task<std::string> GetAdvertisingIdentifierAsync(bool shouldResetCachedId = false) = 0;
};

/// The id consists of zeros if the player has refused to be recognised, or if the device has none.
class AdvertisingIdentifierService : public IAdvertisingIdentifier {
public:
    static constexpr const char* DefaultAdvertisingId = "00000000-0000-0000-0000-000000000000";

    /// Requests the id early, so that it is known when it is needed.
    AdvertisingIdentifierService() { GetAdvertisingIdentifier({}); }

    void GetAdvertisingIdentifier(const Callback& callback, bool shouldResetCachedId = false) override;
    engine::Task<std::string> GetAdvertisingIdentifierAsync(bool shouldResetCachedId = false) override;

private:
    std::string _advertisingIdentifier;
};

}

namespace GameFlow {
using Modules::General::Utilities::AdvertisingIdentifierService;
using Modules::General::Utilities::IAdvertisingIdentifier;
}
