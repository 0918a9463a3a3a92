/*
 * Adds steps to a timeline that move, scale or rotate a Transform. The four methods differ in the
 * property and in how getEnd derives the end value from the start value.
 */
#include "engine/animation/Tween.h"

#include <cmath>

namespace engine {

namespace {

// Returns a step that changes a property from the value that it has when the step starts.
template<typename T>
auto MakeStep(Transform& moved, T (Transform::*get)() const, void (Transform::*set)(T), auto getEnd) {
    using Value = std::decay_t<T>;
    // The step keeps its start and end in way, which is empty until the first call. A step that
    // follows another one thus begins where that one has left the property. It holds moved by
    // reference, so the Transform must exist whenever the step runs.
    return [=, &moved, way = std::optional<std::pair<Value, Value>>()](float share) mutable {
        if (!way) {
            const Value from = (moved.*get)();
            way = {from, getEnd(from)};
        }
        (moved.*set)(Mix(way->first, way->second, share));
    };
}

}

void TweenHandle::AddPosition(const AnyRef& target, Transform& moved, Vec3 to, Duration duration) {
    const auto getEnd = [to](const Vec3&) { return to; };
    _timeline->Add(target, duration.count(),
                   MakeStep(moved, &Transform::GetPosition, &Transform::SetPosition, getEnd));
}

void TweenHandle::AddScale(const AnyRef& target, Transform& moved, Vec2 to, Duration duration) {
    const auto getEnd = [to](const Vec3& from) { return Vec3::From(to, from.z); };
    _timeline->Add(target, duration.count(),
                   MakeStep(moved, &Transform::GetScale, &Transform::SetScale, getEnd));
}

void TweenHandle::AddRotation(const AnyRef& target, Transform& moved, float to, Duration duration) {
    // Takes the shorter way round. From 350 to 10, the remainder of -340 is 20, so the rotation
    // ends at 370 instead of going back through 180.
    const auto getEnd = [to](float from) { return from + std::remainder(to - from, 360.0f); };
    _timeline->Add(target, duration.count(),
                   MakeStep(moved, &Transform::GetRotation, &Transform::SetRotation, getEnd));
}

void TweenHandle::AddTurn(const AnyRef& target, Transform& moved, float degrees, Duration duration) {
    // Keeps whole turns, unlike AddRotation: 720 degrees turn the object twice.
    const auto getEnd = [degrees](float from) { return from + degrees; };
    _timeline->Add(target, duration.count(),
                   MakeStep(moved, &Transform::GetRotation, &Transform::SetRotation, getEnd));
}

}
