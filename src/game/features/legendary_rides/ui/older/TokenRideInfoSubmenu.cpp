#include "game/features/legendary_rides/ui/older/TokenRideInfoSubmenu.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/older/TokenRideBonusesInfoWidget.h"
#include "game/park/ui/widgets/GeneratorStatWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(TokenRideInfoWidget) {
    FIELDS(_icon, _levelLabel, _nameLabel, _descLabel);
    PARTS(_statsWidgetPool, _removeButton);
}

void TokenRideInfoWidget::SubscribeToEventsInternal() {
    Listen(_removeButton->onClick, {this, [this] { _listener->RemoveTokenRide(); }});
}

void TokenRideInfoWidget::RefreshInternal() {
    _icon->SetSprite(_model->Icon());
    _levelLabel->SetText(NumberUtils::ToReadableLevel(_model->Level()));
    _nameLabel->SetText(_model->RideName());
    _descLabel->SetText(_model->RideDesc());
    _statsWidgetPool->ShowWidgets(_model->StatsModels());
}

DESCRIBE(TokenRideInfoSubmenu) {
    PARTS(_infoWidget, _bonusesInfoWidget);
}

void TokenRideInfoSubmenu::SetDataInternal(const Ref<ITokenRideInfoSubmenuUIModel>& model) {
    _infoWidget->SetListener(_listener);
    _infoWidget->SetData(model->TokenRideInfo());
    _bonusesInfoWidget->SetData(model->TokenRideBonusesInfo());
}

void TokenRideInfoSubmenu::RefreshInternal() {
    _infoWidget->Refresh();
    _bonusesInfoWidget->Refresh();
}

} // namespace game
