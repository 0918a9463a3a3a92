#include "engine/device/MachineId.h"

#include <algorithm>
#include <array>
#include <cstdint>
#include <filesystem>
#include <fstream>
#include <linux/ethtool.h>
#include <linux/sockios.h>
#include <net/if.h>
#include <sys/ioctl.h>
#include <unistd.h>

namespace engine {

namespace {

/// Returns the address that the maker gave to a network card, as bytes. The present one may be random, and
/// change.
std::string GetBuiltInAddress(int socket, const std::string& card) {
    // The kernel expects the question, the size of the answer and room for it, like in ethtool_perm_addr.
    std::array<std::uint32_t, 10> answer = {ETHTOOL_GPERMADDR, 32};
    ifreq request{};
    card.copy(request.ifr_name, IFNAMSIZ - 1);
    request.ifr_data = reinterpret_cast<char*>(answer.data());
    if (ioctl(socket, SIOCETHTOOL, &request) != 0)
        return {};
    return std::string(reinterpret_cast<const char*>(&answer[2]), std::min(answer[1], 32u));
}

/// Returns the lowest address of the network cards that are built into the computer.
std::string GetNetworkAddress() {
    namespace fs = std::filesystem;
    const int socket = ::socket(AF_INET, SOCK_DGRAM | SOCK_CLOEXEC, 0);
    std::string lowest;
    std::error_code error;
    for (const auto& card : fs::directory_iterator("/sys/class/net", error)) {
        // Cards without a device only exist in software.
        const std::string device = fs::canonical(card.path() / "device", error).string();
        if (device.empty() || device.find("/usb") != std::string::npos)
            continue;
        const std::string address = GetBuiltInAddress(socket, card.path().filename());
        if (address.find_first_not_of('\0') != std::string::npos && (lowest.empty() || address < lowest))
            lowest = address;
    }
    close(socket);
    return lowest;
}

}

std::string GetMachineId() {
    std::string system;
    std::ifstream("/etc/machine-id") >> system;
    return system + GetNetworkAddress();
}

}
