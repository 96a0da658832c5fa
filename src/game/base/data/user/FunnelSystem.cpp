/*
 * Turns the funnel number in the user's model into a name from the settings, looked up anew on
 * each call.
 */
#include "game/base/data/user/FunnelSystem.h"

#include "engine/scene/Assets.h"
#include "game/base/data/user/UserModel.h"

namespace game {

DESCRIBE(FunnelSettings) {
    FIELDS(funnelNames);
}

DESCRIBE(FunnelSystem) {
    INJECT(_settings, _userModel);
}

bool FunnelSystem::HasFunnel() const {
    // The model's default of -1 counts as no funnel, and so does a number past the last name.
    return _settings->funnelNames.HasIndex(_userModel->funnel);
}

std::string FunnelSystem::FunnelId() const {
    return HasFunnel() ? _settings->funnelNames[_userModel->funnel] : std::string();
}

void FunnelSystemInstaller::InstallBindings(Container& container) {
    container.BindInstance(Assets::Settings<FunnelSettings>());
    container.Bind<FunnelSystem>();
}

} // namespace game
