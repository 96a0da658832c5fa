#pragma once

#include "game/Game.h"

namespace game {

/// Signs the player in to the platform's game service, whose user id lets the server recognise a player on a new
/// device.
class IAuthenticationSystem : public virtual Object {
public:
    /// The preference that says whether the last sign-in succeeded.
    static constexpr const char* HasBeenAuthenticatedKey = "HasBeenAuthenticated";

    virtual std::string SocialNetworkName() const = 0;

    /// `onSuccess` is given the user's id, and `onError` the reason.
    virtual void Authenticate(const Action<std::string>& onSuccess, const Action<std::string>& onError) = 0;
    virtual bool IsAuthenticated() const = 0;

    /// Empty unless signed in.
    virtual std::string GetUserId() const = 0;
    virtual void SignOff() = 0;
};

} // namespace game
