#pragma once

#include <string>

namespace engine {

/// Sets up a CURL*, which allows only http and https, even after a redirect. longestConnect is in seconds.
void Connect(void* handle, const std::string& address, double longestConnect);

}
