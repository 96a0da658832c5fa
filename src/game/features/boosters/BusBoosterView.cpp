#include "game/features/boosters/BusBoosterView.h"

#include "engine/animation/Animator.h"
#include "engine/core/locale/Format.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/format/StringExtensions.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/view/MarketView.h"

namespace game {

REGISTER(BusBoosterView);

void BusBoosterView::OnAnimationFinished(Animator&, const AnimatorStateInfo&, int) {
    std::exchange(_onFinished, {})();
}

void BusBoosterView::OnDisable() {
    // It may have been called off in the middle of a trip.
    _onFinished = {};
    if (const Ref<Animator> animator = GetComponent<Animator>()) {
        animator->SetBool("isVisible", false);
    }
}

void BusBoosterView::Drive(bool isVisible, const Action<>& onFinished) {
    const Ref<Animator> animator = GetComponent<Animator>();
    if (!animator) {
        Debug::LogError("_animator is null on BusBoosterView.EnterParking");
        return;
    }
    animator->SetBool("isVisible", isVisible);
    _onFinished = onFinished.Weakly();
}

DESCRIBE(BusBoosterViewFactory) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    INJECT(_marketSystem);
}

Ref<BusBoosterView> BusBoosterViewFactory::Create(const std::string& busId) {
    const Ref<Node> stop = _marketSystem->View()->BusBoosterPoint();
    if (!stop) {
        return nullptr;
    }
    const auto view =
        _gameplayPool->Provide<BusBoosterView>(Format(VIEW_NAME_TEMPLATE, StringUtils::ToPascalCase(busId)));
    if (view) {
        view->GetNode().SetPosition(stop->Position());
    }
    return view;
}

void BusBoosterViewFactory::Dispose(BusBoosterView& view) {
    _gameplayPool->unloadObject(view.GetNode());
}

} // namespace game
