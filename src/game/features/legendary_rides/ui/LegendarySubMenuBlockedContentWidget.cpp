/*
 * Covers content that can't be used yet and tells the player why. There are two causes, being on
 * an event island and a locked slot, and the island wins when both hold, since it alone picks
 * which block is shown.
 */
#include "game/features/legendary_rides/ui/LegendarySubMenuBlockedContentWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(LegendarySubMenuBlockedContentWidget) {
    FIELDS(_descLabel, _icon, _marketButton, _blockedByEventContent, _blockedInfoTab, _blockedInfoContent);
}

void LegendarySubMenuBlockedContentWidget::SubscribeToEventsInternal() {
    // The listener is looked up at the click, not at subscription, so it can be set later but must
    // be there by then.
    Listen(_marketButton->onClick, {this, [this] { _listener->OnSearchButtonClicked(); }});
}

void LegendarySubMenuBlockedContentWidget::RefreshInternal() {
    const bool isOnEventIsland = _model->IsInsideEventIsland();
    GetNode().SetActive(isOnEventIsland || _model->State() == ILegendaryAssignSlotWidgetUIModel::eState::LOCKED);
    _blockedByEventContent->SetActive(isOnEventIsland);
    _blockedInfoTab->SetActive(!isOnEventIsland);
    _blockedInfoContent->SetActive(!isOnEventIsland);
    _descLabel->SetText(Localization::GetFormatted("UI_LEGENDARY_SUBMENU_INFO_BLOCKED_DESC", _model->LockCondition()));
    _icon->SetSprite(_model->LockConditionIcon());
}

} // namespace game
