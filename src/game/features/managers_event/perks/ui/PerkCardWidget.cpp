/*
 * Shows a perk's card in one of several looks, which are child widgets told apart by tier. The
 * card picks the look and gives all of them the listener and the lock, and the look fills in the
 * texts and reports taps by perk id.
 */
#include "game/features/managers_event/perks/ui/PerkCardWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(PerkCardWidgetBaseState) {
    FIELDS(_button, _iconImage, _descriptionLabel, _tier);
    OPTIONAL_FIELDS(_amountTab, _amountLabel, _multiCopyBackground);
}

void PerkCardWidgetBaseState::Refresh() {
    _descriptionLabel->SetText(_model->Description());
    _iconImage->SetSprite(_model->PerkIcon());
    for (const Ref<Node>& mark : {_multiCopyBackground, _amountTab}) {
        if (mark) {
            // One copy shows no marks, two or more show them.
            mark->SetActive(_model->Amount() > 1);
        }
    }
    if (_amountLabel) {
        _amountLabel->SetText(ToDotSeparated(_model->Amount()));
    }
}

MarketButton& PerkCardWidgetBaseState::CardButton() const {
    return *_button;
}

void PerkCardWidgetBaseState::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, &PerkCardWidgetBaseState::OnCardClicked});
}

void PerkCardWidgetBaseState::OnCardClicked() {
    // The listener is held weakly, so it may be gone by the time of a tap.
    if (_listener) {
        _listener->OnPerkSelected(_model->PerkId());
    }
}

DESCRIBE(PerkCardWidget) {
    FIELDS(_fadeGroup);
}

CanvasGroup& PerkCardWidget::CanvasGroup() const {
    return *_fadeGroup;
}

bool PerkCardWidget::Interactable() const {
    // False as long as no look has been chosen.
    return CurrentState() && CurrentState().Cast<PerkCardWidgetBaseState>()->CardButton().Interactable();
}

void PerkCardWidget::SetInteractable(bool isInteractable) {
    // Sets the hidden looks too, so the lock still holds if the tier changes.
    for (const Ref<PerkCardWidgetBaseState>& look : Looks()) {
        look->CardButton().SetInteractable(isInteractable);
    }
}

void PerkCardWidget::SetListenerInternal(const Ref<IPerkCardWidgetEventsListener>& listener) {
    for (const Ref<PerkCardWidgetBaseState>& look : Looks()) {
        look->SetListener(listener);
    }
}

void PerkCardWidget::RefreshInternal() {
    // Matches the StateID of a look: tier 2 gives "2", so a look with _tier 2 must exist.
    SetState(std::to_string(_model->Tier()));
}

List<Ref<PerkCardWidgetBaseState>> PerkCardWidget::Looks() const {
    // The looks of other tiers may be inactive, and a plain search would miss them.
    return GetNode().GetComponentsInChildren<PerkCardWidgetBaseState>(Inactive::Include);
}

REGISTER(PerkCardWidgetsPool);

} // namespace game
