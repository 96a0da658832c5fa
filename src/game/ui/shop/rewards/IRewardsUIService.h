/*
 * Declares how won prizes are handed over for showing; a caller that names neither gets the BASIC
 * menu and an empty completion callback.
 */
#pragma once

#include "game/Game.h"

namespace game::server {
class GachaPrizesModel;
}

namespace game::ui {

enum class eRewardsMenuType { BASIC, GACHA_BALL };

/// Presents what the player has won.
class IRewardsUIService : public virtual Object {
public:
    virtual void ShowRewards(const List<Ref<GachaPrizesModel>>& prizes, const Action<>& onComplete = {},
                             eRewardsMenuType menuType = eRewardsMenuType::BASIC) = 0;
};

} // namespace game::ui
