/*
 * Throws the std::logic_error for using a reference without a live target, wording a destroyed one
 * differently from none.
 */
#include "engine/core/AnyRef.h"

#include "engine/core/TypeName.h"

#include <stdexcept>

namespace engine {

void AnyRef::ThrowMissing(std::string_view type) const {
    const std::string name = "Ref<" + std::string(ShortName(type)) + ">";
    throw std::logic_error(_life ? "The target of a " + name + " is destroyed"
                                 : "A " + name + " has no target");
}

}
