/*
 * Answers requests for the advertising id from a cached copy, or asks the device if there is none.
 */
#include "unused/services/AdvertisingIdentifierService.h"

#include "engine/core/Wait.h"
#include "engine/device/Device.h"

namespace Modules::General::Utilities {

void AdvertisingIdentifierService::GetAdvertisingIdentifier(const Callback& callback,
                                                            bool shouldResetCachedId) {
    // Stores the id before the callback runs. The default id is stored too, so later calls get it
    // without asking the device again, until a reset.
    const auto answer = [this, callback](const std::string& id) {
        _advertisingIdentifier = id;
        if (callback)
            callback(id);
    };
    if (shouldResetCachedId)
        _advertisingIdentifier.clear();
    if (!_advertisingIdentifier.empty())
        answer(_advertisingIdentifier);
    else if (!engine::Device::Get().RequestAdvertisingId(answer))
        answer(DefaultAdvertisingId);
}

engine::Task<std::string> AdvertisingIdentifierService::GetAdvertisingIdentifierAsync(
    bool shouldResetCachedId) {
    // Shared with the callback, which may still be held by the device after this coroutine has
    // ended.
    const auto isAnswered = std::make_shared<bool>(false);
    GetAdvertisingIdentifier([isAnswered](const std::string&) { *isAnswered = true; }, shouldResetCachedId);
    const std::function<bool()> hasAnswer = [isAnswered] { return *isAnswered; };
    co_await engine::Until(hasAnswer);
    co_return _advertisingIdentifier;
}

}
