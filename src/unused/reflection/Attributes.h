#pragma once

#include <any>
#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace engine {
class EnumNames;
class Type;
}

namespace GameFlow {

// These structs are notes on a field, for an editor of templates. The game itself ignores them.

/// Tells the template editor to show a bool as a button.
struct ButtonAttribute {};

/// Tells the template editor that a list has one item for each value of an enumeration.
struct EnumArrayAttribute {
    std::string PropertyName;
    const engine::EnumNames* EnumType = nullptr;
};

/// Tells the template editor that several values of an enumeration can be selected at the same time.
struct EnumFlagsAttribute {};

/// Tells the template editor to change a field by calling the setter with this name.
struct PropertyValueAttribute {
    std::string propertyName;
};

/// Tells the template editor that a field holds the name of an object layer, and which setter changes it.
struct SortingLayerAttribute : PropertyValueAttribute {};

/// Tells the template editor that a text field holds the path of a resource, such as a drawing or a sound.
struct ResourceLinkAttribute {
    /// The class of the resources that the field accepts. Null accepts all.
    const engine::Type* resourceType = nullptr;
};

/// Tells the template editor that a text field holds the name of a scene.
struct SceneNameAttribute {};

/// Tells the template editor that a text field holds the name of a drawing.
struct SpriteNameAttribute {
    /// The name of another field, which holds a Sprite. The Sprite shows the drawing that is chosen in the
    /// template editor.
    std::string targetSprite;
};

/// Tells the template editor to show a vector in one line.
struct VectorCompactAttribute {};

/// Tells the template editor that an attribute replaces the attribute of the same type in a base class.
struct OverrideAttribute {};

/// The values that a template editor offers for a text field:
///
///     EnumAttribute(NamesOf(TankType{})).GetListForEnum()  // "None", "Abrams", ...
class EnumAttribute {
public:
    using Objects = std::vector<std::any>;
    /// The values that can be chosen for a text field. A value that isn't a text becomes an empty optional.
    using Texts = std::vector<std::optional<std::string>>;

    EnumAttribute() = default;
    /// Lets the user of the template editor choose from the names of an enumeration's values, in the order of
    /// their declaration.
    explicit EnumAttribute(const engine::EnumNames& listSourceClass);
    /// Lets the user of the template editor choose from the values that this function returns. Each call of
    /// GetListForEnum calls the function.
    explicit EnumAttribute(std::function<Objects()> listSourceMethod);
    explicit EnumAttribute(const Objects& objects);
    explicit EnumAttribute(const std::vector<std::string>& texts)
        : _listForEnum(texts.begin(), texts.end()) {}

    const Texts& GetListForEnum();

private:
    Texts _listForEnum;
    std::function<Objects()> _listSourceMethod;
};

}
