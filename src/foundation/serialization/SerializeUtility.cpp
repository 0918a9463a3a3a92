/*
 * Compares and copies designer fields through reflection, with JSON text as the common form.
 * FindFields writes out the values, DiffFields compares two such maps, and
 * SerializedField::ApplyValue parses a result back into the field of the same name.
 */
#include "foundation/serialization/SerializeUtility.h"

#include "engine/core/Json.h"
#include "foundation/CustomDebug.h"

namespace GameFlow {

void SerializedField::ApplyValue(Component& component) const {
    if (const Field* found = component.GetType().FindField(field))
        Settings::Get().ReadMessage(found->AddressIn(&component), found->GetType(), Json::Parse(jsonValue));
}

std::map<std::string, std::string> SerializeUtility::FindFields(const Component& component) {
    std::map<std::string, std::string> values;
    for (const Field& field : component.GetType().GetFields())
        values.emplace(field.GetName(),
                       Json::ToText(field.GetType().Write(field.AddressIn(&component))));
    return values;
}

std::vector<SerializedField> SerializeUtility::DiffFields(const Component& reference,
                                                          const Component& changed) {
    const std::map<std::string, std::string> before = FindFields(reference);
    std::vector<SerializedField> fields;
    for (const auto& [name, value] : FindFields(changed)) {
        // A field that the reference lacks is skipped, as is one with equal text. If speed was 5
        // and is now 7, the result holds speed with the text 7.
        const auto old = before.find(name);
        if (old == before.end() || old->second == value)
            continue;
        CustomDebug::Log(name + " : " + value);
        fields.push_back({name, value});
    }
    return fields;
}

}
