#include "legacy/toolkit/SimpleScrollBar.h"

#include "engine/ui/Rectangle.h"
#include "engine/ui/ScrollView.h"

namespace GameFlow {

COMPONENT(SimpleScrollBar)

void SimpleScrollBar::OnEnable() {
    Listen(scrollView->OnValueChanged, &SimpleScrollBar::ScrollView_OnContentPositionChanged);
}

// Moves the knob. Keeps half the length of the knob free at both ends, so that the knob stays on its track.
void SimpleScrollBar::ScrollView_OnContentPositionChanged() {
    const Vec2 begin = beginTransform->transform.GetWorldPosition().GetFlat();
    const Vec2 way = endTransform->transform.GetWorldPosition().GetFlat() - begin;
    const Transform& knob = barSprite->GetTransform();
    const float knobLength = barSprite->GetOwner().Get<Rectangle>().GetSize().x * knob.GetWorldScale().x;
    const float share = std::clamp(scrollView->GetNormalizedPosition(), 0.0f, 1.0f);
    const float distance = knobLength / 2 + share * (way.GetLength() - knobLength);
    barSprite->GetTransform().SetWorldPosition(
        Vec3::From(begin + way.GetNormalized() * distance, knob.GetWorldPosition().z));
}

}
