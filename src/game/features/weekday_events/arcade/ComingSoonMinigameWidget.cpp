/*
 * Shows the minigame that comes next, or the general arcade entry when the given id is that one.
 * The model holds nothing but the id and looks up picture, name and description with it. The
 * countdown to the start isn't part of this card; ArcadeCenterMenu updates it in a label of its
 * own.
 */
#include "game/features/weekday_events/arcade/ComingSoonMinigameWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/weekday_events/arcade/TicketsTrackerWidget.h"

namespace game {

DESCRIBE(ComingSoonMinigameWidgetUIModel) {
    INJECT(_container, _uiService);
}

ComingSoonMinigameWidgetUIModel::ComingSoonMinigameWidgetUIModel(std::string minigameId)
    : _minigameId(std::move(minigameId)) {}

Ref<Sprite> ComingSoonMinigameWidgetUIModel::Illustration() const {
    return _uiService->GetMinigameIllustration(_minigameId);
}

std::string ComingSoonMinigameWidgetUIModel::Name() const {
    return _uiService->GetName(_minigameId);
}

std::string ComingSoonMinigameWidgetUIModel::Description() const {
    return _uiService->GetDescription(_minigameId);
}

Ref<ITicketsTrackerWidgetUIModel> ComingSoonMinigameWidgetUIModel::TicketsTracker() const {
    // A new tracker model on each call; the widget asks for one per refresh and its ticks reuse
    // it.
    return _container->Create<TicketsTrackerWidgetUIModel>();
}

DESCRIBE(ComingSoonMinigameWidget) {
    FIELDS(_illustrationImage, _nameLabel, _descLabel);
    PARTS(_ticketsTrackerWidget);
}

void ComingSoonMinigameWidget::RefreshInternal() {
    ShowModel(*_ticketsTrackerWidget, _model->TicketsTracker());
    _illustrationImage->SetSprite(_model->Illustration());
    _nameLabel->SetText(_model->Name());
    _descLabel->SetText(_model->Description());
}

void ComingSoonMinigameWidget::TickInternal(float deltaTime) {
    // Tickets can change while the card is open, whereas its texts and picture depend on a fixed
    // id and need no tick.
    _ticketsTrackerWidget->Refresh();
}

} // namespace game
