#pragma once

#include "game/Game.h"

namespace game {

class IPiggyBankMenuModel;

/// Serves the piggy bank's menu.
class IPiggyBankUIService : public virtual Object {
public:
    virtual Ref<IPiggyBankMenuModel> GetPiggyBankMenuModel() = 0;
    /// Has the player pay for the bank, and presents its gems.
    virtual void PurchasePiggyBank() = 0;
};

} // namespace game
