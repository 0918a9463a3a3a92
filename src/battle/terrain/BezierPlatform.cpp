#include "battle/terrain/BezierPlatform.h"

#include "battle/terrain/BezierSpline.h"
#include "battle/terrain/TerrainBase.h"
#include "engine/core/Random.h"
#include "engine/render/Art.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BezierPlatform)

void BezierPlatform::ConstructPlatform(const BezierSpline& spline) {
    const int count = stepPerPoint * spline.GetCurveCount();
    std::vector<Vec2> line;
    for (int i = 0; i <= count && count > 0; ++i)
        line.push_back(spline.GetPoint(float(i) / float(count)));
    TakeSamples(line);
    AddItems({grassItems, {minGrassDistance, maxGrassDistance}, itemsScale, maxItemsScale, 0});
    AddItems({gradientItems,
              {minGradientDistance, maxGradientDistance},
              gradientScale,
              maxGradientScale,
              height * gradientPositionCoef});
    _runs.clear();
    AddRun(0, _samples.size());
}

// Equal steps along the line, however steep it is.
void BezierPlatform::TakeSamples(const std::vector<Vec2>& line) {
    constexpr float Step = 20;
    _samples.clear();
    float ahead = 0;  // From the start of a part to the next sample.
    for (std::size_t i = 1; i < line.size(); ++i) {
        const Vec2 part = line[i] - line[i - 1];
        const float length = part.GetLength();
        for (; ahead < length; ahead += Step)
            _samples.push_back({line[i - 1] + part * (ahead / length), {}});
        ahead -= length;
    }
    for (std::size_t i = 0; i < _samples.size(); ++i) {
        const Vec2 before = _samples[std::max<std::size_t>(i, 2) - 2].point;
        const Vec2 after = _samples[std::min(i + 2, _samples.size() - 1)].point;
        _samples[i].normal = (after - before).GetNormalized().GetPerpendicular();
    }
}

void BezierPlatform::AddItems(const ItemKind& kind) {
    if (kind.templates.empty() || _samples.empty())
        return;
    const float length = (_samples.back().point - _samples.front().point).GetLength();
    const float samplesPerUnit = float(_samples.size() - 1) / length;
    for (std::size_t i = 1; i < _samples.size();) {
        AddItem(kind, i);
        const float distance = Random::Range(kind.distances.x, kind.distances.y);
        i += std::size_t(std::max(distance * samplesPerUnit, 1.0f));
    }
}

void BezierPlatform::AddItem(const ItemKind& kind, std::size_t sample) {
    const auto& choice = kind.templates[std::size_t(Random::Range(0, int(kind.templates.size())))];
    const Vec2 normal = _samples[sample].normal;
    SceneObject& item = Instantiate(*choice, GetOwner());
    item.transform.SetPosition(
        Vec3::From(_samples[sample].point - normal * kind.depth, item.transform.GetPosition().z));
    item.transform.SetScale({Random::Range(kind.minScale.x, kind.maxScale.x),
                             Random::Range(kind.minScale.y, kind.maxScale.y), 1});
    item.transform.SetRotation(-std::atan2(normal.x, normal.y) * 180 / std::numbers::pi_v<float>);
    if (platformType != BezierPlatformType::Grass)
        Tint(item);
    _items.push_back({sample, item});
}

// Embers cool down.
void BezierPlatform::Tint(SceneObject& item) {
    if (Sprite* sprite = item.Find<Sprite>()) {
        sprite->color = beginColor;
        Tween(*sprite).Color(endColor, Duration(changeColorDuration));
    }
}

bool BezierPlatform::FitToSurface(const TerrainBase& terrain) {
    constexpr float Farthest = 25;
    const auto isOnSurface = [&](const Sample& sample) {
        const float distance = sample.point.y - terrain.GetSurfaceHeight(sample.point.x);
        return std::abs(distance * sample.normal.y) < Farthest;
    };
    bool hasChanged = false;
    for (Sample& sample : _samples)
        if (sample.isVisible && !isOnSurface(sample))
            hasChanged = !(sample.isVisible = false);
    if (hasChanged) {
        for (const Item& item : _items)
            if (item.object)
                item.object->SetActive(_samples[item.sample].isVisible);
        _runs.clear();
        for (std::size_t start = 0, end = 0; start < _samples.size(); start = end + 1) {
            end = start;
            while (end < _samples.size() && _samples[end].isVisible)
                ++end;
            AddRun(start, end);
        }
    }
    return std::ranges::any_of(_samples, &Sample::isVisible);
}

void BezierPlatform::AddRun(std::size_t start, std::size_t end) {
    if (end < start + 2 || texture.empty())
        return;
    // The drawing is as large as it is drawn; its y points down.
    const float scale = 100 / height;
    std::vector<Vec2> line;
    for (std::size_t i = start; i < end; ++i)
        line.push_back(_samples[i].point * Vec2{scale, -scale});

    std::vector<float> thickness(line.size(), 1);
    const auto taperFrom = [&](Vec2 tip, std::size_t i) {
        thickness[i] = std::min(thickness[i], (line[i] - tip).GetLength() / (taper * scale));
        return thickness[i] < 1;
    };
    const bool isWhole = end - start == _samples.size() && platformType == BezierPlatformType::Grass;
    for (std::size_t i = 0; !isWhole && i < line.size() && taperFrom(line.front(), i); ++i) {
    }
    for (std::size_t i = line.size(); !isWhole && i-- > 0 && taperFrom(line.back(), i);) {
    }
    _runs.push_back(Mesh::Ribbon(line, thickness, Art::Get().GetDrawing(texture)));
}

void BezierPlatform::Draw(const Brush& brush) {
    const Matrix place = brush.place * Matrix({}, 0, Vec2{1, -1} * (height / 100));
    for (const Mesh& run : _runs)
        brush.painter.DrawMesh(run, place, {brush.tint * color});
}

}
