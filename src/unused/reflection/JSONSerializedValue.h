#pragma once

#include "engine/core/Json.h"

#include <string>

namespace GameFlow {

/// A value of any type in a settings file.
struct JSONSerializedValue {
    FIELDS(JSONSerializedValue, void, json, type)

    std::string json;
    std::string type;  ///< The C++ name of the value's type.

    template<typename T>
    void SetValue(const T& value) {
        json = engine::Json::Serialize(value);
        type = engine::FullNameOf<T>();
    }

    /// Returns the value, or the default value if nothing was set or the value has another type.
    template<typename T>
    T GetValue() const {
        return type == engine::FullNameOf<T>() ? engine::Json::Deserialize<T>(json) : T();
    }
};

}
