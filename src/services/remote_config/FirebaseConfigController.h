#pragma once

#include "engine/core/Task.h"
#include "services/remote_config/AbGroupData.h"

#include <functional>

namespace GameFlow {

class IRemoteConfigSource;
class RemoteConfigService;

/// The side from which values come.
class IRemoteConfigController {
public:
    virtual ~IRemoteConfigController() = default;

    /// Asks for values, and again whenever somebody has changed one. Calls back at once: nobody waits for
    /// them.
    virtual void Initialize(const std::function<void()>& callback) = 0;

    /// The player's group, with all values that came with it.
    virtual AbGroupData GetCurrentAbData() const = 0;
};

/// Hands what a source knows to the service.
class FirebaseConfigController : public IRemoteConfigController {
public:
    FirebaseConfigController(IRemoteConfigSource& source, RemoteConfigService& service)
        : _source(source), _service(service) {}
    ~FirebaseConfigController() override;

    void Initialize(const std::function<void()>& callback) override;
    AbGroupData GetCurrentAbData() const override;

private:
    engine::Task<> Fetch();
    engine::Task<> FetchChanges();
    void Reload(const std::map<std::string, std::string>& values);

    IRemoteConfigSource& _source;
    RemoteConfigService& _service;
    engine::CancelToken _fetching;
};

}
