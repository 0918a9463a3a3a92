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

/// A bool that the editor shows as a button.
struct ButtonAttribute {};

/// A list with one item for each value of an enumeration.
struct EnumArrayAttribute {
    std::string PropertyName;
    const engine::EnumNames* EnumType = nullptr;
};

/// An enumeration of which several values can be selected at the same time.
struct EnumFlagsAttribute {};

/// The editor changes the field by calling the setter with this name.
struct PropertyValueAttribute {
    std::string propertyName;
};

/// The name of a layer. It is changed by a setter, like PropertyValueAttribute.
struct SortingLayerAttribute : PropertyValueAttribute {};

/// A text that is the path of a resource.
struct ResourceLinkAttribute {
    const engine::Type* resourceType = nullptr;  ///< Null allows all types.
};

/// A text that is the name of a scene.
struct SceneNameAttribute {};

/// A text that is the name of a drawing.
struct SpriteNameAttribute {
    std::string targetSprite;  ///< The field with the Sprite that shows the drawing.
};

/// A vector that the editor shows in one line.
struct VectorCompactAttribute {};

/// Replaces the same attribute of a base class.
struct OverrideAttribute {};

/// The values that the editor offers for a text field:
///
///     EnumAttribute(NamesOf(TankType{})).GetListForEnum()  // "None", "Abrams", ...
class EnumAttribute {
public:
    using Objects = std::vector<std::any>;
    /// Objects that aren't texts become empty optionals.
    using Texts = std::vector<std::optional<std::string>>;

    EnumAttribute() = default;
    explicit EnumAttribute(const engine::EnumNames& listSourceClass);  ///< In the order of their declaration.
    explicit EnumAttribute(std::function<Objects()> listSourceMethod);  ///< The function is called each time.
    explicit EnumAttribute(const Objects& objects);
    explicit EnumAttribute(const std::vector<std::string>& texts)
        : _listForEnum(texts.begin(), texts.end()) {}

    const Texts& GetListForEnum();

private:
    Texts _listForEnum;
    std::function<Objects()> _listSourceMethod;
};

}
