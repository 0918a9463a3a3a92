#pragma once

#include <map>
#include <string>
#include <vector>

namespace GameFlow {

/// Frequent analytics events, of which a share could be dropped.
struct SamplingAbTestData {
    SamplingAbTestData();
    SamplingAbTestData(int dropPercent, std::vector<std::string> dropEvents)
        : SamplingDropPercent(dropPercent), SamplingDropEvents(std::move(dropEvents)) {}

    int SamplingDropPercent = 95;
    std::vector<std::string> SamplingDropEvents;
};

/// The analytics events to drop for each service, by the full name of its class.
class ModulesSamplingAbTestData {
public:
    virtual ~ModulesSamplingAbTestData() = default;
    virtual bool IsSamplingMigrationAllowed() const { return false; }
    virtual std::map<std::string, SamplingAbTestData> GetSamplingTestDataPerModule() const;
};

class CustomModulesSamplingAbTestData : public ModulesSamplingAbTestData {
public:
    bool IsSamplingMigrationAllowed() const override { return true; }
    std::map<std::string, SamplingAbTestData> GetSamplingTestDataPerModule() const override;
};

}
