#include "game/features/rotating_events/ui/end/SelectableTokenBaseState.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/LegendaryRideBonusWidget.h"
#include "game/features/legendary_rides/ui/TokensProgressBarWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(SelectableTokenBaseState) {
    FIELDS(_tokenNameLabel, _selectableTokensAmountLabel, _selectableTokenImage, _tokenIllustration,
           _progressTokenImage, _backgroundProgressBar, _stripesProgressBar);
    PARTS(_button, _bonusWidgetPool, _progressPattern, _progressBarWidget);
}

void SelectableTokenBaseState::Refresh() {
    _tokenNameLabel->SetText(_model->Name());
    _bonusWidgetPool->ShowWidgets(_model->BonusModels());
    RefreshSelectableTokensAmount();
    _selectableTokenImage->SetSprite(_model->TokenIcon());
    _progressTokenImage->SetSprite(_model->TokenIcon());
    _tokenIllustration->SetSprite(_model->TokenIllustration());
    RefreshProgressBar();
}

void SelectableTokenBaseState::SetIsSelectable(bool isSelectable) {
    _button->SetInteractable(isSelectable);
}

void SelectableTokenBaseState::RefreshSelectableTokensAmount() {
    _selectableTokensAmountLabel->SetText(NumberUtils::ToReadableValueDelta(_model->SelectableTokensAmount()));
    _selectableTokensAmountLabel->SetColor(_model->LabelColor());
}

void SelectableTokenBaseState::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, [this] { _listener->OnSelectableTokenButtonClicked(_model->TokenId()); }});
}

void SelectableTokenBaseState::RefreshProgressBar() {
    _backgroundProgressBar->SetColor(_model->ProgressBarBackgroundColor());
    _stripesProgressBar->SetColor(_model->ProgressBarStripesColor());
    ShowModel(*_progressBarWidget, _model->ProgressBarModel());
    _progressBarWidget->SetAsMaxed(_model->IsMaxed());
}

REGISTER(SelectableTokenNewState);

DESCRIBE(SelectableTokenUnlockedState) {
    FIELDS(_levelLabel);
}

void SelectableTokenUnlockedState::Refresh() {
    SelectableTokenBaseState::Refresh();
    RefreshLevel();
}

void SelectableTokenUnlockedState::RefreshLevel() {
    _levelLabel->SetText(NumberUtils::ToReadableLevelShort(_model->Level()));
}

} // namespace game
