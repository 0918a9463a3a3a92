#pragma once

#include <string>

namespace engine {

/// Returns a text that differs on any two computers, even if the disk of one was copied from the other. It
/// may change when the hardware changes or the system is installed again. Don't send it: all programs can
/// read it, so companies could recognise the player by it.
std::string GetMachineId();

}
