#pragma once

#include "engine/core/Callback.h"
#include "engine/core/Map.h"

#include <string>

namespace platform {

/// The player's account at the platform's game service. A desktop has none unless it is given one.
class PlayerAccount {
public:
    static PlayerAccount& Local();

    bool Exists() const { return !_id.empty(); }

    /// Answers in a later frame, with whether it succeeded and otherwise why not.
    void SignIn(const engine::Action<bool, std::string>& onAnswer);
    void SignOut() { _isSignedIn = false; }
    bool IsSignedIn() const { return _isSignedIn; }

    /// Empty unless signed in.
    std::string Id() const { return _isSignedIn ? _id : std::string(); }

    /// Gives this device an account to sign in to; an empty id takes it away.
    void Provide(std::string id) { _id = std::move(id); }

private:
    std::string _id;
    bool _isSignedIn = false;
};

} // namespace platform
