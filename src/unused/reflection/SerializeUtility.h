#pragma once

#include "engine/core/Yaml.h"
#include "foundation/GameFlow.h"

#include <map>
#include <string>
#include <typeindex>
#include <vector>

namespace GameFlow {

/// A designer field by its name, with a value as JSON.
struct SerializedField {
    FIELDS(SerializedField, void, field, jsonValue)

    std::string field;
    std::string jsonValue;

    /// A component without such a field, or with one of another type, stays as it is.
    void ApplyValue(Component& component) const;
};

/// Lists the designer fields that have an attribute and in which two components differ, to make others like
/// them. The class of the components says in its .cpp file which fields have the attribute:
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

    /// Also those of the bases. Null if there is none.
    static const Field* GetDeepField(const Type& type, std::string_view name) { return type.FindField(name); }
    static const std::vector<Field>& GetDeepFields(const Type& type) { return type.GetFields(); }

    /// The values of the marked fields by name, also of those in the bases.
    template<typename Attribute>
    static std::map<std::string, Yaml> FindFields(const Component& component) {
        return FindFields(typeid(Attribute), component);
    }

    /// The marked fields of the changed component whose values differ from those of the reference. Fields
    /// that the reference lacks are left out.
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
