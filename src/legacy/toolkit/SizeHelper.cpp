/*
 * Adapts sizes and positions made for a base screen to the real one. GetFactors compares the two
 * screens, RecalculateByFactor chooses the factor for each axis, and the functions that take an
 * object read its present value, scale it, round it and write it back. Since they multiply what is
 * there now, a second call on the same object scales it again. They do nothing if the pointer is
 * null.
 */
#include "legacy/toolkit/SizeHelper.h"

#include "engine/Game.h"
#include "engine/render/Camera.h"
#include "engine/render/ParticleEffect.h"
#include "engine/ui/Rectangle.h"
#include "legacy/toolkit/GUIOrientationManager.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "legacy/toolkit/shapes/GradientQuad.h"
#include "legacy/toolkit/shapes/SpriteFromTexture.h"
#include "legacy/toolkit/SizeHelperSettings.h"
#include "legacy/toolkit/sizes/GUIGrid.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

Vec2 SizeHelper::GetFactors() {
    static Vec2 factors;
    static Ref<SceneObject> game;  // The game for which the factors were calculated. Null after its end.
    // The factors are kept until the game ends, even if the device is turned in the meantime.
    if (game)
        return factors;
    game = engine::Game::Get().GetRoot();
    const SizeHelperSettings base = GUIOrientationManager::GetCachedSizeHelperSettings();
    // A screen of 1250 x 600 layout pixels with a base of 1000 x 500 gives the factors 1.25 and
    // 1.2.
    factors = {float(ScreenDimensions::GetWidth()) / float(base.baseWidth),
               float(ScreenDimensions::GetHeight()) / float(base.baseHeight)};
    return factors;
}

Vec3 SizeHelper::RecalculateByFactor(const Vec3& vector, SizeFactor factor) {
    const auto scale = [&](float x, float y) { return Vec3{vector.x * x, vector.y * y, vector.z}; };
    const auto [width, height] = GetFactors();
    // With a width factor of 1.2 and a height factor of 0.9, (100, 50) becomes (120, 45) by
    // TwoFactor, (90, 60) by MirrorTwoFactor, (90, 45) by MinFactor and (120, 50) by
    // OnlyWidhtFactor. z stays as it is.
    switch (factor) {
        case SizeFactor::One:
            break;
        case SizeFactor::MaxFactor:
            return scale(std::max(width, height), std::max(width, height));
        case SizeFactor::MinFactor:
            return scale(std::min(width, height), std::min(width, height));
        case SizeFactor::TwoFactor:
            return scale(width, height);
        case SizeFactor::HeightFactor:
            return scale(height, height);
        case SizeFactor::WidthFactor:
            return scale(width, width);
        case SizeFactor::MirrorTwoFactor:
            return scale(height, width);
        case SizeFactor::OnlyWidhtFactor:
            return scale(width, 1);
        case SizeFactor::OnlyHeightFactor:
            return scale(1, height);
    }
    return vector;
}

Vec3 SizeHelper::RecalculatePosition(const Vec3& position, SizeFactor factor, RoundFloatEnum rounding) {
    // Rounding comes last and also affects z, although z isn't scaled.
    return RoundVector3(RecalculateByFactor(position, factor), rounding);
}

float SizeHelper::RecalculateValue(float value, SizeFactor factor) {
    // A single number belongs to no axis, so only factors that treat x and y alike apply to it.
    // The others, such as TwoFactor, leave it unchanged.
    switch (factor) {
        case SizeFactor::MaxFactor:
        case SizeFactor::MinFactor:
        case SizeFactor::HeightFactor:
        case SizeFactor::WidthFactor:
            return RecalculateByFactor({value, 0, 0}, factor).x;
        default:
            return value;
    }
}

// Replaces a side by the length of the screen instead of scaling it. On a screen of 1136 x 640
// layout pixels, Fit::Width with half set gives x = 568 and keeps y.
Vec2 SizeHelper::RecalculateByFit(Vec2 size, Fit fit, bool half) {
    const float share = half ? 0.5f : 1;
    if (fit == Fit::Width || fit == Fit::Full)
        size.x = float(ScreenDimensions::GetWidth()) * share;
    if (fit == Fit::Height || fit == Fit::Full)
        size.y = float(ScreenDimensions::GetHeight()) * share;
    return size;
}

float SizeHelper::RoundFloat(float value, RoundFloatEnum rounding) {
    // Values outside of this range mean no rounding.
    if (rounding < RoundFloatEnum::RoundToInteger || rounding > RoundFloatEnum::RoundTo4DiginAfterPoint)
        return value;
    // The number of the enum value is the count of decimals: for 2, the unit is 100 and 1.236
    // becomes 124 / 100 = 1.24.
    const float unit = std::pow(10.0f, float(rounding));
    return std::round(value * unit) / unit;
}

Vec2 SizeHelper::RoundVector2(Vec2 vector, RoundFloatEnum rounding) {
    return {RoundFloat(vector.x, rounding), RoundFloat(vector.y, rounding)};
}

Vec3 SizeHelper::RoundVector3(const Vec3& vector, RoundFloatEnum rounding) {
    return {RoundFloat(vector.x, rounding), RoundFloat(vector.y, rounding), RoundFloat(vector.z, rounding)};
}

void SizeHelper::RecalculatePosition(SceneObject* object, SizeFactor factor, RoundFloatEnum rounding) {
    if (object)
        object->transform.SetPosition(RecalculatePosition(object->transform.GetPosition(), factor, rounding));
}

void SizeHelper::RecalculateScale(SceneObject* object, SizeFactor factor, RoundFloatEnum rounding, Fit fit) {
    if (!object)
        return;
    const Vec3 scale = RecalculateByFactor(object->transform.GetScale(), factor);
    // The fit overrides the scaled x or y, so that part of the scale becomes a length in layout
    // pixels. Rounding before the fit would leave the fitted sides unrounded.
    object->transform.SetScale(
        RoundVector3(Vec3::From(RecalculateByFit(scale.GetFlat(), fit, false), scale.z), rounding));
}

void SizeHelper::RecalculateFOV(Camera* camera, SizeFactor factor, RoundFloatEnum rounding) {
    if (!camera)
        return;
    // Both sides go through RecalculateValue and get the same factor, which keeps the proportions
    // of the view apart from rounding. TwoFactor and other factors that differ by axis only round
    // them.
    for (float* side : {&camera->width, &camera->height})
        *side = RoundFloat(RecalculateValue(*side, factor), rounding);
}

void SizeHelper::RecalculateGrid(GUIGrid* grid, SizeFactor factor, RoundFloatEnum rounding) {
    if (!grid)
        return;
    // The cell is passed as a vector so that width and height can get different factors; the z of
    // 0 is not used.
    const Vec3 cell = RecalculatePosition({grid->cellWidth, grid->cellHeight, 0}, factor, rounding);
    grid->cellWidth = cell.x;
    grid->cellHeight = cell.y;
}

void SizeHelper::RecalculateSizeParticleSystem(ParticleEffect* effect, SizeFactor factor,
                                               RoundFloatEnum rounding) {
    if (!effect)
        return;
    RecalculateScale(&effect->GetOwner(), factor, rounding);
    // The range of scales consists of single numbers, so TwoFactor changes only the scale of the
    // object above and merely rounds these.
    for (float* size : {&effect->scales.from, &effect->scales.to})
        *size = RoundFloat(RecalculateValue(*size, factor), rounding);
}

void SizeHelper::RecalculateSizeColorQuad(ColorQuad* quad, SizeFactor factor, RoundFloatEnum rounding) {
    // Changes the size of the quad itself and leaves the scale of its object alone.
    if (quad)
        quad->SetSize(RecalculatePosition(Vec3::From(quad->GetSize()), factor, rounding).GetFlat());
}

void SizeHelper::RecalculateSizeSprite(Drawable* sprite, SizeFactor factor, RoundFloatEnum rounding,
                                       Fit fit) {
    if (sprite)
        RecalculateScale(&sprite->GetOwner(), factor, rounding, fit);
}

void SizeHelper::RecalculateSizeGradientQuad(GradientQuad* quad, SizeFactor factor, RoundFloatEnum rounding) {
    RecalculateSizeColorQuad(quad, factor, rounding);
}

void SizeHelper::RecalculateSizeSpriteFromTexture(SpriteFromTexture* sprite, SizeFactor factor,
                                                  RoundFloatEnum rounding, Fit fit) {
    RecalculateSizeSprite(sprite, factor, rounding, fit);
}

void SizeHelper::RecalculateSizeSlicedSprite(Sprite* sprite, SizeFactor factor, RoundFloatEnum rounding) {
    // Resizes the Rectangle instead of scaling the object, since a scale would also stretch the
    // borders of a sliced sprite. Without a Rectangle nothing happens, as RecalculateMask accepts
    // null.
    if (sprite)
        RecalculateMask(sprite->GetOwner().Find<Rectangle>(), factor, rounding);
}

void SizeHelper::RecalculateSizeText(Text* text, SizeFactor factor, RoundFloatEnum rounding) {
    RecalculateSizeSprite(text, factor, rounding);
}

void SizeHelper::RecalculateMask(Rectangle* mask, SizeFactor factor, RoundFloatEnum rounding) {
    // Starts from the wanted size, which is also what the collider below scales.
    if (mask)
        mask->SetSize(RecalculatePosition(Vec3::From(mask->GetWantedSize()), factor, rounding).GetFlat());
}

void SizeHelper::RecalculateCollider(Rectangle* rectangle, SizeFactor factor, RoundFloatEnum rounding,
                                     Fit fit) {
    if (!rectangle)
        return;
    const Vec3 size = RecalculateByFactor(Vec3::From(rectangle->GetWantedSize()), factor);
    // The order is factor, fit, rounding, so a fitted side has the length of the screen whatever
    // the factor is.
    rectangle->SetSize(RoundVector2(RecalculateByFit(size.GetFlat(), fit, false), rounding));
    // The offset is scaled like the size, to keep its place relative to the object, but the fit
    // doesn't affect it.
    rectangle->SetOffset(RecalculatePosition(Vec3::From(rectangle->GetOffset()), factor, rounding).GetFlat());
}

}
