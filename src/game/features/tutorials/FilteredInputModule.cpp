#include "game/features/tutorials/FilteredInputModule.h"

#include "engine/ui/immediate/GuiSurface.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "platform/kits/KitScreens.h"

namespace game {
namespace {

/// No tutorial locks these.
bool IsDevelopersTool(const Node& target) {
    return static_cast<bool>(target.GetComponentInParent<GuiSurface>());
}

} // namespace

DESCRIBE(FilteredInputModule) {
    INJECT_OPTIONAL(_restartManager);
}

void FilteredInputModule::ClearFilter() {
    Unlock();
    clickableWithoutCallbackObjects.Clear();
    onTouchUnhandled = nullptr;
    onTouchHandled = nullptr;
}

bool FilteredInputModule::IsClickable(const Ref<Node>& target, bool pressed, bool released, bool& withCallback) const {
    withCallback = false;
    if (!target || !(pressed || released)) {
        return false;
    }
    withCallback = IsAwaited(*target);
    return Allows(*target, pressed ? Step::Press : Step::Release);
}

bool FilteredInputModule::IsAwaited(const Node& target) const {
    return !clickableObject || target.Name() == clickableObject;
}

bool FilteredInputModule::Allows(const Node& target, Step step) const {
    // The server would carry out a claim or a purchase for a park that is gone before the answer comes.
    const bool isRestarting = _restartManager && _restartManager->IsDoingRestart;
    const bool isLeftOpen =
        IsAwaited(target) || clickableWithoutCallbackObjects.Contains(target.Name()) || IsDevelopersTool(target);
    // What covers the game is the store's or an ad's, and not the game's to lock.
    return (isLeftOpen && !isRestarting) || platform::IsGameCoveredByKit();
}

void FilteredInputModule::HandleClick(const Ref<Node>& target, const Action<>& deliver) {
    bool withCallback = false;
    if (!IsClickable(target, false, true, withCallback)) {
        onTouchUnhandled();
        return;
    }
    deliver();
    if (withCallback) {
        onTouchHandled();
    }
}

} // namespace game
