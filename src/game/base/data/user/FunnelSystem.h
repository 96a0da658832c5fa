#pragma once

#include "game/Game.h"

namespace game {

class UserModel;

/// The names of the funnels into which the server sorts new users.
class FunnelSettings : public virtual Object {
public:
    static void Describe(Type<FunnelSettings>& type);

    Array<std::string> funnelNames;
};

/// Tells which funnel the user is in.
class FunnelSystem : public virtual Object {
public:
    static void Describe(Type<FunnelSystem>& type);

    bool HasFunnel() const;

    /// Empty for a user who is in none.
    std::string FunnelId() const;

private:
    Inject<FunnelSettings> _settings;
    Inject<UserModel> _userModel;
};

/// Binds the funnels and their settings.
struct FunnelSystemInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
