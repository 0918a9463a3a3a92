#pragma once

#include "engine/core/TypeOf.h"
#include "foundation/tweens/InvokeData.h"

#include <functional>

namespace Modules::Trellis::Reflection {

class ReflectionHelper {
public:
    /// Also finds fields of base classes. Null if there is no such field.
    static const engine::Field* GetFieldInfo(const engine::Type& type, std::string_view fieldName) {
        return type.FindField(fieldName);
    }

    /// Empty if there is no such field. Throws if the field has another type.
    template<typename T>
    static std::optional<T> GetFieldValue(const engine::Component& object, std::string_view fieldName) {
        const engine::Field* field = GetFieldInfo(object.GetType(), fieldName);
        return field ? std::optional(field->In<T>(&object)) : std::nullopt;
    }
    template<typename T>
    static void SetFieldValue(engine::Component& object, std::string_view fieldName, const T& value) {
        if (const engine::Field* field = GetFieldInfo(object.GetType(), fieldName))
            field->In<T>(&object) = value;
    }

    // A property is another name for a field.
    static const engine::Field* GetPropertyInfo(const engine::Type& type, std::string_view propertyName) {
        return GetFieldInfo(type, propertyName);
    }
    template<typename T>
    static std::optional<T> GetPropertyValue(const engine::Component& object, std::string_view propertyName) {
        return GetFieldValue<T>(object, propertyName);
    }
    template<typename T>
    static void SetPropertyValue(engine::Component& object, std::string_view propertyName, const T& value) {
        SetFieldValue(object, propertyName, value);
    }

    // A function that reads or writes a field. Empty if there is no such field.
    template<typename T>
    static std::function<T()> CreateDelegateToPropertyGet(const engine::Component& object,
                                                          std::string_view propertyName) {
        const engine::Field* field = GetFieldInfo(object.GetType(), propertyName);
        if (!field)
            return {};
        return [field, &object] { return field->In<T>(&object); };
    }
    template<typename T>
    static std::function<void(const T&)> CreateDelegateToPropertySet(engine::Component& object,
                                                                     std::string_view propertyName) {
        const engine::Field* field = GetFieldInfo(object.GetType(), propertyName);
        if (!field)
            return {};
        return [field, &object](const T& value) { field->In<T>(&object) = value; };
    }

    /// The method must be one that templates can call.
    static std::function<void()> CreateDelegateToMethod(GameFlow::IInvokable& object,
                                                        std::string methodName) {
        return [&object, methodName = std::move(methodName)] { object.Invoke(methodName); };
    }

    template<typename Result, typename Class, typename... Arguments>
    static std::function<Result(Arguments...)> CreateDelegateToMethod(Result (Class::*method)(Arguments...),
                                                                      Class& object) {
        return [method, &object](Arguments... arguments) {
            return (object.*method)(std::forward<Arguments>(arguments)...);
        };
    }
};

}
