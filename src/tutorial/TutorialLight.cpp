#include "tutorial/TutorialLight.h"

#include "engine/ui/Rectangle.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TutorialLight)

void TutorialLight::ShineBehind(SceneObject& control) {
    _control = control;
    GetOwner().SetActive(true);
    OnAfterFrame();
}

// Keeps the light behind the control, which may slide in and grow.
void TutorialLight::OnAfterFrame() {
    if (!_control)
        return;
    constexpr float Size = 1.86f;   // Size of the light, relative to the control.
    constexpr float Largest = 760;  // A larger light would reach the neighbouring controls.
    const Rectangle& control = _control->Get<Rectangle>();
    const Vec2 middle = _control->transform.ToWorld(Vec3::From(control.GetArea().GetCenter())).GetFlat();
    const SceneObject& parent = *GetOwner().GetParent();
    const Vec2 center = parent.Get<Rectangle>().GetArea().GetCenter();
    Rectangle& own = GetOwner().Get<Rectangle>();
    own.SetOffset(parent.transform.FromWorld(Vec3::From(middle)).GetFlat() - center);
    const float size = std::min((control.GetSize().x + control.GetSize().y) / 2 * Size, Largest);
    own.SetSize({size, size});
}

}
