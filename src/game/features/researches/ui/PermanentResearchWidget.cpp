/*
 * Draws one research as a row of the menu and reports taps on its button. A refresh first fills in
 * every text, picture and price from the model, then adjusts them for a locked, finished or
 * ordinary research. A tap goes to the listener, which does the buying, and is then announced on
 * the message bus.
 */
#include "game/features/researches/ui/PermanentResearchWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/widgets/prices/ButtonPriceReactive.h"

namespace game {

DESCRIBE(PermanentResearchWidget) {
    INJECT(_assetProvider, _messageBus);
    FIELDS(_background, _icon, _arrow, _nameLabel, _levelLabel, _descriptionLabel, _currentValueLabel, _nextValueLabel,
           _levelGroup, _bonusInfoGroup, _upgradeButton);
}

void PermanentResearchWidget::SubscribeToEventsInternal() {
    Listen(_upgradeButton->button->onClick, {this, &PermanentResearchWidget::OnUpgradeButtonClicked});
}

void PermanentResearchWidget::RefreshInternal() {
    // This has to come first: RefreshState replaces the description of a locked research and the
    // level of a finished one, and would be overwritten the other way round.
    RefreshVisuals();
    RefreshState();
}

void PermanentResearchWidget::RefreshVisuals() {
    const char* table = ResearchesUIConstants::DEFAULT_LOCALIZATION_SHEET;
    _nameLabel->SetText(Localization::Get(_model->NameKey(), table));
    _descriptionLabel->SetText(Localization::Get(_model->DescriptionKey(), table));
    _icon->SetSprite(_assetProvider->ProvideResourceByName(_model->IconName()));
    _levelLabel->SetText(std::to_string(_model->Level()));
    _upgradeButton->SetRequiredPrice(_model->LevelUpCost());
    _currentValueLabel->SetText(_model->CurrentBonusFormatted());
    _nextValueLabel->SetText(_model->NextBonusFormatted());

    _levelGroup->SetActive(IsActive());
    _bonusInfoGroup->SetActive(IsActive());
    _background->SetIsGrey(!IsActive());
    _icon->SetIsGrey(!IsActive());
}

void PermanentResearchWidget::RefreshState() {
    // A locked research does not count as finished, whatever its level, so the locked look wins.
    const bool isMaxed = _model->IsUnlocked() && _model->IsAtMaxLevel();
    // At the highest level only the next value stays visible, and it then shows the final bonus,
    // since the controller returns the current bonus for any level asked.
    _currentValueLabel->GetNode().SetActive(!isMaxed);
    _arrow->GetNode().SetActive(!isMaxed);

    if (!_model->IsUnlocked()) {
        _upgradeButton->ShowAsLocked();
        _descriptionLabel->SetText(ResearchesUIConstants::LOCKED_STATE_DESCRIPTION);
    } else if (isMaxed) {
        _upgradeButton->ShowAsMaxReached();
        _levelLabel->SetText(Localization::Get(ResearchesUIConstants::MAX_LEVEL_LABEL_KEY));
    } else {
        _upgradeButton->ShowAsNormal();
    }
}

void PermanentResearchWidget::OnUpgradeButtonClicked() {
    if (_model->IsAtMaxLevel()) {
        return;
    }
    _listener->OnUpgradeButtonClick(*_model);
    // Tells of the tap, not of a purchase: it is sent whether or not the level gets paid.
    _messageBus->Notify(PermanentResearchUpgradeClickedEvent{});
}

} // namespace game
