#pragma once

#include "game/Game.h"

namespace game::park {

/// Tells menus, prestige and analytics that an island's money has changed.
class MoneyEventsEmitter : public virtual Object {
public:
    void OnMoneyAdded(double money, const List<std::string>& context, const std::string& source = "UNDEFINED");
    void OnMoneySubstracted(double money, const List<std::string>& context);
};

} // namespace game::park
