/*
 * Writes the stored radius and color to the transform and the child sprites, at the start and on
 * later changes.
 */
#include "devtools/panel/DamageCircle.h"

namespace GameFlow {

COMPONENT(DamageCircle)

void DamageCircle::OnStart() {
    SetRadius(radius);
    SetColor(color);
}

void DamageCircle::SetRadius(float value) {
    radius = value;
    GetTransform().SetScale({value, value, 1});
}

void DamageCircle::SetColor(Color value) {
    color = value;
    for (Sprite* disc : GetOwner().FindAllInChildren<Sprite>())
        disc->color = value;
}

}
