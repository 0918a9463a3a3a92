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

/// Shows a bool as a button.
struct ButtonAttribute {};

/// The list has one item for each value of an enumeration.
struct EnumArrayAttribute {
    std::string PropertyName;
    const engine::EnumNames* EnumType = nullptr;
};

/// Several values of an enumeration can be selected at the same time.
struct EnumFlagsAttribute {};

/// The setter with this name changes the field.
struct PropertyValueAttribute {
    std::string propertyName;
};

/// The field holds the name of an object layer.
struct SortingLayerAttribute : PropertyValueAttribute {};

/// The text is the path of a resource, such as a drawing or a sound.
struct ResourceLinkAttribute {
    /// Null accepts all classes of resources.
    const engine::Type* resourceType = nullptr;
};

/// The text is the name of a scene.
struct SceneNameAttribute {};

/// The text is the name of a drawing.
struct SpriteNameAttribute {
    /// Another field, which holds a Sprite. The Sprite shows the chosen drawing.
    std::string targetSprite;
};

/// Shows a vector in one line.
struct VectorCompactAttribute {};

/// The field's other attributes replace those of the same type from a base class.
struct OverrideAttribute {};

/// The values that can be chosen for a text field:
///
///     EnumAttribute(NamesOf(TankType{})).GetListForEnum()  // "None", "Abrams", ...
class EnumAttribute {
public:
    using Objects = std::vector<std::any>;
    /// A value that isn't a text becomes an empty optional.
    using Texts = std::vector<std::optional<std::string>>;

    EnumAttribute() = default;
    /// The names of an enumeration's values, in the order of their declaration.
    explicit EnumAttribute(const engine::EnumNames& listSourceClass);
    /// The values that this function returns. Each call of GetListForEnum calls it.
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
