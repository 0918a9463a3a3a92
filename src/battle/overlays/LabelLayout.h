#pragma once

#include "foundation/GameFlow.h"

#include <map>
#include <optional>

namespace engine {
class Rectangle;
}

namespace GameFlow {

class WorldSpaceUiBase;

/// Gives each sign over the tanks room of its own, however close together they stand: none but arrows lies on
/// another one, none on its tank, below a control, or partly outside of the picture. Those of a tank beside
/// the picture leave with it. What is shouted over a tank makes itself small where there is little room, and
/// waits where there is none.
class LabelLayout : public Component {
    FIELDS(LabelLayout, Component, picture, room, covers, layers)

public:
    Ref<Rectangle> picture;
    Ref<Rectangle> room;                   ///< The part of it that no notch covers.
    std::vector<Ref<Rectangle>> covers;    ///< Controls, bars and plates, as long as they are shown.
    std::vector<Ref<SceneObject>> layers;  ///< The signs are somewhere below these.

    void OnStart() override;

private:
    /// Signs that move together.
    struct Group {
        const WorldSpaceUiBase* carrier;
        std::vector<Rectangle*> signs = {};
        Rect area = {};  // Where they would like to be, and then where there is room.
        Vec2 way = {};
        float side = 0;  // Of their tank: -1 is left, 0 above or below.

        void Move(Vec2 step);
        void PlaceSigns() const;
        Rectangle* FindArrow() const;
        Rect GetAreaBeside(float side) const;
    };

    /// Where a sign has found room.
    struct Place {
        Vec2 way;        // From where it would like to be.
        float size = 1;  // 0 as long as it waits.
        float side = 0;  // Of its tank.
    };

    Task<> ArrangeAlways();
    void Arrange();
    std::vector<Group> FindGroups() const;
    std::vector<Rect> FindCovers() const;
    void Separate(std::vector<Group>& groups, const std::vector<Rect>& taken) const;
    void PutArrowOverTank(const Group& group, const std::vector<Group>& names, std::vector<Rect> taken) const;
    bool UncoverTank(Group& group, const std::vector<Group>& names, std::vector<Rect> taken) const;
    Place ChoosePlace(const Group& shout, const std::vector<Group>& names,
                      const std::vector<Rect>& taken) const;
    bool IsFree(const Rect& wanted, Vec2 way, const std::vector<Rect>& taken) const;
    std::optional<Vec2> FindRoom(const Rect& wanted, const std::vector<Rect>& taken,
                                 const Rect& tank = {}) const;

    std::map<const WorldSpaceUiBase*, Place> _places;  // Of those that looked for room.
};

}
