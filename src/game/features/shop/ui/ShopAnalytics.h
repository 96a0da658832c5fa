#pragma once

#include "game/Game.h"

namespace game {

class IAnalyticsProvider;
class MarketAnalytics;

/// Tells analytics what gems were spent on in the shop.
class ShopAnalytics : public virtual Object {
public:
    static constexpr const char* CONTEXT = "SHOP";

    static void Describe(Type<ShopAnalytics>& type);

    void SendGemsSpent(int price, const std::string& itemId);

private:
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<MarketAnalytics> _marketAnalytics;
};

} // namespace game
