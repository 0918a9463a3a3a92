/*
 * Connects a Skeleton to the life of a component: it is created with its first data, advanced in
 * OnAnimate, and drawn part by part. The body exists only once a skeleton was found, so the other
 * methods check for it first.
 */
#include "engine/animation/SkeletonAnimation.h"

#include "engine/animation/Skeletons.h"
#include "engine/core/Time.h"
#include "engine/render/Art.h"
#include "engine/render/Painter.h"

namespace engine {

COMPONENT(SkeletonAnimation)

void SkeletonAnimation::OnCreate() {
    if (!_skeleton.empty())
        SetSkeleton(_skeleton);
}

void SkeletonAnimation::SetSkeleton(const std::string& name) {
    const auto data = Skeletons::Get().Find(name);
    if (!data)
        return;
    _skeleton = name;  // Stored for OnCreate, which may be called later and then shows the same skeleton.
    if (_body) {
        _body->SetData(data);
    } else {
        _body.emplace(data);
        _body->onNotice = [this](const Notice& notice) { OnNotice(notice); };
        _body->Play(_animation, {.loop = true, .mix = 0});
        _body->Update(0);
    }
    // Part indices refer to the drawings of the current data, so a new skeleton needs an empty
    // cache of the right size.
    _drawings.assign(data->drawings.size(), nullptr);
}

void SkeletonAnimation::OnEnable() {
    if (!_body)
        return;
    // Restart doesn't bring back an animation that Clear or Reset has removed.
    if (!_body->GetTrack(0).GetAnimation())
        _body->Play(_animation, {.loop = true, .mix = 0});
    _body->Restart();
}

void SkeletonAnimation::OnAnimate() {
    if (_body && speed != 0)
        _body->Update(Time::Delta() * speed);
}

void SkeletonAnimation::Draw(const Brush& brush) {
    if (!_body)
        return;
    // Flips the y axis and moves the origin to _foot. With _foot at (50, 10), the point (5, -20)
    // lands at (55, 30).
    const Matrix place = brush.place * Matrix(_foot, 0, {1, -1});
    for (const SkeletonPart& part : _body->GetParts()) {
        // A reference into the cache, so each drawing is looked up by name only when it is first
        // needed.
        const Drawing*& drawing = _drawings[part.drawing];
        if (!drawing)
            drawing = &Art::Get().GetDrawing(_body->GetData().drawings[part.drawing]);
        brush.painter.Draw(*drawing, place * part.place, {part.color * color * brush.tint});
    }
}

}
