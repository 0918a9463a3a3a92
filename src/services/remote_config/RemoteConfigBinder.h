#pragma once

#include "services/remote_config/RemoteConfigAttribute.h"

#include <vector>

namespace GameFlow {

class RemoteConfigService;

/// Writes the values from afar into the settings of the game: at once, and again whenever there are new ones.
class RemoteConfigBinder {
public:
    explicit RemoteConfigBinder(const RemoteConfigService& remoteConfigService)
        : _remoteConfigService(remoteConfigService) {}

    /// What is bound already stays as it is. The object must stay where it is.
    void Bind(const void* object, std::vector<RemoteConfigAttribute> settings);
    void Unbind(const void* object);

    /// All that are bound, in that order.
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
