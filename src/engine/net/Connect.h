#pragma once

#include <string>

namespace engine {

/// Sets up a connection of libcurl (a CURL*) to a web address. Only http and https are allowed, also after a
/// redirect. longestConnect is in seconds.
void Connect(void* handle, const std::string& address, double longestConnect);

}
