#pragma once

#include "engine/core/Callback.h"
#include "engine/core/Map.h"

#include <string>

namespace platform {

/// The data of a push message.
using PushMessage = engine::Map<std::string, std::string>;

/// The kit that brings push messages, usage statistics and crash reports.
/// On a desktop nothing leaves the device: it logs what it is told, and no token arrives unless one is raised.
class CloudServices {
public:
    enum class Status { Available, Unavailable };

    static constexpr const char* SignUpMethodProperty = "sign_up_method";
    static constexpr const char* LoginEvent = "login";

    static CloudServices& Default();

    /// Answers in a later frame.
    void CheckDependencies(const engine::Action<Status>& onChecked);

    Status status = Status::Available;

    // Push messages.
    engine::Event<std::string> tokenReceived;
    engine::Event<const PushMessage&> messageReceived;

    // Usage statistics.
    void SetCollectionEnabled(bool isEnabled);
    void SetUserId(const std::string& userId);
    void SetUserProperty(const std::string& name, const std::string& value);
    void LogEvent(const std::string& name);

    // Crash reports.
    void SetUncaughtExceptionsFatal(bool areFatal);
    void SetCrashKey(const std::string& key, const std::string& value);
    void LogException(const std::exception& error);
};

} // namespace platform
