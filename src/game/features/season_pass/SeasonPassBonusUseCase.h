#pragma once

#include "game/Game.h"

namespace game {

/// The extras that come with the season pass.
class SeasonPassBonusUseCase : public virtual Object {
public:
    bool IsVideoRewardButtonAvailable() const;
};

} // namespace game
