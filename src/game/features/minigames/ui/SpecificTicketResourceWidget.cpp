/*
 * Shows how many tickets of one kind the player holds. The model asks the resources service anew
 * at each call, and the widget takes icon, amount and colour from it at a refresh, so a change
 * shows up at the next one.
 */
#include "game/features/minigames/ui/SpecificTicketResourceWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(SpecificTicketResourceUIModel) {
    INJECT(_resourcesUIService);
}

SpecificTicketResourceUIModel::SpecificTicketResourceUIModel(eResource resource) : _resource(resource) {}

Ref<Sprite> SpecificTicketResourceUIModel::Icon() const {
    return _resourcesUIService->GetResourceDefaultIcon(_resource);
}

Ref<Sprite> SpecificTicketResourceUIModel::BigIcon() const {
    return _resourcesUIService->GetResourceGroupIcon(_resource);
}

double SpecificTicketResourceUIModel::Amount() const {
    // Pirate tickets are counted in step with the cache; the other resources give their plain
    // amount.
    return _resource == eResource::PIRATE_TICKETS ? _resourcesUIService->GetResourceAmountSynchedWithCache(_resource)
                                                  : _resourcesUIService->GetResourceAmount(_resource);
}

DESCRIBE(SpecificTicketResourceWidget) {
    FIELDS(_ticketImage, _amountLabel, _enoughTicketsColor, _notEnoughTicketsColor);
}

Node& SpecificTicketResourceWidget::TicketIcon() const {
    return _ticketImage->GetNode();
}

void SpecificTicketResourceWidget::RefreshInternal() {
    _ticketImage->SetSprite(_model->Icon());
    _amountLabel->SetText(NumberUtils::ToReadableValue(_model->Amount()));
    // One ticket is enough: 1 takes the first colour, 0 the second.
    _amountLabel->SetColor(_model->Amount() > 0 ? _enoughTicketsColor : _notEnoughTicketsColor);
}

} // namespace game
