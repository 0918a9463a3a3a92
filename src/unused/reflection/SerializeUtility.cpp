/*
 * Records which fields of a type are marked, and turns the differences between two components into
 * JSON that can be applied to a third. FindFields collects the marked values along the chain of
 * base types, DiffFields compares them as text, and ApplyValue parses a text back into a field.
 */
#include "unused/reflection/SerializeUtility.h"

#include "engine/core/Json.h"
#include "foundation/CustomDebug.h"

namespace GameFlow {

namespace {

// The table is created on first use, so Mark can run while static variables of other .cpp files
// are still being initialised. Asking for an unmarked type adds an empty list.
std::vector<std::string>& GetMarkedFields(std::type_index attribute, const Type& type) {
    static std::map<std::pair<std::type_index, const Type*>, std::vector<std::string>> fields;
    return fields[{attribute, &type}];
}

}

void SerializedField::ApplyValue(Component& component) const {
    if (const Field* found = component.GetType().FindField(field))
        Settings::Get().ReadMessage(found->AddressIn(&component), found->GetType(), Json::Parse(jsonValue));
}

bool SerializeUtility::Mark(std::type_index attribute, const Type& type,
                            const std::vector<std::string>& fields) {
    GetMarkedFields(attribute, type) = fields;
    return true;
}

SerializeUtility::Values SerializeUtility::FindFields(std::type_index attribute, const Component& component) {
    Values values;
    // Each type contributes its own marked names. A name marked in both a class and its base can't
    // be added twice, so it throws.
    for (const Type* type = &component.GetType(); type; type = type->GetBase())
        for (const std::string& name : GetMarkedFields(attribute, *type))
            if (const Field* field = type->FindField(name);
                field && !values.emplace(name, field->GetType().Write(field->AddressIn(&component))).second)
                throw std::logic_error("Two marked fields are called " + name);
    return values;
}

std::vector<SerializedField> SerializeUtility::DiffFields(const Values& before, const Values& after) {
    std::vector<SerializedField> fields;
    for (const auto& [name, value] : after) {
        const std::string json = Json::ToText(value);
        // With color 1 before, and color 2 and size 3 after, only color is returned, because size
        // has no old value.
        const auto old = before.find(name);
        if (old == before.end() || Json::ToText(old->second) == json)
            continue;
        CustomDebug::Log(name + " : " + json);
        fields.push_back({name, json});
    }
    return fields;
}

}
