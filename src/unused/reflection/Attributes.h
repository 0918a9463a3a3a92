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

// Notes on a field, for a tool in which designers fill in templates. The running game heeds none of them.

/// A switch that is shown as a button.
struct ButtonAttribute {};

/// A list with one entry for each value of an enumeration.
struct EnumArrayAttribute {
    std::string PropertyName;
    const engine::EnumNames* EnumType = nullptr;
};

/// Several values of its enumeration can be ticked at once.
struct EnumFlagsAttribute {};

/// A new value goes through the setter of that name.
struct PropertyValueAttribute {
    std::string propertyName;
};

/// The same, and it is chosen among the layers.
struct SortingLayerAttribute : PropertyValueAttribute {};

/// A text that leads to a resource.
struct ResourceLinkAttribute {
    const engine::Type* resourceType = nullptr;  ///< Null allows any.
};

/// A text that names a scene.
struct SceneNameAttribute {};

/// A text that names a drawing from the collection of a sprite.
struct SpriteNameAttribute {
    std::string targetSprite;  ///< The field that holds the sprite.
};

/// A vector that is shown in one line.
struct VectorCompactAttribute {};

/// Takes the place of the same in a base class.
struct OverrideAttribute {};

/// The texts among which a designer chooses for a field:
///
///     EnumAttribute(NamesOf(TankType{})).GetListForEnum()  // "None", "Abrams", ...
class EnumAttribute {
public:
    using Objects = std::vector<std::any>;
    using Texts = std::vector<std::optional<std::string>>;  ///< What is no text leaves a gap.

    EnumAttribute() = default;
    explicit EnumAttribute(const engine::EnumNames& listSourceClass);  ///< In the order of their declaration.
    explicit EnumAttribute(std::function<Objects()> listSourceMethod);  ///< Is asked anew each time.
    explicit EnumAttribute(const Objects& objects);
    explicit EnumAttribute(const std::vector<std::string>& texts)
        : _listForEnum(texts.begin(), texts.end()) {}

    const Texts& GetListForEnum();

private:
    Texts _listForEnum;
    std::function<Objects()> _listSourceMethod;
};

}
