#pragma once

#include <string>

namespace engine {

/// Prepares a connection of libcurl (a CURL*) to a web address: nothing of it waits, and only the web is
/// reached.
void Connect(void* handle, const std::string& address, double longestConnect);

}
