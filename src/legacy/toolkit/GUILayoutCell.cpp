/*
 * Turns the size of a cell into a length for a layout, and passes the area that the cell gets on
 * to its handlers. A layout asks GetLength first and then calls Reposition, which uses the
 * handlers found by InitHandlerObjects. A new size is reported to the Rectangle of the object.
 */
#include "legacy/toolkit/GUILayoutCell.h"

#include "engine/ui/Rectangle.h"
#include "foundation/CustomDebug.h"
#include "foundation/Retina.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUILayoutCell)

void GUILayoutCell::OnCreate() {
    InitHandlerObjects();
    // Must run only once, since each call doubles a FixedSize length with Retina: 100, 200, 400.
    MultiplyRetinaSize();
}

void GUILayoutCell::InitHandlerObjects() {
    // Taken once, so that a repeated search doesn't add the suffix to a name that already has it.
    if (_cachedName.empty())
        _cachedName = GetOwner().name;
    for (const auto& object : layoutHandlerObjects) {
        const Ref<ILayoutCellHandler> handler = object ? object->Find<ILayoutCellHandler>() : nullptr;
        if (!handler) {
            GetOwner().name = _cachedName + "(NOT_FOUND_HANDLERS)";
            CustomDebug::LogWarning("No handlers were found in the references of the cell " + _cachedName);
        } else if (std::ranges::count(_layoutHandlers, handler) == 0) {
            _layoutHandlers.push_back(handler);
        }
    }
}

void GUILayoutCell::SetSizeValue(float value) {
    SetFixedSizeValue(type == GUILayoutCellType::FixedSize ? value * Retina::GetMultiplier() : value);
}

void GUILayoutCell::SetFixedSizeValue(float value) {
    _sizeValue = value;
    if (Rectangle* rectangle = GetOwner().Find<Rectangle>())
        rectangle->OnContentChange();
}

float GUILayoutCell::GetLength(float whole, float spare, float weights) const {
    switch (type) {
        case GUILayoutCellType::FixedSize:
            return _sizeValue;
        case GUILayoutCellType::RelativeFixedSize:
            return _sizeValue * whole;
        case GUILayoutCellType::Flexible:
            // With 300 units spare and a sum of weights of 3, a cell of weight 2 gets 200.
            return weights > 0 ? _sizeValue * spare / weights : 0;
    }
    return 0;
}

void GUILayoutCell::Reposition(GUILayouterType layouterType, const Rect& rect) {
    // Stored first, so that handlers which read the cell see its new area.
    _received = {layouterType, cellContentAnchor, rect};
    if (_layoutHandlers.empty())
        InitHandlerObjects();
    for (const auto& handler : _layoutHandlers)
        if (handler)
            handler->RepositionForCell(_received);
}

}
