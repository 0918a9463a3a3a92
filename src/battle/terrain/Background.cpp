/*
 * Starts the background's tweens and passes camera changes on to its layers, which InitBackground
 * has to collect before UpdateBackground can move them.
 */
#include "battle/terrain/Background.h"

#include "battle/terrain/BackgroundLayer.h"
#include "foundation/tweens/Tweener.h"

namespace GameFlow {

COMPONENT(Background)

void Background::OnStart() {
    for (const Ref<Tweener>& tweener : tweeners)
        if (tweener)
            tweener->Play();
}

// Clearing first keeps a repeated call from listing a layer twice.
void Background::InitBackground() {
    _layers.clear();
    for (BackgroundLayer* layer : GetOwner().FindAllInChildren<BackgroundLayer>(Inactive::Include))
        _layers.push_back(layer);
}

void Background::UpdateBackground(Vec2 cameraOffset, float cameraScale) {
    for (const Ref<BackgroundLayer>& layer : _layers)
        if (layer)
            layer->UpdateLayer(cameraOffset, cameraScale);
}

}
