#include "services/remote_config/AbGroupData.h"

namespace GameFlow {

std::map<std::string, std::string> RemoteConfigTable::ToMap() const {
    std::map<std::string, std::string> values;
    for (const RemoteConfigTableElement& element : elements)
        values.emplace(element.key, element.value);
    return values;
}

std::string RemoteConfigTable::ConvertElementToString() const {
    std::string text;
    for (const RemoteConfigTableElement& element : elements)
        text += (text.empty() ? "" : "/") + element.key + "_" + element.value;
    return text;
}

}
