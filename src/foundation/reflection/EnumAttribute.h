#pragma once

#include <any>
#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace engine {
class EnumNames;
}

namespace GameFlow {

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
