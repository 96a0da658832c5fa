#pragma once

#include "game/Game.h"

namespace game::server {
class GachaPrizesModel;
}

namespace game::modules {

/// The one way in which the park's features launch a spin.
class GalvoraSpinsAdapter : public virtual Object {
public:
    void LaunchSpin(const std::string& spinId, const Action<const List<Ref<GachaPrizesModel>>&>& onSuccess,
                    const Action<int>& onError);
};

} // namespace game::modules
