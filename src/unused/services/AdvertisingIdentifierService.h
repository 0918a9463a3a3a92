#pragma once

#include "engine/core/Task.h"

#include <functional>
#include <string>

namespace Modules::General::Utilities {

/// Tells by which number advertising knows the phone.
class IAdvertisingIdentifier {
public:
    using Callback = std::function<void(const std::string&)>;

    virtual ~IAdvertisingIdentifier() = default;
    virtual void GetAdvertisingIdentifier(const Callback& callback, bool shouldResetCachedId = false) = 0;
    virtual engine::Task<std::string> GetAdvertisingIdentifierAsync(bool shouldResetCachedId = false) = 0;
};

/// Players may refuse to be recognised, and computers have no such number: then it consists of zeros.
class AdvertisingIdentifierService : public IAdvertisingIdentifier {
public:
    static constexpr const char* DefaultAdvertisingId = "00000000-0000-0000-0000-000000000000";

    /// Asks at once, so that the answer is there when it is needed.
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
