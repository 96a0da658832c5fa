/*
 * Signs the player in by checking for an id that `Provide` has set.
 */
#include "platform/kits/PlayerAccount.h"

#include "engine/core/Engine.h"

namespace platform {

PlayerAccount& PlayerAccount::Local() {
    return engine::PerRun<PlayerAccount>();
}

void PlayerAccount::SignIn(const engine::Action<bool, std::string>& onAnswer) {
    engine::Engine::Current().Post([this, onAnswer] {
        // The id is looked at when the posted action runs, so one provided after the call still
        // counts.
        _isSignedIn = !_id.empty();
        onAnswer(_isSignedIn, _isSignedIn ? "" : "This device has no account at a game service");
    });
}

} // namespace platform
