/*
 * Fades the light of the cameras from one colour to another. The start colour is read from a
 * single camera, but each update writes the same mixed colour to all of them, so cameras with a
 * different light jump to the common one.
 */
#include "unused/animations/tweens/TweenAmbientLight.h"

#include "engine/render/Camera.h"

namespace GameFlow {

COMPONENT(TweenAmbientLight)

TweenAmbientLight& TweenAmbientLight::SetGlobalAmbientColor(SceneObject& object, Color color,
                                                            float duration) {
    auto& tween = InitGO<TweenAmbientLight>(object, duration);
    const Camera* camera = object.GetScene().GetRoot().FindInChildren<Camera>();
    tween.beginColor = camera ? camera->light : Color();
    tween.endColor = color;
    tween.Play();
    return tween;
}

void TweenAmbientLight::TweenUpdateRuntime(float factor, bool) {
    for (Camera* camera : GetScene().GetRoot().FindAllInChildren<Camera>())
        camera->light = Mix(beginColor, endColor, factor);
}

}
