/*
 * Searches and converts a list of settings that keeps its order and may hold a key more than once.
 */
#include "services/remote_config/AbGroupData.h"

#include <algorithm>

namespace GameFlow {

std::optional<std::string> RemoteConfigTable::Contains(const std::string& key) const {
    const auto found = std::ranges::find(elements, key, &RemoteConfigTableElement::key);
    return found == elements.end() ? std::nullopt : std::optional(found->value);
}

void RemoteConfigTable::Remove(const std::string& key) {
    const auto found = std::ranges::find(elements, key, &RemoteConfigTableElement::key);
    if (found != elements.end())
        elements.erase(found);
}

engine::Dictionary<std::string, std::string> RemoteConfigTable::ToMap() const {
    engine::Dictionary<std::string, std::string> values;
    for (const RemoteConfigTableElement& element : elements)
        if (!values.contains(element.key))
            values[element.key] = element.value;
    return values;
}

std::string RemoteConfigTable::ConvertElementToString() const {
    std::string text;
    // The text is empty only before the first element, so no slash leads. Repeated keys are all
    // written, unlike in ToMap.
    for (const RemoteConfigTableElement& element : elements)
        text += (text.empty() ? "" : "/") + element.key + "_" + element.value;
    return text;
}

}
