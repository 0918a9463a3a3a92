#include "foundation/windows/animations/MoveToAnimation.h"

#include "engine/core/Mix.h"
#include "foundation/tweens/MoveObject.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(MoveToAnimation)

std::optional<PropertyTween> MoveToAnimation::AnimationTween() {
    if (!targetTransform)
        return {};
    const SceneObject* parent = targetTransform->GetParent();
    const Vec3 end = parent->transform.FromWorld(endPoint->transform.GetWorldPosition());
    const auto apply = [object = targetTransform.Get(), from = targetTransform->transform.GetPosition(),
                        end](float share) { MoveObject(*object, Mix(from, end, share)); };
    return PropertyTween{targetTransform, lenght, apply};
}

}
