#pragma once

#include "foundation/IInitializable.h"

#include <memory>
#include <vector>

namespace GameFlow {

class IEventAds;

/// A company that has advertisements to show.
class IAdvertisingService : public IInitializable {
public:
    virtual bool IsSupportedByCurrentPlatform() const = 0;

    /// Returns a module for each kind of advertisement that the service has.
    virtual std::vector<IEventAds*> GetSupportedAdsModules() const = 0;
};

}
