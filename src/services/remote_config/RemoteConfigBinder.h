#pragma once

#include "services/remote_config/RemoteConfigAttribute.h"

#include <vector>

namespace GameFlow {

class RemoteConfigService;

/// Writes the remote settings into objects of the game: at once, and again whenever there are new values.
class RemoteConfigBinder {
public:
    explicit RemoteConfigBinder(const RemoteConfigService& remoteConfigService)
        : _remoteConfigService(remoteConfigService) {}

    /// Does nothing if the object is already bound. The object must not move in memory.
    void Bind(const void* object, std::vector<RemoteConfigAttribute> settings);
    void Unbind(const void* object);

    /// Writes the current remote settings into all bound objects, in the order in which they were bound.
    void UpdateRemoteData() const;

private:
    struct RemoteConfigObject {
        const void* object;
        std::vector<RemoteConfigAttribute> settings;
    };

    void Update(const RemoteConfigObject& object) const;

    const RemoteConfigService& _remoteConfigService;
    std::vector<RemoteConfigObject> _remoteConfigObjectsList;
};

}
