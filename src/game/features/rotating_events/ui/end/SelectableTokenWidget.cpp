#include "game/features/rotating_events/ui/end/SelectableTokenWidget.h"

#include "engine/tween/Tween.h"
#include "game/features/rotating_events/ui/end/SelectableTokenBaseState.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

DESCRIBE(SelectableTokenWidget) {
    FIELDS(_visibilityAnimation, _selectAnimation, _unselectVeil);
}

void SelectableTokenWidget::Select() {
    if (std::exchange(_isSelected, true) != true) {
        _unselectVeil->SetActive(false);
        _selectAnimation->Show();
        SetIsSelectable(false);
    }
}

void SelectableTokenWidget::Unselect() {
    _unselectVeil->SetActive(true);
    if (std::exchange(_isSelected, false) == true) {
        _selectAnimation->Hide();
        SetIsSelectable(true);
    }
}

UIVisibilityAnimationBase& SelectableTokenWidget::VisibilityAnimation() const {
    return *_visibilityAnimation;
}

void SelectableTokenWidget::InitializeInternal() {
    WidgetWithListenedStates::InitializeInternal();
    _isSelected.reset();
    _selectAnimation->HideInstantly();
    _unselectVeil->SetActive(false);
    SetIsSelectable(true);
}

void SelectableTokenWidget::SetIsSelectable(bool isSelectable) {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state.Cast<SelectableTokenBaseState>()->SetIsSelectable(isSelectable);
    }
}

DESCRIBE(SelectableTokenWidgetPool) {
    FIELDS(_showFrecuencyVisibility);
}

void SelectableTokenWidgetPool::PlayShowAnimation() {
    const Sequence sequence = NewSequence();
    float start = 0;
    for (const Ref<SelectableTokenWidget>& card : Widgets()) {
        card->VisibilityAnimation().HideInstantly();
        sequence.Insert(start, card->VisibilityAnimation().Show());
        start += _showFrecuencyVisibility;
    }
}

void SelectableTokenWidgetPool::Select(const std::string& tokenId) {
    for (const Ref<SelectableTokenWidget>& card : Widgets()) {
        if (card->Model()->TokenId() == tokenId) {
            _selectedWidget = card;
            card->Select();
        } else {
            card->Unselect();
        }
    }
}

} // namespace game
