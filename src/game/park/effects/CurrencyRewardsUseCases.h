#pragma once

#include "game/Game.h"

namespace game::park {

/// Lets a reward fly to its counter. It changes no balance.
class CurrencyRewardsUseCases : public virtual Object {
public:
    void ShowCurrencyReward(const std::string& currencyType, double amount, const Ref<Node>& source);
};

} // namespace game::park
