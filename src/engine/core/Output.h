#pragma once

#include <cstdio>
#include <string>

namespace engine {

/// Writes a line to the program's output or its errors. A line that cannot be written, as on a full disk, is lost, and
/// the program goes on.
inline void PrintLine(std::FILE* stream, const std::string& line) {
    std::fputs((line + '\n').c_str(), stream);
    std::fflush(stream);
}

} // namespace engine
