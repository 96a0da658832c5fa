/*
 * Offers a minigame's paid boost and hides the offer when it cannot be bought. The model folds
 * availability into the price, and the widget reads it back by comparing that price with a limit.
 * Clicks are not handled here but passed to the listener, with the minigame's id when the player
 * can pay and with the price when gems are short.
 */
#include "game/features/minigames/ui/MinigamePremiumBoostWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"
#include "game/park/currencies/eResource.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(MinigamePremiumBoostWidgetUIModel) {
    INJECT(_minigamesSystem, _resourcesUIService, _assetProvider);
}

MinigamePremiumBoostWidgetUIModel::MinigamePremiumBoostWidgetUIModel(Ref<IMinigameController> minigame,
                                                                     Ref<IMinigameRewardsUIModel> rewards)
    : _minigame(std::move(minigame)), _rewards(std::move(rewards)) {}

std::string MinigamePremiumBoostWidgetUIModel::MinigameTemplateId() const {
    return _minigame->TemplateId();
}

std::string MinigamePremiumBoostWidgetUIModel::MinigameId() const {
    return _minigame->Id();
}

Ref<Sprite> MinigamePremiumBoostWidgetUIModel::BoostIcon() const {
    // The same icon and text serve all minigames; neither depends on the one that the model holds.
    return _assetProvider->ProvideResourceByName("boost_placeholder_1");
}

std::string MinigamePremiumBoostWidgetUIModel::BoosterInfo() const {
    return Localization::Get("UI_MINIGAME_BOOST_INFO");
}

Ref<IResourceUIModel> MinigamePremiumBoostWidgetUIModel::Cost() const {
    // The boost is for sale while the minigame is current and rewards remain. With four of five
    // collected the real price is returned; with five of five it is the largest double, which is
    // not below any finite limit, so the widget hides.
    const bool isForSale = _minigamesSystem->CurrentMinigames().Contains(MinigameId()) &&
                           _rewards->RewardsCollected() < _rewards->TotalRewardsAmount();
    return _resourcesUIService->GetResourceUIModel(eResource::GEMS, isForSale ? _minigame->GetPowerupCost()
                                                                              : std::numeric_limits<double>::max());
}

DESCRIBE(MinigamePremiumBoostWidget) {
    FIELDS(_boosterImage, _boosterInfoLabel);
    PARTS(_buyButton);
}

void MinigamePremiumBoostWidget::SubscribeToEventsInternal() {
    // The id is read from the model at the click, not when the handler is attached, so a changed
    // model needs no new subscription.
    Listen(_buyButton->onClick, {this, [this] { _listener->OnBuyMinigameBoosterButtonClicked(_model->MinigameId()); }});
    _buyButton->SetNoResourcesAction(
        {this, [this] { _listener->OnBuyMinigameBoosterWithoutResources(ToInt(_model->Cost()->Amount())); }});
}

void MinigamePremiumBoostWidget::TickInternal(float deltaTime) {
    const bool isForSale = _model->Cost()->Amount() < MinigamesConstants::NoPowerupCost;
    // Refreshes just when availability and the node's state differ, which spares the labels and
    // the button a rewrite on each tick.
    if (isForSale != GetNode().IsActiveSelf()) {
        Refresh();
    }
}

void MinigamePremiumBoostWidget::RefreshInternal() {
    // Uses the same test as TickInternal. If the two drifted apart, the states would keep
    // differing and each tick would refresh again.
    GetNode().SetActive(_model->Cost()->Amount() < MinigamesConstants::NoPowerupCost);
    _boosterImage->SetSprite(_model->BoostIcon());
    _boosterInfoLabel->SetText(_model->BoosterInfo());
    _buyButton->SetCost(_model->Cost());
}

} // namespace game
