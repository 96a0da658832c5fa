#pragma once

#include "game/base/frameworks/pools/InternalPool.h"
#include "game/park/effects/CurrencyRewardAnimation.h"

namespace game {

/// Lends out the flights of each currency and kind.
class ICurrencyRewardAnimationsPool : public virtual Object {
public:
    /// Empty, and logged, when there is no such template.
    virtual Ref<ICurrencyRewardAnimation> Spawn(const std::string& currencyType, const std::string& animationType) = 0;
    virtual void Despawn(const Ref<ICurrencyRewardAnimation>& animation) = 0;
};

/// A pool for each template. Of two templates for the same currency and kind, the first counts.
class CurrencyRewardAnimationsPool : public ICurrencyRewardAnimationsPool {
public:
    /// The pools' container must cover the same area as the UI container.
    CurrencyRewardAnimationsPool(const List<Ref<CurrencyRewardAnimation>>& templates, Node& poolsContainer,
                                 Container& container);

    Ref<ICurrencyRewardAnimation> Spawn(const std::string& currencyType, const std::string& animationType) override;
    void Despawn(const Ref<ICurrencyRewardAnimation>& animation) override;

private:
    Map<std::string, Ref<InternalPool<CurrencyRewardAnimation>>> _pools;
};

} // namespace game
