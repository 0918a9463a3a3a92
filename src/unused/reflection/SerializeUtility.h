#pragma once

#include "engine/core/Yaml.h"
#include "foundation/GameFlow.h"

#include <map>
#include <string>
#include <typeindex>
#include <vector>

namespace GameFlow {

/// A field that has changed, and its new value as JSON.
struct SerializedField {
    FIELDS(SerializedField, void, field, jsonValue)

    std::string field;
    std::string jsonValue;

    /// Does nothing if the component has no such field, or if the field has another type.
    void ApplyValue(Component& component) const;
};

/// Finds the fields in which two components differ, so that other components can be changed in the same way.
/// Only fields with a certain attribute are compared. The .cpp file of a class says which fields have the
/// attribute:
///
///     static const bool isMarked = SerializeUtility::Mark<Painted>(Type::Of<Tank>(), {"color", "flag"});
///
///     for (const SerializedField& field : SerializeUtility::DiffFields<Painted>(oldTank, newTank))
///         field.ApplyValue(anotherTank);
class SerializeUtility {
public:
    template<typename Attribute>
    static bool Mark(const Type& type, const std::vector<std::string>& fields) {
        return Mark(typeid(Attribute), type, fields);
    }

    /// Also finds fields of base classes. Null if there is no such field.
    static const Field* GetDeepField(const Type& type, std::string_view name) { return type.FindField(name); }
    static const std::vector<Field>& GetDeepFields(const Type& type) { return type.GetFields(); }

    /// The marked fields with their values, including fields of base classes. Throws if two have the same
    /// name.
    template<typename Attribute>
    static std::map<std::string, Yaml> FindFields(const Component& component) {
        return FindFields(typeid(Attribute), component);
    }

    /// The marked fields that differ from the reference. Fields that the reference lacks are left out.
    template<typename Attribute>
    static std::vector<SerializedField> DiffFields(const Component& reference, const Component& changed) {
        return DiffFields(FindFields<Attribute>(reference), FindFields<Attribute>(changed));
    }

private:
    using Values = std::map<std::string, Yaml>;

    static bool Mark(std::type_index attribute, const Type& type, const std::vector<std::string>& fields);
    static Values FindFields(std::type_index attribute, const Component& component);
    static std::vector<SerializedField> DiffFields(const Values& before, const Values& after);
};

}
