/*
 * Fits touch areas, box colliders and drawings to the layout cell that is passed to
 * RepositionForCell. Each handler works on the object its field names, or else on one found on its
 * own object. The two handlers for a Rectangle share Resize, which also places the area in its
 * parent. Those with a rePositionPlace can take size and position from another cell instead.
 */
#include "legacy/toolkit/sizes/CellHandlers.h"

#include "engine/physics/BoxCollider.h"
#include "engine/ui/Rectangle.h"
#include "foundation/CustomDebug.h"
#include "legacy/toolkit/GUILayoutCell.h"

namespace GameFlow {

COMPONENT(GUICellColliderSetter)
COMPONENT(ColliderResizer)
COMPONENT(Collider2dSetter)
COMPONENT(GUIMesh)
COMPONENT(GUILayoutUpdater)

namespace {

// Places the area directly: the layout is being arranged now and would ignore the new size.
void Resize(Rectangle& area, Vec2 size) {
    area.SetSize(size);
    if (const Rectangle* parent = area.GetOwner().GetParent()->Find<Rectangle>())
        area.Place(area.ChooseArea(parent->GetArea()));
}

}

void GUICellColliderSetter::RepositionForCell(const LayoutCellInfo& cell) {
    Rectangle* const area = settedCollider ? settedCollider.Get() : GetOwner().Find<Rectangle>();
    if (!area)
        return;
    const Rectangle* const place = rePositionPlace ? rePositionPlace->GetOwner().Find<Rectangle>() : nullptr;
    // The other cell's size replaces that of the own cell, and the multiplier applies to either:
    // 100 x 50 with 1.5 gives 150 x 75.
    Resize(*area, (place ? place->GetSize() : cell.cellRect.GetSize()) * sizeMultiplier);
    if (!place)
        return;
    // This is the other cell's position as seen from the area, so it is added to the offset that
    // the area already has.
    const Vec3 way = area->GetTransform().FromWorld(place->GetTransform().GetWorldPosition());
    area->SetOffset(area->GetOffset() + way.GetFlat());
}

void ColliderResizer::RepositionForCell(const LayoutCellInfo& cell) {
    if (Rectangle* const area = settedCollider ? settedCollider.Get() : GetOwner().Find<Rectangle>())
        Resize(*area, cell.cellRect.GetSize() * Vec2{xCoof, yCoof});
    else
        CustomDebug::LogError("Collider not set !", this);
}

void Collider2dSetter::RepositionForCell(const LayoutCellInfo& cell) {
    BoxCollider* const box = settedCollider ? settedCollider.Get() : GetOwner().Find<BoxCollider>();
    if (!box)
        return;
    // Returns before the offset is touched, so a collider without another cell keeps its own.
    if (!rePositionPlace)
        return box->SetSize(cell.cellRect.GetSize());
    box->SetSize(Ref(rePositionPlace->GetOwner().Find<Rectangle>())->GetSize());
    // Measured from the box's transform and set, not added, so repeated calls don't add up.
    box->SetOffset(
        box->GetTransform().FromWorld(rePositionPlace->GetTransform().GetWorldPosition()).GetFlat());
}

void GUIMesh::RepositionForCell(const LayoutCellInfo& cell) {
    Drawable* const mesh = meshRenderer ? meshRenderer.Get() : GetOwner().Find<Drawable>();
    const Vec2 size = mesh ? mesh->GetNaturalSize() : Vec2();
    // Also ends the call if no drawing was found, and keeps the divisions below from dividing by
    // zero.
    if (size.x <= 0 || size.y <= 0)
        return;
    const Vec2 room = cell.cellRect.GetSize();
    const Vec2 scale = {room.x / size.x, room.y / size.y};
    // The smaller factor fits both ways. A 100 x 100 drawing in a 200 x 100 cell has factors 2 and
    // 1: uniform scaling takes 1, otherwise it is stretched to 2 x 1 and z is kept.
    const float smaller = std::min(scale.x, scale.y);
    mesh->GetTransform().SetScale(isUniformScale ? Vec3{smaller, smaller, smaller}
                                                 : Vec3::From(scale, mesh->GetTransform().GetScale().z));

    Vec3 place = mesh->GetTransform().GetPosition();
    // A side anchor changes one axis and leaves the other: in a cell 100 high, Top sets y to 50
    // and x stays.
    switch (cell.anchor) {
        case AnchorType::Top:
            place.y = room.y / 2;
            break;
        case AnchorType::Bottom:
            place.y = -room.y / 2;
            break;
        case AnchorType::Left:
            place.x = -room.x / 2;
            break;
        case AnchorType::Right:
            place.x = room.x / 2;
            break;
        case AnchorType::Center:
            place.x = place.y = 0;
    }
    mesh->GetTransform().SetPosition(place);
}

}
