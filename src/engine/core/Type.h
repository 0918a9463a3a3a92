#pragma once

#include "engine/core/TypeDetails.h"

#include <cstddef>
#include <string>
#include <string_view>
#include <vector>

/// Makes fields of a class known to templates, copies and tools. One line in the class is enough:
///
///     class Tombstone : public Component {
///         FIELDS(Tombstone, Component, fallingSpeed, dustEffect, sounds)
///
/// A field can be a number, text, NAMED_ENUM, Color, Ref, Template, another class with FIELDS, or a vector,
/// array, optional or map of these, or a Yaml for any value. The base of a plain record is void. A private
/// field "_life" is known as "life".
#define FIELDS(Class, Base, ...) ENGINE_FIELDS(Class, Base, __VA_ARGS__)

/// Lets templates find a component class. Write COMPONENT(Tombstone) once, in Tombstone.cpp. Without it, the
/// linker reports that TypeOf(Tombstone const*) is undefined, or templates don't know the component.
#define COMPONENT(Class) ENGINE_COMPONENT(Class)

namespace engine {

/// A field that templates can set: its name, its type and its offset inside the object.
class Field {
public:
    std::string_view GetName() const { return _name; }
    const Type& GetType() const { return _getType(); }

    /// The name in stored texts and messages, where "_id" keeps its underscore and "friend_" loses it.
    std::string_view GetNameInMessages() const { return _nameInMessages; }

    /// Returns a reference to the value of this field in an object. T must be the exact type of the field.
    template<typename T>
    T& In(void* object) const;
    template<typename T>
    const T& In(const void* object) const {
        return In<T>(const_cast<void*>(object));
    }

    constexpr Field(std::string_view name, const Type& (*getType)(), std::size_t offset)
        : _name(name.substr(name.starts_with('_') ? 1 : 0)),
          _nameInMessages(name.substr(0, name.size() - name.ends_with('_'))),
          _getType(getType),
          _offset(offset) {}
    void* AddressIn(void* object) const { return static_cast<std::byte*>(object) + _offset; }
    const void* AddressIn(const void* object) const { return AddressIn(const_cast<void*>(object)); }

private:
    std::string_view _name;
    std::string_view _nameInMessages;
    const Type& (*_getType)();
    std::size_t _offset;
};

/// Ends the list of fields of each class, because an array can't be empty.
constexpr Field NoField("", nullptr, 0);

/// Describes a C++ type at run time.
class Type {
public:
    template<typename T>
    static const Type& Of();

    /// Finds component classes by name. If several have the same name, "engine.Popup" means the one in
    /// engine, and "Popup" alone means the game's own rather than the engine's.
    static std::vector<const Type*> FindAll(std::string_view name);
    static std::vector<std::string> GetComponentNames();

    std::string_view GetName() const { return _name; }
    std::string GetFullName() const;  ///< The type's name with its namespaces, like "engine.Sprite".
    const Type* GetBase() const { return _base; }

    /// The number of this type, from 0 on. For tables with an entry for each type.
    std::size_t GetIndex() const { return _index; }

    /// The fields of the class in order of declaration, own fields before those of the base.
    const std::vector<Field>& GetFields() const { return _fields; }
    const Field* FindField(std::string_view name) const;
    std::vector<std::string> GetFieldNames() const;

    /// Whether this type is the class with that C++ name or derives from it.
    bool IsA(std::string_view fullName) const;

    /// Reads a value of this type. Parts of the value that are missing or wrong in the data stay as they are.
    void Read(void* value, const Data& data) const;
    /// Returns data from which Read gets the same value, but without references to objects.
    Yaml Write(const void* value) const;
    void Assign(void* value, const void* other) const;
    /// Gives all fields of a value their defaults. Does nothing for types without FIELDS.
    void Reset(void* value) const;
    /// Gives the references in a value new targets, for example after objects were copied.
    void Redirect(void* value, const Redirection& redirection) const;

    /// Creates a component of the class that this type describes.
    std::shared_ptr<Component> Create() const;

    /// The Construct functions of the class and its bases. Those of bases come first.
    const std::vector<ConstructFunction>& GetConstructs() const { return _constructs; }

private:
    friend KnownType;
    Type(std::string_view fullName, const ClassDescription& description, const ValueFunctions& functions);

    std::string_view _fullName;
    std::string_view _name;
    std::size_t _index;
    const Type* _base;
    std::vector<Field> _fields;
    const ValueFunctions& _functions;
    std::vector<ConstructFunction> _constructs;
};

}

#include "engine/core/TypeOf.h"
