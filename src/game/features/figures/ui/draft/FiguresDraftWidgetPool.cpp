/*
 * Shows the cards on offer together with the reroll price and a countdown that is rewritten on
 * every tick. A tap on reroll locks the button and tells the listener, which must bring about a
 * call to Refresh whether or not the reroll was paid, as that is what unlocks the button.
 */
#include "game/features/figures/ui/draft/FiguresDraftWidgetPool.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(FiguresDraftWidgetPool) {
    FIELDS(_parallax, _rerollTimeLeft, _rerollPiceLabel);
    PARTS(_rerollButton);
}

void FiguresDraftWidgetPool::InitializeInternal() {
    WidgetPool::InitializeInternal();
    _parallax->Initialize();
}

void FiguresDraftWidgetPool::SubscribeToEventsInternal() {
    Listen(_rerollButton->onClick, {this, &FiguresDraftWidgetPool::OnPremiumResearchReroll});
}

void FiguresDraftWidgetPool::SetData(const Ref<IFiguresDraftWidgetsPoolModel>& model) {
    _uiModel = model;
    Refresh();
}

// Needs a model, so SetData has to come first.
void FiguresDraftWidgetPool::Refresh() {
    ShowWidgets(_uiModel->DraftWidgets());
    _rerollPiceLabel->SetText(_uiModel->RerollPrice());
    _rerollButton->SetInteractable(_uiModel->CanReroll());
    // A tick with no time passed writes the countdown along with the new cards and leaves the
    // parallax where it is.
    Tick(0);
}

void FiguresDraftWidgetPool::TickInternal(float deltaTime) {
    WidgetPool::TickInternal(deltaTime);
    _parallax->Tick(deltaTime);
    // Ticks can arrive before SetData has supplied a model.
    if (_uiModel) {
        _rerollTimeLeft->SetText(_uiModel->RerollTimeLeft());
    }
}

void FiguresDraftWidgetPool::OnPremiumResearchReroll() {
    // Locked before the listener is told, so a second tap cannot ask for another reroll while the
    // first is pending.
    _rerollButton->SetInteractable(false);
    _listener->OnRerollButtonClicked();
}

} // namespace game
