#pragma once

#include "engine/core/Event.h"
#include "engine/core/Task.h"

#include <map>
#include <memory>
#include <optional>
#include <string>

namespace GameFlow {

/// Where the people who run the game write down how it is to be tuned. Create says who keeps that.
class IRemoteConfigSource {
public:
    using Values = std::map<std::string, std::string>;

    engine::Event<> OnConfigUpdated;  ///< There is something new to fetch.

    virtual ~IRemoteConfigSource() = default;

    /// Nothing if they cannot be reached or make no sense.
    virtual engine::Task<std::optional<Values>> Fetch() = 0;

    static std::shared_ptr<IRemoteConfigSource> Create();
};

}
