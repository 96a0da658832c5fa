/*
 * Copies the model of a placed ride into the icon, labels and stat widgets, and reports clicks on
 * the remove button without removing anything itself.
 */
#include "game/features/legendary_rides/ui/older/TokenRideInfoWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/park/ui/widgets/GeneratorStatWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(TokenRideInfoWidget) {
    FIELDS(_icon, _levelLabel, _nameLabel, _descLabel);
    PARTS(_statsWidgetPool, _removeButton);
}

void TokenRideInfoWidget::SubscribeToEventsInternal() {
    // The listener is looked up at the time of the click, so it may be set after the subscription,
    // but must be there when the button is pressed.
    Listen(_removeButton->onClick, {this, [this] { _listener->OnRemoveButtonClicked(); }});
}

void TokenRideInfoWidget::RefreshInternal() {
    _icon->SetSprite(_model->Icon());
    _levelLabel->SetText(NumberUtils::ToReadableLevel(_model->Level()));
    _nameLabel->SetText(_model->NameLocalized());
    _descLabel->SetText(_model->DescLocalized());
    _statsWidgetPool->ShowWidgets(_model->StatsModels());
}

} // namespace game
