/*
 * Copies remote settings into the fields of bound objects. Bind stores an object's address with
 * its list of settings and fills the fields at once; UpdateRemoteData later repeats that for the
 * whole list. The text for each key comes from RemoteConfigService, and the setting itself
 * converts it to the type of its field.
 */
#include "services/remote_config/RemoteConfigBinder.h"

#include "engine/core/Log.h"
#include "services/remote_config/RemoteConfigService.h"

#include <algorithm>

namespace GameFlow {

void RemoteConfigBinder::Bind(const void* object, std::vector<RemoteConfigAttribute> settings) {
    if (std::ranges::count(_remoteConfigObjectsList, object, &RemoteConfigObject::object) > 0)
        return;
    _remoteConfigObjectsList.push_back({object, std::move(settings)});
    Update(_remoteConfigObjectsList.back());
}

// The settings hold plain pointers to the fields, so an object has to be unbound before it is
// destroyed.
void RemoteConfigBinder::Unbind(const void* object) {
    std::erase_if(
        _remoteConfigObjectsList, [&](const auto& bound) { return bound.object == object; });
}

void RemoteConfigBinder::UpdateRemoteData() const {
    for (const RemoteConfigObject& object : _remoteConfigObjectsList)
        Update(object);
}

void RemoteConfigBinder::Update(const RemoteConfigObject& object) const {
    for (const RemoteConfigAttribute& setting : object.settings) {
        const std::string& key = setting.GetKeyName();
        const std::string* value = _remoteConfigService.FindValue(key, setting.GetRecordType());
        // A key without any value clears the field, while a text that doesn't fit is only logged.
        if (!value) {
            RemoteConfigService::LogError("Value for " + key + " field is null.");
            setting.Reset();
        } else if (!setting.SetText(*value)) {
            engine::Log::Error("Remote settings: \"" + *value + "\" isn't a value for " + key);
        }
    }
}

}
