/*
 * Keeps one pool per pair of currency and animation type, and finds it again through a text key
 * built from the two. The constructor makes the pools from the templates, Spawn looks one up from
 * the caller's strings, and Despawn rebuilds the key from the animation itself.
 */
#include "game/park/effects/CurrencyRewardAnimationsPool.h"

#include "engine/ui/RectTransform.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

namespace {

constexpr int InitialSize = 1;

// For example, "coins" and "Default" give "coins_Default".
std::string PoolId(const std::string& currencyType, const std::string& animationType) {
    return currencyType + "_" + animationType;
}

} // namespace

CurrencyRewardAnimationsPool::CurrencyRewardAnimationsPool(const List<Ref<CurrencyRewardAnimation>>& templates,
                                                           Node& poolsContainer, Container& container) {
    for (const Ref<CurrencyRewardAnimation>& original : templates) {
        const std::string id = PoolId(original->CurrencyType(), original->AnimationType());
        // Checking before the node is created keeps a repeated template from leaving an empty home
        // node behind.
        if (_pools.Contains(id)) {
            continue;
        }
        const Ref<Node> home = Node::Create(original->GetNode().Name() + "_Pool", poolsContainer);
        UIRectUtils::SetAnchorsToStretchReseted(*home->GetOrAddComponent<RectTransform>());
        _pools.Add(id, New<InternalPool<CurrencyRewardAnimation>>(original, home, InitialSize, container));
    }
}

Ref<ICurrencyRewardAnimation> CurrencyRewardAnimationsPool::Spawn(const std::string& currencyType,
                                                                  const std::string& animationType) {
    // An unknown key gives an empty pool reference here, which leads to the logged error and the
    // null result.
    if (const auto pool = _pools.GetOr(PoolId(currencyType, animationType))) {
        return pool->Spawn();
    }
    Debug::LogError("No pool found for currency animation for currency " + currencyType + " of type " + animationType);
    return nullptr;
}

void CurrencyRewardAnimationsPool::Despawn(const Ref<ICurrencyRewardAnimation>& animation) {
    // The animation must come from one of these pools, because its key has to exist and its
    // concrete type is needed for the return.
    _pools.At(PoolId(animation->CurrencyType(), animation->AnimationType()))
        ->Despawn(animation.Cast<CurrencyRewardAnimation>());
}

} // namespace game
