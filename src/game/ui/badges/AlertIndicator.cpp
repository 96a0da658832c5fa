/*
 * Badges ask the condition component beside them whether to show and which number to print. A
 * controller collects the badges below it once, in Initialize, and passes each later Refresh on to
 * them.
 */
#include "game/ui/badges/AlertIndicator.h"

#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(AlertIndicator) {
    FIELDS(_rootTransform);
    OPTIONAL_FIELDS(_text);
}

void AlertIndicator::InitializeInternal() {
    _condition = GetComponent<IBadgeConditional>();
}

void AlertIndicator::Refresh() {
    _rootTransform->SetActive(_condition->ShouldBadgeBeVisible());
    if (_text) {
        const int amount = _condition->GetAlertAmount();
        // An amount of 3 prints "3", while 0 prints "!".
        _text->SetText(amount < 1 ? "!" : std::to_string(amount));
    }
}

REGISTER(AlertsBadgesControllerWidget);

void AlertsBadgesControllerWidget::Initialize() {
    _alertIndicators = GetNode().GetComponentsInChildren<AlertIndicator>(Inactive::Include);
    for (const Ref<AlertIndicator>& indicator : _alertIndicators) {
        indicator->Initialize();
    }
}

void AlertsBadgesControllerWidget::Refresh() {
    // References that have become empty are dropped first, because the loop below calls through
    // each one.
    _alertIndicators.RemoveAll([](const Ref<AlertIndicator>& indicator) { return !indicator; });
    for (const Ref<AlertIndicator>& indicator : _alertIndicators) {
        indicator->Refresh();
    }
}

} // namespace game
