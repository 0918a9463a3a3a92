/*
 * Adds and removes items of a vector; a wrong index is logged and leaves the vector unchanged.
 */
#pragma once

#include "foundation/CustomDebug.h"
#include "foundation/extensions/ArrayExtension.h"

namespace Modules::General::HelperClasses {

class ArrayHelper {
public:
    /* type_identity_t keeps element out of the deduction, so T comes from items alone and a
       literal such as 1 fits a vector of floats. The returned reference holds only until the
       vector reallocates. */
    template<typename T>
    static T& AddArrayElement(std::vector<T>& items, const std::type_identity_t<T>& element = T()) {
        return items.emplace_back(element);
    }

    template<typename T>
    static void DeleteArrayElement(std::vector<T>& items, int index) {
        if (index < 0 || index >= int(items.size()))
            GameFlow::CustomDebug::LogWarning("invalid index in DeleteArrayElement: " +
                                              std::to_string(index));
        else
            items = GameFlow::ArrayExtension::RemoveAt(std::move(items), index);
    }
};

}

namespace GameFlow {
using Modules::General::HelperClasses::ArrayHelper;
}
