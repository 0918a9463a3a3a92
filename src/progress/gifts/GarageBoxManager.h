#pragma once

#include "foundation/SingletonComponent.h"
#include "progress/gifts/GarageBoxInfo.h"
#include "progress/GUITimer.h"

#include <map>

namespace GameFlow {

/// Boxes that stand in the garage and open after some hours, one at a time. They lie on the player's account
/// at our service: until somebody logs in there, all places stay empty.
class GarageBoxManager : public SingletonComponent<GarageBoxManager> {
    FIELDS(GarageBoxManager, SingletonComponent<GarageBoxManager>, availableBoxInfos, boxesCount)

public:
    static constexpr const char* TEMPORARY_CHEST_KIND_KEY = "TEMPORARY";
    static constexpr const char* IMMEDIATE_CHEST_KIND_KEY = "IMMEDIATE";

    inline static Event<> OnBoxAdded;

    std::vector<GarageBoxInfo> availableBoxInfos;
    int boxesCount = 0;  ///< How many places there are.

    GUITimer& GetTimer() { return _timer; }
    bool IsAbleToOpen() const;  ///< No box is opening.

    /// Puts a box into the first empty place, if there is one.
    void AddNewBoxByType(const std::string& type);
    GarageBoxInfo GetBoxInfoByType(const std::string& type) const;

    void StartTimerWithBoxNumber(int boxNumber);
    void ChangeStateByBoxNumber(int boxNumber, GarageBoxState state);
    Box InitializeBoxWithNumber(int boxNumber) const;
    void SkipTime(float time) { _timer.UpdateTimer(time); }

    void OnEnable() override;
    void OnDisable() override;
    void OnStart() override;
    void OnFrame() override;

private:
    void OnMultiplayerUserInitialized();
    void ReadDescriptions();

    GUITimer _timer;
    std::map<int, Box> _boxes;
    std::map<std::string, GarageBoxInfo> _temporaryBoxes;  // By the names that the server gives them.
    std::map<std::string, GarageBoxInfo> _immediateBoxes;
    bool _isBoxesInitialized = false;
};

}
