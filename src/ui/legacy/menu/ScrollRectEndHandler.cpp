/*
 * Stores two callbacks for the start and end of a touch; a cancelled touch also counts as an end.
 * Empty ones are skipped, so touches before Initialize do nothing.
 */
#include "ui/legacy/menu/ScrollRectEndHandler.h"

namespace GameFlow {

COMPONENT(ScrollRectEndHandler)

void ScrollRectEndHandler::Initialize(std::function<void()> startHandler, std::function<void()> endHandler) {
    _startHandler = std::move(startHandler);
    _endHandler = std::move(endHandler);
}

void ScrollRectEndHandler::OnPress(const Touch&) {
    if (_startHandler)
        _startHandler();
}

void ScrollRectEndHandler::OnRelease(const Touch&) {
    if (_endHandler)
        _endHandler();
}

}
