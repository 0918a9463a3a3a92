/*
 * Turns a spline into a strip along the ground, with colliders, end sprites, small items, stands
 * and decals, and keeps it fitted when the ground changes. ConstructPlatform spreads _samples
 * along the spline, and places the items, the mesh and the end sprites by them. Later,
 * FollowSurface and FitToSurface move or hide samples, FadeInto and Meet set flags for the two
 * ends, and WriteColumns carries the result into _mesh, which Draw paints. Each sample belongs to
 * one column of the mesh, so their number and order must stay the same until the mesh is built
 * again.
 */
#include "battle/terrain/BezierPlatform.h"

#include "battle/terrain/BezierPlatformStand.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/Triangulator.h"
#include "engine/core/Angle.h"
#include "engine/core/Json.h"
#include "engine/core/Random.h"
#include "engine/physics/BoxCollider.h"
#include "engine/physics/PolygonCollider.h"
#include "engine/render/Art.h"
#include "engine/render/Painter.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/tweens/TweenColor.h"
#include "gameflow/GUIManager.h"

#include <algorithm>
#include <span>

namespace GameFlow {

COMPONENT(BezierPlatform)

namespace {

constexpr auto CHANGE_COLOR_CURVE = "CraterOutlineChangeColor";
constexpr float Step = 20;     // Distance between two neighbouring points of a platform's line, in units.
constexpr float Farthest = 4;  // Grass and soot farther than this from the ground's surface are hidden.
// Half the width over which the slope of the ground is measured. A change of the ground therefore
// affects normals up to this far beside it.
constexpr float Smoothness = 60;

// Number of points in a column of the mesh. The first point lies above the surface, the second on it, and the
// others below. With only one below, the lower edge would look jagged where the strip gets thinner.
constexpr std::uint32_t Height = 6;

Vec2 GetGroundNormal(const TerrainBase& terrain, float x) {
    const float rise = terrain.GetSurfaceHeight(x + Smoothness) - terrain.GetSurfaceHeight(x - Smoothness);
    return Vec2{2 * Smoothness, rise}.GetNormalized().GetPerpendicular();
}

// Multiplying by normal.y turns the vertical distance into the one across the slope. On a slope of
// 45 degrees, a height difference of 5 counts as about 3.5 and is still below Farthest.
float GetDistance(const TerrainBase& terrain, Vec2 point, Vec2 normal) {
    return std::abs(point.y - terrain.GetSurfaceHeight(point.x)) * normal.y;
}

}

// Relies on the order of the enumerators: a type added after PortGrass counts as grass.
bool BezierPlatform::IsGrass() const {
    return platformType == BezierPlatformType::Grass || platformType >= BezierPlatformType::PortGrass;
}

// Returns both ends of the spline, so 10 steps for each of 2 curves give 21 points. A spline
// without curves gives an empty line, and nothing is divided by zero. The points are evenly spaced
// in the parameter, not in length, which TakeSamples evens out.
std::vector<Vec2> BezierPlatform::GetLine(const BezierSpline& spline) const {
    const int count = stepPerPoint * spline.GetCurveCount();
    std::vector<Vec2> line;
    for (int i = 0; i <= count && count > 0; ++i)
        line.push_back(spline.GetPoint(float(i) / float(count)));
    return line;
}

void BezierPlatform::ConstructPlatform(const BezierSpline& spline) {
    _spline = spline;
    // A texture that is already set, for example by Deserialize, wins over that of the platform
    // type. It has to be known before the mesh and the colliders, which take their size from it.
    if (const PlatformTypeInfo* info = GetTypeInfo(); info && texture.empty())
        texture = info->texture;
    TakeSamples(GetLine(spline));
    AddAllItems();
    BuildMesh();
    ConstructCollider();
    UpdateEdges();
}

// The field height is a percentage of the drawing's height: 50 with a drawing of 64 gives 32
// units.
float BezierPlatform::GetHeight() const {
    return texture.empty() ? 0 : Art::Get().GetDrawing(texture).frame.height * height / 100;
}

// Adds a collider for each straight piece of the line, because a collider has to be convex.
void BezierPlatform::ConstructCollider() {
    // Only the added colliders are destroyed. polygonCollider is not in this list, so it survives
    // and takes the first piece again.
    for (const Ref<PolygonCollider>& collider : std::exchange(_colliders, {}))
        collider->Destroy();
    if (!polygonCollider)
        return;
    const std::vector<Vec2> line = GetLine(_spline);
    for (std::size_t i = 1; i < line.size(); ++i) {
        const Vec2 depth = (line[i] - line[i - 1]).GetNormalized().GetPerpendicular() * -GetHeight();
        if (i > 1)
            _colliders.emplace_back(GetOwner().Add<PolygonCollider>());
        (i > 1 ? _colliders.back() : polygonCollider)
            ->SetPoints({line[i - 1], line[i], line[i] + depth, line[i - 1] + depth});
    }
}

void BezierPlatform::UpdateEdges() {
    const PlatformTypeInfo* info = GetTypeInfo();
    if (!info || info->platformEndSpriteName.empty() || _samples.empty())
        return;
    for (Sprite* edge : {leftEdge.Get(), rightEdge.Get()})
        if (edge)
            edge->SetDrawing(info->platformEndSpriteName);
    // The drawing has to be set before this, because the colliders take their size from the
    // sprites.
    PlaceEdge(leftEdge.Get(), leftEdgeCollider.Get(), _samples.front(), false);
    PlaceEdge(rightEdge.Get(), rightEdgeCollider.Get(), _samples.back(), true);
}

void BezierPlatform::PlaceEdge(Sprite* edge, BoxCollider* collider, const Sample& end, bool isRight) const {
    if (!edge)
        return;
    Transform& place = edge->GetTransform();
    place.SetPosition(Vec3::From(end.point, place.GetPosition().z));
    // On level ground the normal has an angle of 90 degrees, and the sprite stays unturned.
    place.SetRotation(end.normal.GetAngle() - 90);
    place.SetFlip(isRight, false);
    if (collider)
        collider->SetSize(edge->GetNaturalSize());
}

// The last argument is the slot in Sample::items. Each kind has its own, so a sample can hold one
// item of both kinds.
void BezierPlatform::AddAllItems() {
    AddItems({grassItems, {minGrassDistance, maxGrassDistance}, itemsScale, maxItemsScale, 0}, 0);
    AddItems({gradientItems,
              {minGradientDistance, maxGradientDistance},
              gradientScale,
              maxGradientScale,
              height * gradientPositionCoef},
             1);
}

std::string BezierPlatform::Serialize() const {
    BezierPlatformInfo info = _info;
    info.textureName = GetTextureName();
    info.stepPerPoint = stepPerPoint;
    info.basePoints = _spline.GetPoints();
    info.modes = _spline.GetModes();
    info.platformType = int(platformType);
    // The index fits because CreateStands makes one stand for each stored position, in the same
    // order, or none at all. With none, the stored positions are written back unchanged, so hidden
    // stands are not lost on saving. The same holds for the decals.
    for (std::size_t i = 0; i < _stands.size(); ++i)
        info.standPositions[i] = _stands[i]->GetTransform().GetPosition();
    for (std::size_t i = 0; i < _decals.size(); ++i)
        info.decalsTransforms[i] = {_decals[i]->transform.GetPosition().GetFlat(),
                                    _decals[i]->transform.GetRotation()};
    return Json::Serialize(info);
}

// The order matters: texture, step count and type are read by ConstructPlatform, and CreateStands
// and CreateDecals read _info.
void BezierPlatform::Deserialize(const std::string& json) {
    _info = Json::Deserialize<BezierPlatformInfo>(json);
    SetTextureName(_info.textureName);
    stepPerPoint = _info.stepPerPoint;
    // A number outside the known types becomes the nearest valid one: -1 becomes 0.
    platformType =
        BezierPlatformType(std::clamp(_info.platformType, 0, int(BezierPlatformType::SidneyGrass)));
    BezierSpline spline;
    spline.SetPoints(_info.basePoints, _info.modes);
    ConstructPlatform(spline);
    CreateStands();
    CreateDecals();
}

void BezierPlatform::SetHasStands(bool hasStands) {
    if (std::exchange(_info.hasStands, hasStands) != hasStands)
        CreateStands();
}

void BezierPlatform::SetDistanceBetweenStands(float distance) {
    if (std::exchange(_info.distanceBetweenStands, distance) != distance)
        CreateStands();
}

void BezierPlatform::SetFirstStandHeight(float height) {
    if (std::exchange(_info.firstStandHeight, height) != height)
        CreateStands();
}

void BezierPlatform::SetHasDecals(bool hasDecals) {
    if (std::exchange(_info.hasDecals, hasDecals) != hasDecals)
        CreateDecals();
}

void BezierPlatform::SetDistanceBetweenDecals(float distance) {
    if (std::exchange(_info.distanceBetweenDecals, distance) != distance)
        CreateDecals();
}

// Returns null if no entry has the platform's type. The pointer leads into platformTypeInfos, so
// it must not be kept while that list changes.
const PlatformTypeInfo* BezierPlatform::GetTypeInfo() const {
    const auto info = std::ranges::find(platformTypeInfos, platformType, &PlatformTypeInfo::type);
    return info == platformTypeInfos.end() ? nullptr : &*info;
}

// The higher a stand begins, the longer it is.
void BezierPlatform::CreateStands() {
    // Removes the old stands even if no new ones follow; this is how switching them off works.
    DestroyStands();
    const PlatformTypeInfo* info = GetTypeInfo();
    if (!_info.hasStands || _info.distanceBetweenStands <= 0 || !info || !info->standTemplate)
        return;
    for (const Vec3& position : _info.standPositions) {
        BezierPlatformStand& stand =
            Instantiate(*info->standTemplate, standParent ? *standParent : GetOwner());
        stand.GetTransform().SetPosition(position);
        // With a firstStandHeight of 300, a stand at height 50 gets a length of 350.
        stand.Resize(_info.firstStandHeight + position.y);
        _stands.push_back(stand);
    }
}

void BezierPlatform::DestroyStands() {
    // Destroys the whole object of the stand, not just its component. The list is emptied first,
    // so it holds no destroyed stands.
    for (const Ref<BezierPlatformStand>& stand : std::exchange(_stands, {}))
        stand->GetOwner().Destroy();
}

void BezierPlatform::CreateDecals() {
    DestroyDecals();
    const PlatformTypeInfo* info = GetTypeInfo();
    if (!_info.hasDecals || _info.distanceBetweenDecals <= 0 || !info || !info->decalsTemplates)
        return;
    for (const DecalTransform& place : _info.decalsTransforms) {
        SceneObject& decal = Instantiate(*info->decalsTemplates, decalsParent ? *decalsParent : GetOwner());
        decal.transform.SetPosition(Vec3::From(place.position));
        decal.transform.SetRotation(place.angle);
        _decals.push_back(decal);
    }
}

void BezierPlatform::DestroyDecals() {
    for (const Ref<SceneObject>& decal : std::exchange(_decals, {}))
        decal->Destroy();
}

// Fills _samples with points at equal distances along the platform's line, however steep the line is.
void BezierPlatform::TakeSamples(const std::vector<Vec2>& line) {
    _samples.clear();
    float ahead = 0;  // Distance from the last corner of the line to the next sample.
    for (std::size_t i = 1; i < line.size(); ++i) {
        const Vec2 part = line[i] - line[i - 1];
        const float length = part.GetLength();
        // The remainder is carried over each corner. With pieces of 50 and 30, the samples lie at
        // 0, 20 and 40, then 10 into the second piece, which is 60. A piece without length is
        // skipped, so nothing is divided by zero.
        for (; ahead < length; ahead += Step)
            _samples.push_back({line[i - 1] + part * (ahead / length), {}, Step * float(_samples.size())});
        ahead -= length;
    }
    // Adds the end of the line unless the last sample is at most 1 unit away from it. For a length
    // of 70, the next sample would be at 80, and ahead is 10, so the end gets the distance 70.
    if (!line.empty() && ahead < Step - 1)
        _samples.push_back({line.back(), {}, Step * float(_samples.size()) - ahead});
    for (std::size_t i = 0; i < _samples.size(); ++i) {
        // Measuring across two samples to each side smooths out corners. Taking the maximum before
        // subtracting keeps the unsigned index from wrapping at the first two samples.
        const Vec2 before = _samples[std::max<std::size_t>(i, 2) - 2].point;
        const Vec2 after = _samples[std::min(i + 2, _samples.size() - 1)].point;
        _samples[i].normal = (after - before).GetNormalized().GetPerpendicular();
    }
}

void BezierPlatform::AddItems(const ItemKind& kind, int index) {
    if (kind.templates.empty())
        return;
    const auto getDistance = [&] {
        // Below Step, the target would fall behind the samples, and items would crowd onto each of
        // them.
        return std::max(Random::Range(kind.distances.x, kind.distances.y), Step);
    };
    float next = getDistance() / 2;
    for (Sample& sample : _samples) {
        if (sample.distance < next)
            continue;
        sample.items[index] = AddItem(kind, sample);
        // Counts on from the target, not from the sample, so rounding up to a sample does not add
        // up. With a constant distance of 50, the targets 25, 75 and 125 give items at 40, 80 and
        // 140.
        next += getDistance();
    }
}

SceneObject& BezierPlatform::AddItem(const ItemKind& kind, const Sample& sample) {
    const auto& choice = ArrayExtension::RandomObject(kind.templates);
    SceneObject& item = Instantiate(*choice, GetOwner());
    const Vec2 place = sample.point - sample.normal * kind.depth;
    item.transform.SetPosition(Vec3::From(place, item.transform.GetPosition().z));
    item.transform.SetScale({Random::Range(kind.minScale.x, kind.maxScale.x),
                             Random::Range(kind.minScale.y, kind.maxScale.y), 1});
    // Turns the item upright to the slope: a normal of (0, 1) gives 0, and (-0.7, 0.7), where the
    // ground rises to the right, gives 45 degrees.
    item.transform.SetRotation(-ToDegrees(std::atan2(sample.normal.x, sample.normal.y)));
    if (platformType != BezierPlatformType::Grass)
        Tint(item);
    return item;
}

// Renews only the normals and leaves the points where they are. For a change from 100 to 200, it
// covers 40 to 260, because GetGroundNormal looks that far to each side. For grass, start stays
// behind end, and WriteColumns does nothing.
void BezierPlatform::TiltSoot(const TerrainBase& terrain, float from, float to) {
    std::size_t start = _samples.size();
    std::size_t end = 0;
    for (std::size_t i = 0; i < _samples.size() && !IsGrass(); ++i) {
        const float x = _samples[i].point.x;
        if (x < from - Smoothness || x > to + Smoothness)
            continue;
        _samples[i].normal = GetGroundNormal(terrain, x);
        start = std::min(start, i);
        end = i + 1;
    }
    WriteColumns(start, end);
}

void BezierPlatform::Tint(SceneObject& item) {
    auto& tween = TweenColor::InitGO<TweenColor>(item, changeColorDuration);
    tween.beginColor = beginColor;
    tween.endColor = endColor;
    if (const auto curve = GUIManager::Instance().GetCurve(CHANGE_COLOR_CURVE)) {
        tween.animationCurve = *curve;
        tween.SwitchOnCurve();
    }
    tween.SetEndState();
}

void BezierPlatform::FollowSurface(const TerrainBase& terrain, float from, float to) {
    for (std::size_t i = 0; i < _samples.size(); ++i) {
        Sample& sample = _samples[i];
        // A hidden sample beside a visible one is where the strip was cut off, so it has to move
        // along too. At the first sample, i - 1 wraps to a huge index, which IsVisible has to
        // accept.
        const bool isDrawn = IsVisible(i) || IsVisible(i - 1) || IsVisible(i + 1);
        if (!isDrawn || sample.point.x <= from || sample.point.x >= to)
            continue;
        // The items move by the same step as their sample and so keep their height above or below
        // it. The distance stays as it is, so the texture does not slide along the strip.
        const float step = terrain.GetSurfaceHeight(sample.point.x) - sample.point.y;
        sample.point.y += step;
        sample.normal = GetGroundNormal(terrain, sample.point.x);
        WriteColumns(i, i + 1);
        for (const Ref<SceneObject>& item : sample.items)
            if (item)
                item->transform.SetPosition(item->transform.GetPosition() + Vec3{0, step, 0});
    }
    TiltSoot(terrain, from, to);
}

// Hides what no longer lies on the ground. Returns false only if this call has hidden something
// and nothing visible is left.
bool BezierPlatform::FitToSurface(const TerrainBase& terrain, float from, float to) {
    // Has to come first, because the distances measured below depend on the normals.
    TiltSoot(terrain, from, to);
    const auto first =
        std::ranges::lower_bound(_samples, from, {}, [](const Sample& s) { return s.point.x; });
    // The search needs samples that are sorted by x, from left to right.
    const std::size_t start = std::size_t(first - _samples.begin());
    std::size_t end = start;
    bool hasChanged = false;
    for (; end < _samples.size() && _samples[end].point.x <= to; ++end) {
        if (!_samples[end].isVisible ||
            GetDistance(terrain, _samples[end].point, _samples[end].normal) < Farthest)
            continue;
        Hide(end);
        hasChanged = true;
    }
    if (hasChanged) {
        HideShortPieces();
        CutAtGaps(terrain, start, end);
        // Also redraws the grass beside a gap, which gets thinner towards the gap.
        const std::size_t reach = std::size_t(taper / Step) + 2;
        WriteColumns(std::max(start, reach) - reach, std::min(end + reach, _samples.size()));
    }
    return !hasChanged || std::ranges::any_of(_samples, &Sample::isVisible);
}

void BezierPlatform::FadeInto(const BezierPlatform& earlier) {
    const std::size_t reach = std::size_t(taper / Step);
    // A shorter strip has no room for two separate fades.
    if (_samples.size() <= 2 * reach)
        return;
    // In a gap of the earlier strip, bare soil would show through.
    const auto coversPiece = [&](std::size_t first) {
        return std::ranges::all_of(std::span(_samples).subspan(first, reach + 1),
                                   [&](const Sample& sample) { return earlier.IsVisibleAt(sample.point); });
    };
    const bool fadesAtStart = coversPiece(0);
    // With 30 samples and a reach of 5, this checks samples 24 to 29, as many as at the start. The
    // flags are only ever added to, so fading into one strip outlasts a call with another.
    const bool fadesAtEnd = coversPiece(_samples.size() - 1 - reach);
    _fadesAtStart |= fadesAtStart;
    _fadesAtEnd |= fadesAtEnd;
    if (fadesAtStart || fadesAtEnd)
        WriteColumns(0, _samples.size());
}

// Marks the ends at which the other strip carries on, so that GetThickness does not thin them out.
// If this strip starts at 500, one from 300 to 450 meets it, because 450 is above 440 and 300 is
// below 480. Only this strip changes; the other needs its own call.
void BezierPlatform::Meet(const BezierPlatform& other) {
    if (_samples.empty() || other._samples.empty())
        return;
    constexpr float Near = 60;
    const float from = other._samples.front().point.x;
    const float to = other._samples.back().point.x;
    const float start = _samples.front().point.x;
    const float end = _samples.back().point.x;
    const std::pair before(_meetsAtStart, _meetsAtEnd);
    // Of two craters at the same place, none goes on beyond the other's ends.
    _meetsAtStart |= to > start - Near && from < start - Step;
    _meetsAtEnd |= from < end + Near && to > end + Step;
    if (before != std::pair(_meetsAtStart, _meetsAtEnd))
        WriteColumns(0, _samples.size());
}

bool BezierPlatform::IsVisibleAt(Vec2 point) const {
    return std::ranges::any_of(
        _samples,
        [point](const Sample& sample) {
            // Neighbouring samples start out at most Step apart, so a point on a visible stretch
            // has one within reach.
            return sample.isVisible && (sample.point - point).GetLength() < Step;
        });
}

// Hides very short pieces of grass: between two craters they would look like a flag on a peak.
void BezierPlatform::HideShortPieces() {
    constexpr std::size_t Shortest = 8;  // Samples in the shortest piece that stays visible.
    std::size_t start = 0;
    // Runs one index past the last sample, which counts as not visible and so closes the last
    // piece. Visible samples 5 to 11 make a piece of 7 and are hidden at index 12.
    for (std::size_t i = 0; i <= _samples.size() && IsGrass(); ++i) {
        if (IsVisible(i))
            continue;
        for (std::size_t k = start; k < i && i - start < Shortest; ++k)
            Hide(k);
        start = i + 1;
    }
}

// Where the ground below is gone, ends the strip exactly at the edge of the gap.
void BezierPlatform::CutAtGaps(const TerrainBase& terrain, std::size_t start, std::size_t end) {
    for (std::size_t i = start; i < end; ++i) {
        if (IsVisible(i))
            continue;
        // Closes a gap of only one sample.
        if (IsVisible(i - 1) && IsVisible(i + 1)) {
            // WriteColumns leaves out triangles only between two hidden columns, so a single
            // hidden sample would not make a real gap.
            _samples[i].isVisible = true;
            _samples[i].point = (_samples[i - 1].point + _samples[i + 1].point) * 0.5f;
            continue;
        }
        if (!IsVisible(i - 1) && !IsVisible(i + 1))
            continue;
        const std::size_t last = IsVisible(i - 1) ? i - 1 : i + 1;
        HideItems(last);  // Tufts and the like must not stick out over the edge of the gap.
        // Moves the hidden sample to the edge. It stays hidden, but its column still ends the last
        // drawn piece.
        CutTowards(terrain, _samples[last], _samples[i]);
    }
}

// Finds the edge by halving the way five times, to within 1/32 of it. If the ground ends at 0.4 of
// the way, 0.5 fails, 0.25 and 0.375 hold, 0.4375 and 0.40625 fail, and the cut lies at 0.375. The
// texture distance is shortened by the same share, so the drawing is not squeezed there.
void BezierPlatform::CutTowards(const TerrainBase& terrain, const Sample& visible, Sample& hidden) const {
    const Vec2 way = hidden.point - visible.point;
    float shown = 0;
    for (float part = 0.5f; part > 0.02f; part /= 2)
        if (GetDistance(terrain, visible.point + way * (shown + part), visible.normal) < Farthest)
            shown += part;
    hidden.point = terrain.GetNearestPoint(visible.point.x + way.x * shown);
    hidden.distance = std::lerp(visible.distance, hidden.distance, shown);
    if (!IsGrass())
        hidden.normal = GetGroundNormal(terrain, hidden.point.x);
}

void BezierPlatform::Hide(std::size_t sample) {
    _samples[sample].isVisible = false;
    HideItems(sample);
}

void BezierPlatform::HideItems(std::size_t sample) {
    for (const Ref<SceneObject>& item : _samples[sample].items)
        if (item)
            item->SetActive(false);
}

void BezierPlatform::BuildMesh() {
    _mesh = {};
    // A strip needs two columns. Otherwise the mesh stays empty, which WriteColumns and Draw take
    // as nothing to do.
    if (texture.empty() || _samples.size() < 2)
        return;
    const std::uint32_t columns = std::uint32_t(_samples.size());
    _mesh.points.resize(columns * Height);
    _mesh.triangles = Triangulator::TriangulateTerrain(columns, Height);
    WriteColumns(0, _samples.size());
}

// Writes the columns from start up to, but not including, end. An empty range is allowed, and
// TiltSoot relies on that.
void BezierPlatform::WriteColumns(std::size_t start, std::size_t end) {
    if (start >= end || _mesh.points.empty())
        return;
    constexpr std::size_t Corners = (Height - 1) * 6;  // Triangle corners between two columns of the mesh.
    const Drawing& tile = Art::Get().GetDrawing(texture);
    _mesh.texture = tile.texture;
    for (std::size_t i = start; i < end; ++i) {
        WriteColumn(i, tile, GetThickness(i));
        // Triangles with three equal corners draw nothing, and the list keeps its length, so the
        // offsets of the other columns stay valid. Only BuildMesh brings the triangles back.
        if (!IsVisible(i) && !IsVisible(i + 1) && i + 1 < _samples.size())
            std::fill_n(&_mesh.triangles[i * Corners], Corners, 0);
    }
}

void BezierPlatform::WriteColumn(std::size_t column, const Drawing& tile, float thickness) {
    const Sample& sample = _samples[column];
    const float scale = height / 100;
    // The texture repeats along the strip. With a width of 256 and a height of 50 percent, one
    // tile covers 128 units, and a distance of 320 gives 2.5.
    const float u = sample.distance / (tile.frame.width * scale);
    const float middle = -tile.frame.y / tile.frame.height;
    const float depth = tile.frame.GetEndY() * scale * thickness;
    // The drawing's origin lies on the surface. With a frame from y -16 and a height of 64, at
    // half size, the first point lies 8 units above the surface, and the second lies on it at 0.25
    // of the texture. Thickness shrinks only the part below.
    const float above = tile.frame.y * scale;
    const Color tint = Color().WithAlpha(GetOpacity(sample.distance));
    Mesh::Point* point = &_mesh.points[column * Height];
    *point = {sample.point - sample.normal * above, {u, 0}, tint};
    for (std::uint32_t row = 0; row + 1 < Height; ++row) {
        const float share = float(row) / (Height - 2);
        *++point = {
            sample.point - sample.normal * (depth * share), {u, std::lerp(middle, 1.0f, share)}, tint};
    }
}

// A share of the full thickness. Grass gets thinner towards a gap, and the edge of a crater towards its ends.
float BezierPlatform::GetThickness(std::size_t sample) const {
    if (!IsGrass()) {
        constexpr float Reach = 100;
        const float start = _meetsAtStart ? Reach : _samples[sample].distance;
        const float end = _meetsAtEnd ? Reach : _samples.back().distance - _samples[sample].distance;
        const float share = std::min({start, end, Reach}) / Reach;
        // Rounds the ends like a quarter circle: halfway into the 100 units, the thickness is
        // already 0.87.
        return std::sqrt(share * (2 - share));
    }
    const std::size_t reach = std::size_t(taper / Step);
    // Looks for the nearest hidden sample. With a reach of 5, a neighbour of the gap gets 0, and
    // the third sample from it gets 0.4. The ends of the strip itself do not count as gaps.
    for (std::size_t i = 1; i <= reach; ++i)
        if ((sample >= i && !_samples[sample - i].isVisible) ||
            (sample + i < _samples.size() && !_samples[sample + i].isVisible))
            return float(i - 1) / float(reach);
    return 1;
}

// With a taper of 100, a point 25 units from a fading end gets 0.25. If both ends fade, the lower
// value counts.
float BezierPlatform::GetOpacity(float distance) const {
    const float start = _fadesAtStart ? distance / taper : 1;
    const float end = _fadesAtEnd ? (_samples.back().distance - distance) / taper : 1;
    return std::min({start, end, 1.0f});
}

void BezierPlatform::Draw(const Brush& brush) {
    if (!_mesh.points.empty())
        brush.painter.DrawMesh(_mesh, brush.place, {brush.tint * color});
}

}
