#include "game/features/offers/premium_bonuses/ui/PremiumBonusWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {
namespace {

constexpr float JumpScale = 0.1f;
constexpr float JumpSeconds = 0.3f;

} // namespace

REGISTER(PremiumBonusWidget);
REGISTER(PremiumBonusWidgetPool);
REGISTER(PremiumBonusUnlockedState);

void PremiumBonusWidget::SetListenerInternal(const Ref<IPremiumBonusWidgetEventsListener>& listener) {
    for (const auto& state : GetNode().GetComponentsInChildren<PremiumBonusBaseState>(Inactive::Include)) {
        state->SetListener(listener);
    }
}

void PremiumBonusWidget::OnStateChanged() {
    if (!IsFirstTimeStateSet()) {
        Tweens::PunchScale(GetNode(), Vec3(JumpScale), JumpSeconds);
    }
}

DESCRIBE(PremiumBonusBaseState) {
    FIELDS(_bonusImage, _statImage, _nameLabel, _statValueLabel);
}

void PremiumBonusBaseState::Refresh() {
    _bonusImage->SetSprite(_model->BonusIcon());
    _statImage->SetSprite(_model->StatIcon());
    _nameLabel->SetText(_model->Name());
    _statValueLabel->SetText(_model->StatTextValue());
}

DESCRIBE(PremiumBonusLockedState) {
    FIELDS(_canBuyAlert);
    PARTS(_buyButton);
}

void PremiumBonusLockedState::Refresh() {
    PremiumBonusBaseState::Refresh();
    _buyButton->SetCost(_model->Cost());
    _canBuyAlert->SetActive(_model->CanBuy());
}

void PremiumBonusLockedState::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, [this] { _listener->OnBuyPremiumBonusButtonClicked(_model->Id()); }});
    _buyButton->SetNoResourcesAction(
        {this, [this] { _listener->OnBuyPremiumBonusNoResources(ToInt(_model->Cost()->Amount())); }});
}

} // namespace game
