#pragma once

#include "game/Game.h"

namespace game::modules {

/// Reports the gems that were earned and spent as game events.
class GemsProgressUseCases : public virtual Object {
public:
    void AddGemsSinkEvent(double amount, const List<std::string>& context);
    void AddGemsEarnEvent(double amount, const List<std::string>& context);
};

} // namespace game::modules
