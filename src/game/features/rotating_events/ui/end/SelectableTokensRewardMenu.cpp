#include "game/features/rotating_events/ui/end/SelectableTokensRewardMenu.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/SelectableTokenColorUISettings.h"
#include "game/features/rotating_events/ui/end/SelectableTokensRewardMenuUIModel.h"
#include "game/features/rotating_events/ui/end/SelectableTokensRewardMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(SelectableTokensRewardMenu) {
    INJECT(_menuService, _colorSettings);
    FIELDS(_prizeNameLabel, _confirmTab, _confirmTokenNameLabel, _selectedTokenImage, _selectedTokensAmountLabel,
           _maxLevelInfoPanel);
    PARTS(_backgroundPattern, _selectableTokenWidgetPool, _confirmButton, _continueButton);
}

void GalvoraUISystem::ShowSelectableTokensRewardMenu() {
    ShowMenu(GetMenu<SelectableTokensRewardMenu>());
}

void SelectableTokensRewardMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _selectableTokenWidgetPool->SetListener(this);
}

void SelectableTokensRewardMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_confirmButton->onClick, {this, &SelectableTokensRewardMenu::OnConfirmClicked});
    Listen(_continueButton->onClick, {this, [this] { _menuService->GetGemsCompensation(); }});
}

void SelectableTokensRewardMenu::PreShow() {
    MarketMenu::PreShow();
    _model = _menuService->GetMenuUIModel();
    Refresh();
}

void SelectableTokensRewardMenu::Refresh() {
    _prizeNameLabel->SetText(_model->PrizeName());
    _selectableTokenWidgetPool->ShowWidgets(_model->SelectableTokenModels());
    _selectableTokenWidgetPool->PlayShowAnimation();
    RefreshConfirmTab();
    _maxLevelInfoPanel->SetActive(_model->AreAllTokensMaxed());
}

void SelectableTokensRewardMenu::RefreshConfirmTab() {
    const Ref<SelectableTokenWidget> card = _selectableTokenWidgetPool->SelectedWidget();
    _confirmTab->SetActive(static_cast<bool>(card));
    if (!card) {
        return;
    }
    const ISelectableTokenWidgetUIModel& ride = *card->Model();
    _confirmTokenNameLabel->SetText(ride.Name());
    _selectedTokenImage->SetSprite(ride.TokenIcon());
    _selectedTokensAmountLabel->SetText(NumberUtils::ToReadableValueDelta(ride.SelectableTokensAmount()));
    _selectedTokensAmountLabel->SetColor(_colorSettings->GetSelectableTokenColorSettings(ride.TokenId())->labelColor);
}

void SelectableTokensRewardMenu::OnSelectableTokenButtonClicked(const std::string& tokenId) {
    _selectableTokenWidgetPool->Select(tokenId);
    RefreshConfirmTab();
}

void SelectableTokensRewardMenu::OnConfirmClicked() {
    if (const Ref<SelectableTokenWidget> card = _selectableTokenWidgetPool->SelectedWidget()) {
        _menuService->SelectTokenReward(card->Model()->RewardId());
    }
}

} // namespace game
