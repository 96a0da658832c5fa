#pragma once

#include <fmt/core.h>

#include <array>
#include <stdexcept>
#include <string>

namespace engine {

/// The base of everything that the engine and the game throw. It remembers the functions that it was thrown from.
class Error : public std::runtime_error {
public:
    explicit Error(const std::string& message);

    template <class First, class... Rest>
    Error(fmt::format_string<const First&, const Rest&...> format, const First& first, const Rest&... rest)
        : Error(fmt::vformat(format, fmt::make_format_args(first, rest...))) {}

    /// The functions on the stack at the throw, innermost first.
    std::string Trace() const;

private:
    std::array<void*, 14> _frames;
    int _frameCount;
};

/// A mistake in an authored file. Its message starts with the place, as in "prefabs/Hud.xml:12".
class ContentError : public Error {
public:
    ContentError(const std::string& place, const std::string& message) : Error(place + ": " + message) {}
};

/// The readable form of a name from the compiler's records.
std::string Demangle(const char* symbol);

} // namespace engine
