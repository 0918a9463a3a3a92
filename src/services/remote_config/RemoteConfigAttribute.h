#pragma once

#include "engine/core/Json.h"
#include "services/remote_config/RemoteConfigTypeProvider.h"

#include <functional>

namespace GameFlow {

/// A setting that can be tuned from afar, and the name under which others know it:
///
///     {"hoursNextPopupRateUs", &hoursNextPopupRateUs}
///
/// Of a record, a JSON text changes the fields that it names.
class RemoteConfigAttribute {
public:
    template<typename T>
    RemoteConfigAttribute(std::string keyName, T* member)
        : _keyName(std::move(keyName)),
          _reset([member] { *member = T(); }),
          _setText([member](const std::string& text) {
              if constexpr (requires { RemoteConfigTypeProvider::CastValueToTargetType(text, *member); })
                  return RemoteConfigTypeProvider::CastValueToTargetType(text, *member);
              else
                  return OverwriteRecord(*member, text);
          }),
          _toJson([member] { return engine::Json::Serialize(*member); }) {}

    const std::string& GetKeyName() const { return _keyName; }

    /// Zero, false or empty.
    void Reset() const { _reset(); }

    /// False if the text means nothing for this setting, which stays as it is then.
    bool SetText(const std::string& text) const { return _setText(text); }

    std::string ToJson() const { return _toJson(); }

private:
    template<typename T>
    static bool OverwriteRecord(T& record, const std::string& text) {
        try {
            engine::Json::Overwrite(record, text);
            return true;
        } catch (const std::exception&) {
            return false;
        }
    }

    std::string _keyName;
    std::function<void()> _reset;
    std::function<bool(const std::string&)> _setText;
    std::function<std::string()> _toJson;
};

}
