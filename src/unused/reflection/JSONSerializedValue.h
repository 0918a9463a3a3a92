#pragma once

#include "engine/core/Json.h"

#include <string>

namespace GameFlow {

/// A value of any type among the data of a designer.
struct JSONSerializedValue {
    FIELDS(JSONSerializedValue, void, json, type)

    std::string json;
    std::string type;  ///< Its C++ name.

    template<typename T>
    void SetValue(const T& value) {
        json = engine::Json::Serialize(value);
        type = engine::FullNameOf<T>();
    }

    /// The default value if nothing was set, or something of another type.
    template<typename T>
    T GetValue() const {
        return type == engine::FullNameOf<T>() ? engine::Json::Deserialize<T>(json) : T();
    }
};

}
