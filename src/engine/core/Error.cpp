/*
 * Records bare stack addresses when an error is made, and leaves the lookup and demangling of
 * function names to Trace.
 */
#include "engine/core/Error.h"

#include <cxxabi.h>
#include <dlfcn.h>
#include <execinfo.h>

#include <cstdlib>
#include <memory>

namespace engine {

Error::Error(const std::string& message)
    : std::runtime_error(message), _frameCount(backtrace(_frames.data(), static_cast<int>(_frames.size()))) {}

std::string Error::Trace() const {
    std::string trace;
    // Frame 0 is the constructor that took the backtrace.
    for (int frame = 1; frame < _frameCount; ++frame) {
        Dl_info symbol{};
        if (!dladdr(_frames[frame], &symbol) || !symbol.dli_sname) {
            continue;
        }
        const std::string signature = Demangle(symbol.dli_sname);
        // Arguments and templates are cut off, so engine::Json::AsInt() const becomes
        // engine::Json::AsInt.
        const std::string function = signature.substr(0, signature.find_first_of("<(["));
        const bool isPlumbing = function.find("Throw") != std::string::npos || function.ends_with("Error") ||
                                function.starts_with("engine::Handle") || function.find("std::") != std::string::npos;
        if (!isPlumbing) {
            trace += (trace.empty() ? "" : " < ") + function;
        }
    }
    return trace;
}

std::string Demangle(const char* symbol) {
    // The demangler allocates its result with malloc, hence the free. The returned string is a
    // copy made before that.
    const std::unique_ptr<char, void (*)(void*)> readable(abi::__cxa_demangle(symbol, nullptr, nullptr, nullptr),
                                                          std::free);
    return readable ? readable.get() : symbol;
}

} // namespace engine
