#include "game/park/view/MarketVisualFeedbackSystem.h"

#include "game/base/kernel/feedback/Feedback.h"
#include "game/base/kernel/feedback/MoneyFeedback.h"
#include "game/base/kernel/feedback/ProductPurchaseFeedback.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/kernel/utils/ColorLibrary.h"

namespace game {

DESCRIBE(MarketVisualFeedbackSystem) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    INJECT(_colorLibrary);
    FIELDS(_showMoneyFeedback, _moneyVisibleDuration, _showProductsFeedback, _productVisibleDuration);
}

void MarketVisualFeedbackSystem::ShowMoneyFeedback(double amount, Vec3 origin, float upValue, float delay,
                                                   bool showBackground, bool playSound) {
    ShowAmount("MoneyFeedback", amount, origin, upValue, delay, showBackground, playSound);
}

void MarketVisualFeedbackSystem::ShowCurrentMoneyFeedback(double amount, Vec3 origin, float upValue, float delay,
                                                          bool showBackground, bool playSound) {
    ShowMoneyFeedback(amount, origin, upValue, delay, showBackground, playSound);
}

void MarketVisualFeedbackSystem::ShowVaultFeedback(double amount, Vec3 origin, float upValue, float delay,
                                                   bool showBackground, bool playSound) {
    ShowAmount("FX_Cash_Vault", amount, origin, upValue, delay, showBackground, playSound);
}

void MarketVisualFeedbackSystem::ShowAmount(const std::string& poolKind, double amount, Vec3 origin, float upValue,
                                            float delay, bool showBackground, bool playSound) {
    const Ref<MoneyFeedback> feedback = _showMoneyFeedback ? _gameplayPool->Provide<MoneyFeedback>(poolKind) : nullptr;
    if (!feedback) {
        return;
    }
    const Color color = _colorLibrary->GetAssociatedColor("MoneyFeedback_main");
    NewGameplaySequence()
        .SetLink(*this)
        .AppendInterval(delay)
        .Append(feedback->ShowAndHide(amount, origin, color, _moneyVisibleDuration, upValue, showBackground, playSound))
        .OnKill({this, [this, feedback] { FreeMoneyFeedback(feedback); }});
}

void MarketVisualFeedbackSystem::ShowProductPurchased(const std::string& product, Vec3 origin, Vec3 target) {
    if (!_showProductsFeedback) {
        return;
    }
    if (const auto feedback = _gameplayPool->Provide<ProductPurchaseFeedback>("ProductPurchaseFeedback")) {
        NewGameplaySequence()
            .SetLink(*this)
            .Append(feedback->Show(product, origin, target, _productVisibleDuration))
            .OnKill({this, [this, feedback] { FreeProductPurchaseFeedback(feedback); }});
    }
}

void MarketVisualFeedbackSystem::FreeMoneyFeedback(const Ref<MoneyFeedback>& feedback) {
    if (feedback) {
        _gameplayPool->unloadObject(feedback->GetNode());
    }
}

void MarketVisualFeedbackSystem::FreeProductPurchaseFeedback(const Ref<ProductPurchaseFeedback>& feedback) {
    if (feedback) {
        _gameplayPool->unloadObject(feedback->GetNode());
    }
}

} // namespace game
