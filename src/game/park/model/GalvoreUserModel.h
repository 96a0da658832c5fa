#pragma once

#include "game/base/data/user/UserModel.h"

namespace game {

/// The park's user.
class GalvoreUserModel : public UserModel {
public:
    static void Describe(Type<GalvoreUserModel>& type);

    bool boosters_converted = false; ///< The server has converted the boosters of old versions.
};

} // namespace game
