/*
 * Hands out an identifier that is kept in _advertisingIdentifier. It is set to
 * DefaultAdvertisingId when it is empty or a reset is wanted; both methods share this path.
 */
#include "foundation/AdvertisingIdentifierService.h"

namespace Modules::General::Utilities {

void AdvertisingIdentifierService::GetAdvertisingIdentifier(const Callback& callback,
                                                            bool shouldResetCachedId) {
    if (shouldResetCachedId || _advertisingIdentifier.empty())
        _advertisingIdentifier = DefaultAdvertisingId;
    if (callback)
        callback(_advertisingIdentifier);
}

engine::Task<std::string> AdvertisingIdentifierService::GetAdvertisingIdentifierAsync(
    bool shouldResetCachedId) {
    // An empty callback is allowed and only fills the member.
    GetAdvertisingIdentifier({}, shouldResetCachedId);
    co_return _advertisingIdentifier;
}

}
