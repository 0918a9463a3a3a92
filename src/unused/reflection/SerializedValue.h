/*
 * Stores a named value in one of several typed slots, with parameterType telling which slot
 * counts. SetValue and GetValue translate their C++ type to a SerializedType, compare it with
 * parameterType, and touch the slot only if both agree. The translation happens at compile time,
 * so a C++ type without a slot doesn't compile.
 */
#pragma once

#include "foundation/GameFlow.h"

#include <stdexcept>

namespace GameFlow {

// Only Boolean to ObjectReference, Vector2 and Vector3 have a slot. With another type, such as
// Rect, SetValue stores nothing and GetValue returns its default.
NAMED_ENUM(SerializedType, int, None = 0, Boolean = 1, Integer = 2, Float = 3, String = 4,
           ObjectReference = 5, Vector2 = 6, Vector3 = 7, Vector4 = 8, Rect = 9, AnimationCurve = 10,
           Bounds = 11, Gradient = 12, Quaternion = 13, Generic = 14)

/// A value of one of several types, with a name.
struct SerializedValue {
    FIELDS(SerializedValue, void, boolValue, intValue, floatValue, stringValue, objectValue, vector2Value,
           vector3Value, parameterType, parameterName)

    bool boolValue = false;
    int intValue = 0;
    float floatValue = 0;
    std::string stringValue;
    Ref<SceneObject> objectValue;
    Vec2 vector2Value;
    Vec3 vector3Value;
    SerializedType parameterType = SerializedType::None;
    std::string parameterName;

    SerializedValue() = default;
    // The initialisers set parameterType before the body runs, which SetValue needs in order to
    // accept the value. A string literal doesn't compile here, as T must be exactly std::string.
    template<typename T>
    SerializedValue(const T& value, std::string name)
        : parameterType(GetTypeOf<T>()), parameterName(std::move(name)) {
        SetValue(value);
    }
    // Sets a type but no value, so GetValue returns the slot's initial content, such as 0 for
    // Integer.
    SerializedValue(SerializedType type, std::string name)
        : parameterType(type), parameterName(std::move(name)) {}

    // Changes only the type and leaves the slots alone: an int 5 switched to float reads 0, and
    // switched back reads 5 again.
    template<typename T>
    void SetParameterType() {
        parameterType = GetTypeOf<T>();
    }

    /// Does nothing if parameterType isn't the type T.
    template<typename T>
    void SetValue(const T& value) {
        if (parameterType == GetTypeOf<T>())
            GetSlot<T>(*this) = value;
    }
    /// Returns T() if parameterType isn't the type T.
    template<typename T>
    T GetValue() const {
        return parameterType == GetTypeOf<T>() ? GetSlot<T>(*this) : T();
    }

private:
    template<typename T>
    static constexpr SerializedType GetTypeOf() {
        if constexpr (std::same_as<T, bool>)
            return SerializedType::Boolean;
        else if constexpr (std::same_as<T, int>)
            return SerializedType::Integer;
        else if constexpr (std::same_as<T, float>)
            return SerializedType::Float;
        else if constexpr (std::same_as<T, std::string>)
            return SerializedType::String;
        else if constexpr (std::same_as<T, Ref<SceneObject>>)
            return SerializedType::ObjectReference;
        else if constexpr (std::same_as<T, Vec2>)
            return SerializedType::Vector2;
        else {
            static_assert(std::same_as<T, Vec3>, "SerializedValue holds no values of this type");
            return SerializedType::Vector3;
        }
    }

    // Self is deduced as const or not, so GetValue and SetValue share this function. The last
    // branch can assume Vec3, because both callers go through GetTypeOf, which rejects other
    // types.
    template<typename T, typename Self>
    static auto& GetSlot(Self& self) {
        if constexpr (std::same_as<T, bool>)
            return self.boolValue;
        else if constexpr (std::same_as<T, int>)
            return self.intValue;
        else if constexpr (std::same_as<T, float>)
            return self.floatValue;
        else if constexpr (std::same_as<T, std::string>)
            return self.stringValue;
        else if constexpr (std::same_as<T, Ref<SceneObject>>)
            return self.objectValue;
        else if constexpr (std::same_as<T, Vec2>)
            return self.vector2Value;
        else
            return self.vector3Value;
    }
};

}
