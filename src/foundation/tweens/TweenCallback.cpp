/*
 * Combines callbacks: += adds the handlers of the other one to this one, -= removes them, and the
 * other stays unchanged.
 */
#include "foundation/tweens/TweenCallback.h"

namespace GameFlow {

TweenCallback& TweenCallback::operator+=(const TweenCallback& other) {
    for (const auto& handler : *other.GetHandlers())
        AddHandler(handler);
    return *this;
}

TweenCallback& TweenCallback::operator-=(const TweenCallback& other) {
    for (const auto& handler : *other.GetHandlers())
        RemoveHandler(*handler);
    return *this;
}

}
