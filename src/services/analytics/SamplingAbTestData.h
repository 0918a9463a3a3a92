#pragma once

#include <map>
#include <string>
#include <vector>

namespace GameFlow {

/// Reports so frequent that a share of them would do. Nobody drops any yet.
struct SamplingAbTestData {
    SamplingAbTestData();
    SamplingAbTestData(int dropPercent, std::vector<std::string> dropEvents)
        : SamplingDropPercent(dropPercent), SamplingDropEvents(std::move(dropEvents)) {}

    int SamplingDropPercent = 95;
    std::vector<std::string> SamplingDropEvents;
};

/// The same for each service that gets reports, by its full name.
class ModulesSamplingAbTestData {
public:
    virtual ~ModulesSamplingAbTestData() = default;
    virtual bool IsSamplingMigrationAllowed() const { return false; }
    virtual std::map<std::string, SamplingAbTestData> GetSamplingTestDataPerModule() const;
};

/// What this game would drop.
class CustomModulesSamplingAbTestData : public ModulesSamplingAbTestData {
public:
    bool IsSamplingMigrationAllowed() const override { return true; }
    std::map<std::string, SamplingAbTestData> GetSamplingTestDataPerModule() const override;
};

}
