#include "game/features/prizes/ui/SkipEventLevelMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/prizes/ui/SkipEventLevelMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(SkipEventLevelMenu) {
    INJECT(_service);
    FIELDS(_pointsLabel, _pointsImage, _levelLabel, _descriptionLabel, _parallaxEffect);
    PARTS(_buyButton);
}

void GalvoraUISystem::ShowSkipSeasonPassLevelMenu() {
    SkipEventLevelMenu& menu = GetMenu<SkipEventLevelMenu>();
    menu.SetData(_container->Resolve<ISkipEventLevelMenuUIService>()->GetSeasonPassMenuUIModel());
    ShowMenu(menu);
}

void GalvoraUISystem::ShowSkipRotatingEventLevelMenu() {
    SkipEventLevelMenu& menu = GetMenu<SkipEventLevelMenu>();
    menu.SetData(_container->Resolve<ISkipEventLevelMenuUIService>()->GetRotatingEventMenuUIModel());
    ShowMenu(menu);
}

void SkipEventLevelMenu::SetData(const Ref<ISkipEventLevelMenuUIModel>& model) {
    _model = model;
    _buyButton->SetCost(eResource::GEMS, model->GemCost());
    _pointsImage->SetSprite(model->ProgressIcon());
    _descriptionLabel->SetText(model->Description());
    Refresh();
}

void SkipEventLevelMenu::Refresh() {
    _pointsLabel->SetText(NumberUtils::ToReadableValue(_model->PointsLeft()));
    _levelLabel->SetText(NumberUtils::ToReadableValue(_model->TierAfter()));
}

void SkipEventLevelMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _parallaxEffect->Initialize();
    _buyButton->SetNoResourcesAction({this, &SkipEventLevelMenu::OnBuyClicked});
}

void SkipEventLevelMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &SkipEventLevelMenu::OnBuyClicked});
}

void SkipEventLevelMenu::PreShow() {
    MarketMenu::PreShow();
    _service->SendSkipSeasonPassOpenedEvent(*_model);
}

void SkipEventLevelMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    _parallaxEffect->Tick(deltaTime);
    if (_model->HasEnded() && HasFocus() && !IsTransitioning()) {
        OnCloseButtonClicked();
    }
}

void SkipEventLevelMenu::OnBuyClicked() {
    _service->OnBuyButtonClicked(*_model);
}

} // namespace game
