/*
 * Describes C++ types at run time, so that values can be read, written, copied and redirected
 * through a plain pointer. Each operation prefers the function that the type brings along;
 * reading, writing and redirecting otherwise go through the fields, whose types do the same in
 * turn. KnownType::Make creates a description when it is first needed, and the constructor enters
 * component classes in a table by name, where FindAll finds them for templates.
 */
#include "engine/core/Type.h"

#include "engine/core/Component.h"

#include <algorithm>
#include <cstring>
#include <map>
#include <mutex>

namespace engine {

namespace {

std::multimap<std::string_view, const Type*>& ComponentClasses() {
    // A static inside a function is made at the first call, so the table exists even if a static
    // object of another source file needs it before main.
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
      _fields(description.fields, description.fields + description.fieldCount),
      _functions(functions) {
    // The base has already gathered the fields and Construct functions of its own bases, so one
    // step up is enough. Own fields stay in front, and FindField prefers them to fields of the
    // same name in a base.
    if (_base) {
        _fields.insert(_fields.end(), _base->_fields.begin(), _base->_fields.end());
        _constructs = _base->_constructs;
    }
    // A class without its own Construct can be described with the one it inherits. Adding that
    // again would make it run twice.
    const bool isInherited = !_constructs.empty() && _constructs.back() == description.construct;
    if (description.construct && !isInherited)
        _constructs.push_back(description.construct);
    if (_functions.create)
        ComponentClasses().emplace(_name, this);
}

std::vector<const Type*> Type::FindAll(std::string_view name) {
    std::vector<const Type*> found;
    // The table is keyed by short names, so "engine.Popup" is looked up as "Popup" and then
    // compared in full.
    const auto [begin, end] = ComponentClasses().equal_range(name.substr(name.rfind('.') + 1));
    for (auto entry = begin; entry != end; ++entry) {
        const std::string fullName = entry->second->GetFullName();
        if (fullName == name)
            return {entry->second};
        // The dot keeps the match to whole parts: "ui.Popup" fits "Game.ui.Popup", but not
        // "Game.gui.Popup".
        if (fullName.ends_with("." + std::string(name)))
            found.push_back(entry->second);
    }
    const auto isOfEngine = [](const Type* type) { return type->_fullName.starts_with("engine::"); };
    // Engine classes give way as soon as one class of the game is found. If all are of the engine,
    // they stay.
    if (!std::ranges::all_of(found, isOfEngine))
        std::erase_if(found, isOfEngine);
    return found;
}

std::vector<std::string> Type::GetComponentNames() {
    std::vector<std::string> names;
    // Gives short names in alphabetical order. A name that two classes share occurs twice.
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
    // Expects the C++ spelling with "::", unlike FindAll, which takes dots.
    return _fullName == fullName || (_base && _base->IsA(fullName));
}

void Type::Read(void* value, const Data& data) const {
    // In a message, a value of the wrong shape is skipped without a report, and the old value
    // stays.
    if (data.IsMessage() && !data.Has(_functions.shape))
        return;
    if (_functions.read)
        _functions.read(value, data);
    else
        data.ReadFields(value, *this);
}

Yaml Type::Write(const void* value) const {
    if (_functions.write)
        return _functions.write(value);
    Yaml map{.kind = Yaml::Kind::Map};
    // A field "_id" is written as "id" for a component, but keeps its underscore in other records.
    const bool isMessage = !IsA("engine::Component");
    for (const Field& field : _fields) {
        Yaml written = field.GetType().Write(field.AddressIn(value));
        // Left out, so that reading the map later leaves such a field as it is.
        if (written.kind == Yaml::Kind::Nothing)
            continue;
        map.items.push_back(
            Yaml::FromText(std::string(isMessage ? field.GetNameInMessages() : field.GetName())));
        map.items.push_back(std::move(written));
    }
    return map;
}

void Type::Assign(void* value, const void* other) const {
    // Copying bytes is right only for types without resources of their own. Others, like strings,
    // need an assign function.
    if (_functions.assign)
        _functions.assign(value, other);
    else
        std::memcpy(value, other, _functions.size);
}

void Type::Reset(void* value) const {
    if (_functions.reset)
        _functions.reset(value);
}

void Type::Redirect(void* value, const Redirection& redirection) const {
    // A type with neither a function nor fields has nothing to redirect, and ends the recursion.
    if (_functions.redirect)
        return _functions.redirect(value, redirection);
    for (const Field& field : _fields)
        field.GetType().Redirect(field.AddressIn(value), redirection);
}

std::shared_ptr<Component> Type::Create() const {
    // Needs a type with a create function, as those from FindAll have. The shared_ptr takes over
    // the new object.
    std::shared_ptr<Component> component(_functions.create());
    component->_type = this;
    component->_hasStep = _functions.hasStep;
    component->_hasFrame = _functions.hasFrame;
    component->_hasAnimate = _functions.hasAnimate;
    component->_hasAfterFrame = _functions.hasAfterFrame;
    return component;
}

const Type& KnownType::Make() {
    // A recursive mutex, because describing a class also describes its base.
    static std::recursive_mutex mutex;
    const std::lock_guard lock(mutex);
    // Made once and never deleted, since the table of components and other types keep pointers to
    // it. Fields hold a function that returns their type, not the type itself, so a class can
    // contain a vector of its own kind without describing itself endlessly here.
    if (!_type)
        _type = new Type(_fullName, _describe ? _describe() : ClassDescription{_fullName}, _functions);
    return *_type;
}

void ReadItems(void* items, const Type& type, std::size_t size, const std::vector<Data>& data) {
    // The caller must have made room for all of data. The items are found by their size alone:
    // with 12 bytes each, the third begins at byte 24.
    for (std::size_t i = 0; i < data.size(); ++i)
        type.Read(static_cast<std::byte*>(items) + i * size, data[i]);
}

Yaml WriteItems(const void* items, const Type& type, std::size_t size, std::size_t count) {
    Yaml list{.kind = Yaml::Kind::List};
    for (std::size_t i = 0; i < count; ++i)
        list.items.push_back(type.Write(static_cast<const std::byte*>(items) + i * size));
    return list;
}

void RedirectItems(void* items, const Type& type, std::size_t size, std::size_t count,
                   const Redirection& redirection) {
    for (std::size_t i = 0; i < count; ++i)
        type.Redirect(static_cast<std::byte*>(items) + i * size, redirection);
}

// Instantiates Of for some common types in this source file.
template const Type& Type::Of<bool>();
template const Type& Type::Of<int>();
template const Type& Type::Of<float>();
template const Type& Type::Of<std::string>();
template const Type& Type::Of<std::vector<std::string>>();
template const Type& Type::Of<Ref<SceneObject>>();
template const Type& Type::Of<std::vector<Ref<SceneObject>>>();

}
