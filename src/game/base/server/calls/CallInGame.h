#pragma once

#include "game/base/server/calls/CallWithPrizes.h"

namespace game {

/// Buys an article of the shop with gems or another currency of the game.
class CallInGame : public CallWithPrizes {
public:
    static constexpr int ERROR_INGAME_NOT_FOUND = 2;
    static constexpr int ERROR_INGAME_INSUFFICIENT_RESOURCES = 3;

    CallInGame() : CallWithPrizes("Buy/InGame", Session::WhenSent, FillsPlayerAndDynamicData) {}

    void SetInGame(const std::string& inGame) { AddParameter("inGame", inGame); }
    void SetPurchaseContext(const std::string& purchaseContext) { AddParameter("purchaseContext", purchaseContext); }
};

} // namespace game
