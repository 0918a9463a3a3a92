#pragma once

#include "engine/core/Event.h"
#include "engine/core/Task.h"

#include <map>
#include <memory>
#include <optional>
#include <string>

namespace GameFlow {

/// The place where the people who run the game change its settings. Create returns the implementation that
/// the game uses.
class IRemoteConfigSource {
public:
    using Values = std::map<std::string, std::string>;

    engine::Event<> OnConfigUpdated;  ///< There are new values to fetch.

    virtual ~IRemoteConfigSource() = default;

    /// Returns nothing if the values can't be reached or read.
    virtual engine::Task<std::optional<Values>> Fetch() = 0;

    static std::shared_ptr<IRemoteConfigSource> Create();
};

}
