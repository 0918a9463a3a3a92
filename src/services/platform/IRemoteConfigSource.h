#pragma once

#include "engine/core/Dictionary.h"
#include "engine/core/Event.h"
#include "engine/core/Task.h"

#include <memory>
#include <optional>
#include <string>

namespace GameFlow {

/// Where the remote settings (RemoteConfigService) come from.
class IRemoteConfigSource {
public:
    using Values = engine::Dictionary<std::string, std::string>;

    engine::Event<> OnConfigUpdated;  ///< Raised when there are new settings to fetch.

    virtual ~IRemoteConfigSource() = default;

    /// Fetches all remote settings. Returns nothing if they can't be reached or read.
    virtual engine::Task<std::optional<Values>> Fetch() = 0;

    static std::shared_ptr<IRemoteConfigSource> Create();
};

}
