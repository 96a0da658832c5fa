#include "game/park/view/MarketVisualFeedbackSystem.h"

#include "game/base/kernel/feedback/Feedback.h"
#include "game/base/kernel/feedback/MoneyFeedback.h"
#include "game/base/kernel/feedback/ProductPurchaseFeedback.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/kernel/utils/ColorLibrary.h"

namespace game {

namespace {

constexpr float TillRadius = 2;
constexpr float SecondsBetweenFares = 0.7f;

} // namespace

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

void MarketVisualFeedbackSystem::ShowFare(double amount, Vec3 origin, float upValue) {
    const auto isHere = [&](const Ref<Till>& till) { return glm::distance(till->position, origin) < TillRadius; };
    if (const Ref<Till> busyTill = _busyTills.FindOrDefault(isHere)) {
        busyTill->takings += amount;
        return;
    }
    const Ref<Till> till = _busyTills.Add(New<Till>());
    till->position = origin;
    till->takings = amount;
    StartRoutine(ShowTakings(till, upValue));
}

Routine MarketVisualFeedbackSystem::ShowTakings(Ref<Till> till, float upValue) {
    while (till->takings > 0) {
        ShowMoneyFeedback(std::exchange(till->takings, 0), till->position, upValue);
        co_await Seconds(SecondsBetweenFares);
    }
    _busyTills.Remove(till);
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
