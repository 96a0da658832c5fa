/*
 * Shows the event's ride with its name, picture and token progress. The model takes the ride from
 * the running event but the tokens from the entity it was built with; RefreshInternal copies both
 * into the child widgets.
 */
#include "game/features/rotating_events/ui/older/RideBannerInfoWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/legendary_rides/ui/SpecialRideTokensBarWidget.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {

REGISTER(RideBannerInfoUIModel);

// The entity has to be that of the event's ride. Nothing here compares the two, so a wrong one
// would show another ride's tokens under this ride's name.
RideBannerInfoUIModel::RideBannerInfoUIModel(const Ref<ITokenEntityController>& tokenEntity)
    : _tokenEntityController(tokenEntity) {}

Ref<Sprite> RideBannerInfoUIModel::RideImage() const {
    return _uiService->GetEventRideSprite(RewardRideId());
}

std::string RideBannerInfoUIModel::Name() const {
    return Localization::Get(RewardRideId(), "SHOPS");
}

Ref<Sprite> RideBannerInfoUIModel::TokenIcon() const {
    return _uiService->GetEventTokenSprite(RewardRideId());
}

int RideBannerInfoUIModel::TokensCurrentLevel() const {
    return _tokenEntityController->Model()->Tokens();
}

int RideBannerInfoUIModel::TotalTokensCurrentLevel() const {
    const ITokenEntityModel& tokens = *_tokenEntityController->Model();
    // Asks for the level after the current one: at level 3 it returns what level 4 takes.
    return tokens.TokensRequiredForLevel(tokens.Level() + 1);
}

bool RideBannerInfoUIModel::IsMaxed() const {
    return _tokenEntityController->Model()->IsAtMaxLevel();
}

DESCRIBE(RideBannerInfoWidget) {
    FIELDS(_rideImage, _nameLabel, _button);
    PARTS(_progressBarWidget, _backgroundPattern);
}

void RideBannerInfoWidget::SubscribeToEventsInternal() {
    // The id is read when the click comes, not when the widget subscribes, so a model set later is
    // respected.
    Listen(_button->onClick, {this, [this] { _listener->OnRideInfoButtonClicked(_model->RewardRideId()); }});
}

void RideBannerInfoWidget::RefreshInternal() {
    _rideImage->SetSprite(_model->RideImage());
    _nameLabel->SetText(_model->Name());
    _progressBarWidget->SetIcon(_model->TokenIcon());
    // Tested before the counts are read, because at the top level there is no next level to ask
    // about.
    if (_model->IsMaxed()) {
        _progressBarWidget->SetAsMaxed();
    } else {
        _progressBarWidget->SetProgress(_model->TokensCurrentLevel(), _model->TotalTokensCurrentLevel());
    }
}

} // namespace game
