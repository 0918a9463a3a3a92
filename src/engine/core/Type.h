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

/// Lets templates find a component class: COMPONENT(Tombstone) stands once in Tombstone.cpp. Where it is
/// missing, the linker misses TypeOf(Tombstone const*), or templates do not know the component.
#define COMPONENT(Class) ENGINE_COMPONENT(Class)

namespace engine {

/// A designer field: a name, a type and a place inside its object.
class Field {
public:
    std::string_view GetName() const { return _name; }
    const Type& GetType() const { return _getType(); }

    /// As messages name it: "_id" as it stands, and "friend_" without what keeps it apart from C++.
    std::string_view GetNameInMessages() const { return _nameInMessages; }

    /// The value of this field in an object. T must be the exact type of the field.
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

/// Ends the list of a class, which may have none.
constexpr Field NoField("", nullptr, 0);

/// Describes a C++ type at run time.
class Type {
public:
    template<typename T>
    static const Type& Of();

    /// The component classes of that name. If there are several, "Canvas.Popup" means the one in Canvas.
    /// "Popup" alone means the game's own rather than the engine's.
    static std::vector<const Type*> FindAll(std::string_view name);
    static std::vector<std::string> GetComponentNames();

    std::string_view GetName() const { return _name; }
    std::string GetFullName() const;  ///< With its namespaces, like "engine.Sprite".
    const Type* GetBase() const { return _base; }

    /// Counts up from 0, for tables of all types.
    std::size_t GetIndex() const { return _index; }

    /// The fields in order of declaration, own fields before those of the base.
    const std::vector<Field>& GetFields() const { return _fields; }
    const Field* FindField(std::string_view name) const;
    std::vector<std::string> GetFieldNames() const;

    /// Whether this is the class with that C++ name or derives from it.
    bool IsA(std::string_view fullName) const;

    // For values of this type. Reading keeps what the data leaves out or gets wrong. Writing gives what
    // reading gets the value back from, without references to objects: they mean nothing elsewhere.
    void Read(void* value, const Data& data) const;
    Yaml Write(const void* value) const;
    void Assign(void* value, const void* other) const;
    void Redirect(void* value,
                  const Redirection& redirection) const;  ///< Lets the references in it lead elsewhere.

    /// Makes a component of this class.
    std::shared_ptr<Component> Create() const;

    /// The functions Construct of the class and its bases, from the first base on.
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
