#pragma once

#include "game/Game.h"

namespace game {

class IColorLibrary;
class MoneyFeedback;
class ProductPurchaseFeedback;
class SceneObjectPool;

/// Floats amounts of money and product icons over the park. An amount rises from `origin` to the height `upValue`.
class MarketVisualFeedbackSystem : public Component {
public:
    static void Describe(Type<MarketVisualFeedbackSystem>& type);

    void ShowMoneyFeedback(double amount, Vec3 origin, float upValue, float delay = 0, bool showBackground = false,
                           bool playSound = false);
    void ShowCurrentMoneyFeedback(double amount, Vec3 origin, float upValue, float delay = 0,
                                  bool showBackground = false, bool playSound = false);
    /// Fares that are paid at one place in quick succession rise as their sum, so that each amount can be read.
    void ShowFare(double amount, Vec3 origin, float upValue);
    void ShowVaultFeedback(double amount, Vec3 origin, float upValue, float delay, bool showBackground, bool playSound);
    void ShowProductPurchased(const std::string& product, Vec3 origin, Vec3 target);

    void FreeMoneyFeedback(const Ref<MoneyFeedback>& feedback);
    void FreeProductPurchaseFeedback(const Ref<ProductPurchaseFeedback>& feedback);

private:
    /// A place over which an amount is rising, and what has been paid there since.
    struct Till : Object {
        Vec3 position{};
        double takings = 0;
    };

    Routine ShowTakings(Ref<Till> till, float upValue);
    void ShowAmount(const std::string& poolKind, double amount, Vec3 origin, float upValue, float delay,
                    bool showBackground, bool playSound);

    bool _showMoneyFeedback = true;
    float _moneyVisibleDuration = 1;
    bool _showProductsFeedback = false;
    float _productVisibleDuration = 1;

    List<Ref<Till>> _busyTills;

    Inject<SceneObjectPool> _gameplayPool;
    Inject<IColorLibrary> _colorLibrary;
};

} // namespace game
