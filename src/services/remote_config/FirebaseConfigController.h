#pragma once

#include "engine/core/Task.h"
#include "services/remote_config/AbGroupData.h"

#include <functional>

namespace GameFlow {

class IRemoteConfigSource;
class RemoteConfigService;

/// Fetches remote settings and hands them to RemoteConfigService.
class IRemoteConfigController {
public:
    virtual ~IRemoteConfigController() = default;

    /// Starts to fetch the settings, now and whenever one has changed. Calls back at once, without waiting.
    virtual void Initialize(const std::function<void()>& callback) = 0;

    /// Returns the player's test group with all settings that were fetched.
    virtual AbGroupData GetCurrentAbData() const = 0;
};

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
    void Reload(const engine::Dictionary<std::string, std::string>& values);

    IRemoteConfigSource& _source;
    RemoteConfigService& _service;
    engine::CancelToken _fetching;
};

}
