/*
 * Records where an object has been and draws that path as stripes side by side. OnAfterFrame adds
 * points at the front and drops expired ones from the back, so a resting object loses its trail.
 * Draw only reads the points.
 */
#include "engine/render/Ribbon.h"

#include "engine/core/SceneObject.h"
#include "engine/core/Time.h"
#include "engine/render/Painter.h"

namespace engine {

COMPONENT(Ribbon)

void Ribbon::ClearAll(const SceneObject& object) {
    for (Ribbon* ribbon : object.FindAllInChildren<Ribbon>(Inactive::Include))
        ribbon->Clear();
}

// Points that lie closer together would make the line rough.
void Ribbon::OnAfterFrame() {
    constexpr float Closest = 6;
    const Vec2 place = GetTransform().GetShownWorldMatrix().origin;
    if (_points.empty() || (place - _points.front().place).GetLength() > Closest)
        _points.push_front({place, Time::Now()});
    while (!_points.empty() && _points.back().time < Time::Now() - seconds)
        _points.pop_back();
}

void Ribbon::Draw(const Brush& brush) {
    if (_points.size() < 2)
        return;
    const float wholeWidth = width * widthMultiplier;
    const float stripeWidth = wholeWidth / float(colors.size());
    // Offsets are those of the stripe centres: two colors at width 30 give stripes of 15 at -7.5
    // and 7.5.
    for (std::size_t i = 0; i < colors.size(); ++i)
        DrawStripe(brush, (float(i) + 0.5f) * stripeWidth - wholeWidth / 2, stripeWidth, colors[i]);
}

void Ribbon::DrawStripe(const Brush& brush, float offset, float stripeWidth, Color stripe) const {
    std::vector<Vec2> line;
    for (std::size_t i = 0; i < _points.size(); ++i) {
        // The newest point has no newer neighbour, so it borrows the direction of the second one.
        const Vec2 way = _points[i ? i - 1 : 0].place - _points[i ? i : 1].place;
        // From 0 at the newest point to 1 at the oldest. Draw ensures two points, so the divisor
        // isn't 0.
        const float share = float(i) / float(_points.size() - 1);
        const Vec2 aside = way.GetNormalized().GetPerpendicular();
        line.push_back(_points[i].place + aside * (offset * (1 - share * (1 - endWidth / width))));
    }
    const Color start = stripe * color * brush.tint;
    const float end = stripeWidth * endWidth / width;
    brush.painter.DrawLine(line, {stripeWidth, end, start, start.WithAlpha(0)});
}

}
