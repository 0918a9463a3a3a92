#pragma once

#include "foundation/GameFlow.h"

#include <map>
#include <string>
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

/// Writes down in which designer fields two components differ, to make others like them:
///
///     for (const SerializedField& field : SerializeUtility::DiffFields(oldTank, newTank))
///         field.ApplyValue(anotherTank);
class SerializeUtility {
public:
    /// Also those of the bases. Null if there is none.
    static const Field* GetDeepField(const Type& type, std::string_view name) { return type.FindField(name); }
    static const std::vector<Field>& GetDeepFields(const Type& type) { return type.GetFields(); }

    /// All values as JSON, by the names of their fields.
    static std::map<std::string, std::string> FindFields(const Component& component);

    /// What the changed component has otherwise than the reference, as far as both have the field.
    static std::vector<SerializedField> DiffFields(const Component& reference, const Component& changed);
};

}
