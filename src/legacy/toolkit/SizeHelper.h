#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Vec3.h"

#include <algorithm>

namespace engine {
class Camera;
class Drawable;
class ParticleEffect;
class Rectangle;
class SceneObject;
class Sprite;
class Text;
}

namespace GameFlow {

class ColorQuad;
class GradientQuad;
class GUIGrid;
class SpriteFromTexture;

/// How much larger than usual the screen is, by its width, its height, or the larger or smaller of both.
NAMED_ENUM(SizeFactor, int, One = 0, MaxFactor = 1, MinFactor = 2, TwoFactor = 3, HeightFactor = 4,
           WidthFactor = 5, MirrorTwoFactor = 6, OnlyWidhtFactor = 7, OnlyHeightFactor = 8)

/// To how many digits after the point a number is rounded.
NAMED_ENUM(RoundFloatEnum, int, DontRoundFloat = -1, RoundToInteger = 0, RoundTo1DiginAfterPoint = 1,
           RoundTo2DiginAfterPoint = 2, RoundTo3DiginAfterPoint = 3, RoundTo4DiginAfterPoint = 4)

/// Which sides of something become as long as the screen.
NAMED_ENUM(Fit, int, DontFit = 0, Height = 1, Width = 2, Full = 3)

/// Brings positions and sizes that were written for the usual screen to this one.
class SizeHelper {
public:
    /// By width and height, as the screen was when somebody asked first.
    static engine::Vec2 GetFactors();
    static float GetWidthFactor() { return GetFactors().x; }
    static float GetHeightFactor() { return GetFactors().y; }
    static float GetMaxFactor() { return std::max(GetFactors().x, GetFactors().y); }
    static float GetMinFactor() { return std::min(GetFactors().x, GetFactors().y); }
    static float GetFactor() { return GetFactors().y / GetFactors().x; }

    /// Only changes x and y.
    static engine::Vec3 RecalculateByFactor(const engine::Vec3& vector, SizeFactor factor);
    static engine::Vec3 RecalculatePosition(const engine::Vec3& position, SizeFactor factor,
                                            RoundFloatEnum rounding);

    /// Only factors that are the same for width and height change it.
    static float RecalculateValue(float value, SizeFactor factor);

    /// The length of the screen, or half of it, for each side that fits.
    static engine::Vec2 RecalculateByFit(engine::Vec2 size, Fit fit, bool half);

    // Halves go away from zero.
    static float RoundFloat(float value, RoundFloatEnum rounding);
    static engine::Vec2 RoundVector2(engine::Vec2 vector, RoundFloatEnum rounding);
    static engine::Vec3 RoundVector3(const engine::Vec3& vector, RoundFloatEnum rounding);

    // Change something in its place. Nothing happens if there is nothing.
    static void RecalculatePosition(engine::SceneObject* object, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateScale(engine::SceneObject* object, SizeFactor factor, RoundFloatEnum rounding,
                                 Fit fit = Fit::DontFit);
    static void RecalculateFOV(engine::Camera* camera, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateGrid(GUIGrid* grid, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateSizeParticleSystem(engine::ParticleEffect* effect, SizeFactor factor,
                                              RoundFloatEnum rounding);
    static void RecalculateSizeColorQuad(ColorQuad* quad, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateSizeGradientQuad(GradientQuad* quad, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateSizeSprite(engine::Drawable* sprite, SizeFactor factor, RoundFloatEnum rounding,
                                      Fit fit = Fit::DontFit);
    static void RecalculateSizeSpriteFromTexture(SpriteFromTexture* sprite, SizeFactor factor,
                                                 RoundFloatEnum rounding, Fit fit = Fit::DontFit);
    static void RecalculateSizeSlicedSprite(engine::Sprite* sprite, SizeFactor factor,
                                            RoundFloatEnum rounding);  ///< Its borders stay as they are.
    static void RecalculateSizeText(engine::Text* text, SizeFactor factor, RoundFloatEnum rounding);

    // Where it cuts things off, and where it takes touches.
    static void RecalculateMask(engine::Rectangle* mask, SizeFactor factor, RoundFloatEnum rounding);
    static void RecalculateCollider(engine::Rectangle* rectangle, SizeFactor factor, RoundFloatEnum rounding,
                                    Fit fit = Fit::DontFit);
};

}
