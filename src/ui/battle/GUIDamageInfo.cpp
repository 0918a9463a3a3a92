#include "ui/battle/GUIDamageInfo.h"

#include "engine/core/Random.h"
#include "engine/ui/Rectangle.h"

namespace GameFlow {

COMPONENT(GUIDamageInfo)

void GUIDamageInfo::ShowDamage(int lost) {
    GetTransform().SetRotation(Random::Range(-8.0f, 8.0f));
    if (lost > 0)
        Rise("-" + std::to_string(lost), decreaseHealthColor, 0.35s);
    else
        Rise("+" + std::to_string(-lost), increaseDamageColor, 0.35s);
}

void GUIDamageInfo::ShowText(const std::string& text) {
    Rise(text, textColor, 0.9s);
}

void GUIDamageInfo::Rise(const std::string& text, Color color, Duration stay) {
    damageLabel->SetText(text);
    damageLabel->color = color;
    damageLabel->GetTransform().SetScale({0, 0, 1});
    Tween(damageLabel->GetOwner()).Scale(1.3f, 0.1s).Scale(1, 0.1s);
    const Ref<Rectangle> place = damageLabel->GetOwner().Find<Rectangle>();
    Tween(*damageLabel)
        .Value(0.0f, 60, stay + 0.35s,
               [place](float height) {
                   place->SetOffset({0, height});
               })
        .At(stay)
        .Alpha(0, 0.35s)
        .Then([this] { GetOwner().Destroy(); });
}

}
