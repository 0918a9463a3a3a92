#pragma once

#include "engine/core/TypeOf.h"
#include "foundation/tweens/InvokeData.h"

#include <functional>

namespace Modules::Trellis::Reflection {

/// Reads and changes designer fields whose names are only known at run time.
class ReflectionHelper {
public:
    /// Also those of the bases. Null if there is none.
    static const engine::Field* GetFieldInfo(const engine::Type& type, std::string_view fieldName) {
        return type.FindField(fieldName);
    }

    /// Nothing if there is no such field. Throws if it has another type.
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

    // A property is a designer field, too.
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

    // Functions that read and write a field of an object. Empty if there is no such field.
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

    /// Calls a method that templates can call as well, by its name.
    static std::function<void()> CreateDelegateToMethod(GameFlow::IInvokable& object,
                                                        std::string methodName) {
        return [&object, methodName = std::move(methodName)] { object.Invoke(methodName); };
    }

    /// A method together with the object that it belongs to.
    template<typename Result, typename Class, typename... Arguments>
    static std::function<Result(Arguments...)> CreateDelegateToMethod(Result (Class::*method)(Arguments...),
                                                                      Class& object) {
        return [method, &object](Arguments... arguments) {
            return (object.*method)(std::forward<Arguments>(arguments)...);
        };
    }
};

}
