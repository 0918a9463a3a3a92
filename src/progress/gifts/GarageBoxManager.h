#pragma once

#include "foundation/SingletonComponent.h"
#include "progress/gifts/GarageBoxInfo.h"
#include "progress/GUITimer.h"

#include <map>

namespace GameFlow {

/// The boxes in the garage, which open after some hours, one at a time. Without a login there are none.
class GarageBoxManager : public SingletonComponent<GarageBoxManager> {
    FIELDS(GarageBoxManager, SingletonComponent<GarageBoxManager>, availableBoxInfos, boxesCount)

public:
    static constexpr const char* TEMPORARY_CHEST_KIND_KEY = "TEMPORARY";
    static constexpr const char* IMMEDIATE_CHEST_KIND_KEY = "IMMEDIATE";

    inline static Event<> OnBoxAdded;

    std::vector<GarageBoxInfo> availableBoxInfos;
    int boxesCount = 0;  ///< Number of places for boxes in the garage.

    GUITimer& GetTimer() { return _timer; }
    bool IsAbleToOpen() const;  ///< Whether no other box is opening.

    /// Puts a box into the first empty place in the garage, if there is one.
    void AddNewBoxByType(const std::string& type);
    GarageBoxInfo GetBoxInfoByType(const std::string& type) const;

    void StartTimerWithBoxNumber(int boxNumber);
    void ChangeStateByBoxNumber(int boxNumber, GarageBoxState state);
    Box InitializeBoxWithNumber(int boxNumber) const;
    void SkipTime(float time) { _timer.UpdateTimer(time); }

    void OnEnable() override;
    void OnStart() override;
    void OnFrame() override;

private:
    void OnMultiplayerUserInitialized();
    void ReadDescriptions();

    GUITimer _timer;
    std::map<int, Box> _boxes;
    // The descriptions of boxes, by their names on the server. _immediateBoxes is never read.
    std::map<std::string, GarageBoxInfo> _temporaryBoxes;
    std::map<std::string, GarageBoxInfo> _immediateBoxes;
    bool _isBoxesInitialized = false;
};

}
