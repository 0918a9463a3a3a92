#pragma once

#include "engine/core/Json.h"
#include "engine/core/TypeName.h"
#include "services/remote_config/RemoteConfigTypeProvider.h"

#include <functional>

namespace GameFlow {

/// A field that can be changed from outside, with the name of its remote setting:
///
///     {"hoursNextPopupRateUs", &hoursNextPopupRateUs}
///
/// If the field is a record, the setting is a JSON text and changes the fields that it names.
class RemoteConfigAttribute {
public:
    template<typename T>
    RemoteConfigAttribute(std::string keyName, T* member)
        : _keyName(std::move(keyName)),
          _reset([member] { *member = T(); }),
          _setText([member](const std::string& text) {
              if constexpr (IsPlain<T>)
                  return RemoteConfigTypeProvider::CastValueToTargetType(text, *member);
              else
                  return OverwriteRecord(*member, text);
          }),
          _toJson([member] { return engine::Json::Serialize(*member); }) {
        if constexpr (!IsPlain<T>)
            _recordType = engine::ShortName(engine::FullNameOf<T>());
    }

    const std::string& GetKeyName() const { return _keyName; }
    /// The class of the field if it is a record, otherwise empty.
    std::string_view GetRecordType() const { return _recordType; }

    /// Sets the field to zero, false or empty.
    void Reset() const { _reset(); }

    /// Returns false if the text doesn't fit the type of the field, which then stays as it is.
    bool SetText(const std::string& text) const { return _setText(text); }

    std::string ToJson() const { return _toJson(); }

private:
    template<typename T>
    static constexpr bool IsPlain = requires(T& member) {
        RemoteConfigTypeProvider::CastValueToTargetType(std::string(), member);
    };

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
    std::string_view _recordType;
    std::function<void()> _reset;
    std::function<bool(const std::string&)> _setText;
    std::function<std::string()> _toJson;
};

}
