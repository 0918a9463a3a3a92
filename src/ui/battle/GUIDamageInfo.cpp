/*
 * Writes a rounded amount with its sign into a label, tints it as loss or gain, and sends it off
 * in a random upward direction, after which the object destroys itself.
 */
#include "ui/battle/GUIDamageInfo.h"

#include "battle/match/RoundHalfToEven.h"
#include "engine/core/Random.h"

namespace GameFlow {

COMPONENT(GUIDamageInfo)

void GUIDamageInfo::ShowDamage(float damage, bool isDecreaseDamage) {
    damageLabel->SetText((isDecreaseDamage ? "-" : "+") + std::to_string(RoundHalfToEven(damage)));
    damageLabel->color = isDecreaseDamage ? decreaseHealthColor : increaseDamageColor;
    const Vec2 way = {Random::Range(-100.0f, 100.0f), Random::Range(100.0f, 150.0f)};
    Tween(*damageLabel).Position(Vec3::From(way), 0.7s).Alpha(0, 0.35s).Then([this] {
        GetOwner().Destroy();
    });
}

}
