#include "engine/core/Type.h"

#include <algorithm>
#include <map>

namespace engine {

namespace {

std::multimap<std::string_view, const Type*>& ComponentClasses() {
    static std::multimap<std::string_view, const Type*> classes;
    return classes;
}

std::size_t CountTypes() {
    static std::size_t count = 0;
    return count++;
}

}

Type::Type(std::string_view fullName, const ClassDescription& description, const ValueFunctions& functions)
    : _fullName(fullName),
      _name(description.name),
      _index(CountTypes()),
      _base(description.base),
      _fields(description.fields),
      _functions(functions) {
    if (_base) {
        _fields.insert(_fields.end(), _base->_fields.begin(), _base->_fields.end());
        _constructs = _base->_constructs;
    }
    const bool isInherited = !_constructs.empty() && _constructs.back() == description.construct;
    if (description.construct && !isInherited)
        _constructs.push_back(description.construct);
    if (_functions.create)
        ComponentClasses().emplace(_name, this);
}

std::vector<const Type*> Type::FindAll(std::string_view name) {
    std::vector<const Type*> found;
    const auto [begin, end] = ComponentClasses().equal_range(name.substr(name.rfind('.') + 1));
    for (auto entry = begin; entry != end; ++entry) {
        const std::string fullName = entry->second->GetFullName();
        if (fullName == name)
            return {entry->second};
        if (fullName.ends_with("." + std::string(name)))
            found.push_back(entry->second);
    }
    const auto isOfEngine = [](const Type* type) { return type->_fullName.starts_with("engine::"); };
    if (!std::ranges::all_of(found, isOfEngine))
        std::erase_if(found, isOfEngine);
    return found;
}

std::vector<std::string> Type::GetComponentNames() {
    std::vector<std::string> names;
    for (const auto& [name, type] : ComponentClasses())
        names.emplace_back(name);
    return names;
}

std::string Type::GetFullName() const {
    std::string name(_fullName);
    for (std::size_t colons = 0; (colons = name.find("::")) != std::string::npos;)
        name.replace(colons, 2, ".");
    return name;
}

const Field* Type::FindField(std::string_view name) const {
    for (const Field& field : _fields)
        if (field.GetName() == name)
            return &field;
    return nullptr;
}

std::vector<std::string> Type::GetFieldNames() const {
    std::vector<std::string> names;
    for (const Field& field : _fields)
        names.emplace_back(field.GetName());
    return names;
}

bool Type::IsA(std::string_view fullName) const {
    return _fullName == fullName || (_base && _base->IsA(fullName));
}

Yaml WriteFields(const void* object, const Type& type) {
    Yaml map{.kind = Yaml::Kind::Map};
    for (const Field& field : type.GetFields()) {
        Yaml value = field.GetType().GetFunctions().write(field.AddressIn(object));
        if (value.kind == Yaml::Kind::Nothing)
            continue;
        map.items.push_back(Yaml::FromText(std::string(field.GetName())));
        map.items.push_back(std::move(value));
    }
    return map;
}

void RedirectFields(void* object, const Type& type, const Redirection& redirection) {
    for (const Field& field : type.GetFields())
        if (const auto redirect = field.GetType().GetFunctions().redirect)
            redirect(field.AddressIn(object), redirection);
}

template const Type& Type::Of<bool>();
template const Type& Type::Of<int>();
template const Type& Type::Of<float>();
template const Type& Type::Of<std::string>();
template const Type& Type::Of<std::vector<std::string>>();
template const Type& Type::Of<Ref<SceneObject>>();
template const Type& Type::Of<std::vector<Ref<SceneObject>>>();

}
