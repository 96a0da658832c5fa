/*
 * Offers a ride's next tier for gems and keeps the widget in step with that offer. On a refresh
 * the widget asks the UI model for its texts, price and flags, and the model derives them from the
 * ride and from the target that _rideUIService computes. The price counts twice: it is shown on
 * the button, and a price of 0 also makes the offer unavailable. A click buys nothing here; it
 * hands the ride's id to the listener.
 */
#include "game/park/ui/ride/RidePremiumLevelUpWidget.h"

#include "engine/animation/Animator.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GemOffer.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(RidePremiumLevelUpWidgetUIModel) {
    INJECT(_markeSystem, _conversorsService, _rideUIService, _resourcesUIService);
}

RidePremiumLevelUpWidgetUIModel::RidePremiumLevelUpWidgetUIModel(const Ref<GeneratorModelBase>& generatorModel)
    : _generatorModel(generatorModel) {}

std::string RidePremiumLevelUpWidgetUIModel::RideId() const {
    return _generatorModel->id;
}

float RidePremiumLevelUpWidgetUIModel::MultiplierValue() const {
    return _generatorModel->GetMultiplierForTier(_generatorModel->TierIndex() + 1);
}

std::string RidePremiumLevelUpWidgetUIModel::LevelUpTierText() const {
    const int target = Target().EffectiveTargetLevel;
    // The service sets no target when no level can be gained, and then the level at which the next
    // tier starts is written. With a target of 39 below a milestone at 40, the text names 39 under
    // the evolution key.
    const int level = target > 0 ? target : _generatorModel->LevelForNextTier();
    const char* key =
        ShouldShowEvolutionTag() ? LanguageConstants::KEY_RIDE_EVOLUTION_NEXT_LEVEL : KEY_LEVEL_UP_TIER_INFO;
    return Localization::GetFormatted(key, FormatNumber(level, "N0"));
}

bool RidePremiumLevelUpWidgetUIModel::CanLevelUpTier() const {
    // A price of 0 stands for no offer, so event islands and rides without a level to gain are
    // refused before the market system is asked.
    if (_generatorModel->Level() < _generatorModel->StaticModel()->min_level_for_gem_level_up || GetGemsCost() <= 0) {
        return false;
    }
    return _markeSystem->CanPerformLevelUp(_generatorModel, Target().LevelsAmountToApply);
}

Ref<IResourceUIModel> RidePremiumLevelUpWidgetUIModel::CostLevelUpTier() const {
    return _resourcesUIService->GetResourceUIModel(eResource::GEMS, GetGemsCost());
}

/// 0 where gems can buy no level.
int RidePremiumLevelUpWidgetUIModel::GetGemsCost() const {
    const RideTierTargetData target = Target();
    if (_markeSystem->IsCurrentIslandEventIsland() || target.LevelsAmountToApply == 0) {
        return 0;
    }
    // Takes both ends of the span, not the number of levels: a ride at 32 with a target of 39
    // passes 32 and 39, not 7.
    return _conversorsService->GetGemsToLevelUpGenerator(RideId(), _generatorModel->Level(),
                                                         target.EffectiveTargetLevel);
}

DESCRIBE(RidePremiumLevelUpWidget) {
    INJECT(_uiSystem);
    FIELDS(_tierMultiplierValueLabel, _levelUpTierLabel, _tierMultiplierAnimator, _multiplierTag, _evolutionTag);
    PARTS(_levelUpTierButton);
}

void RidePremiumLevelUpWidget::SubscribeToEventsInternal() {
    Listen(_levelUpTierButton->onClick, {this, &RidePremiumLevelUpWidget::OnLevelUpClicked});
    OfferGemsWhenShort(*_levelUpTierButton, *_uiSystem);
}

void RidePremiumLevelUpWidget::RefreshInternal() {
    _tierMultiplierValueLabel->SetText(NumberUtils::ToReadableValue(_model->MultiplierValue()));
    _levelUpTierLabel->SetText(_model->LevelUpTierText());
    _levelUpTierButton->SetCost(_model->CostLevelUpTier());
    _levelUpTierButton->SetInteractable(_model->CanLevelUpTier());
    // The two tags are complements, so exactly one of them is active after a refresh.
    _evolutionTag->SetActive(_model->ShouldShowEvolutionTag());
    _multiplierTag->SetActive(!_model->ShouldShowEvolutionTag());
}

void RidePremiumLevelUpWidget::PlayMultiplierAnimation() {
    _tierMultiplierAnimator->SetTrigger(MULTIPLIER_TRIGGER);
}

void RidePremiumLevelUpWidget::OnLevelUpClicked() {
    _listener->OnLevelUpTierButtonClicked(_model->RideId());
}

} // namespace game
