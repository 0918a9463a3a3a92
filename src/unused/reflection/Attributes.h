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

// Notes on a field, for an editor of templates. The game itself ignores them.

/// Marks a bool that the editor shows as a button.
struct ButtonAttribute {};

/// Marks a list with one item for each value of an enumeration.
struct EnumArrayAttribute {
    std::string PropertyName;
    const engine::EnumNames* EnumType = nullptr;
};

/// Marks an enumeration of which several values can be selected at the same time.
struct EnumFlagsAttribute {};

/// Marks a field that the editor changes by calling the setter with this name.
struct PropertyValueAttribute {
    std::string propertyName;
};

/// Marks the name of a layer, which the editor changes by calling the setter with this name.
struct SortingLayerAttribute : PropertyValueAttribute {};

/// Marks a text that is the path of a resource.
struct ResourceLinkAttribute {
    const engine::Type* resourceType = nullptr;  ///< The type of the resource. Null allows all types.
};

/// Marks a text that is the name of a scene.
struct SceneNameAttribute {};

/// Marks a text that is the name of a drawing.
struct SpriteNameAttribute {
    std::string targetSprite;  ///< The field with the Sprite that shows the drawing.
};

/// Marks a vector that the editor shows in one line.
struct VectorCompactAttribute {};

/// Marks an attribute that replaces the attribute of the same type in a base class.
struct OverrideAttribute {};

/// The values that the editor offers for a text field:
///
///     EnumAttribute(NamesOf(TankType{})).GetListForEnum()  // "None", "Abrams", ...
class EnumAttribute {
public:
    using Objects = std::vector<std::any>;
    /// The values as texts. Objects that aren't texts become empty optionals.
    using Texts = std::vector<std::optional<std::string>>;

    EnumAttribute() = default;
    /// Offers the names of an enumeration's values, in the order of their declaration.
    explicit EnumAttribute(const engine::EnumNames& listSourceClass);
    /// Offers the values that this function returns. Each call of GetListForEnum calls the function.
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
