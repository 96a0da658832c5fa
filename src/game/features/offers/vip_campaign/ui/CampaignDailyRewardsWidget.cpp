/*
 * Draws the day's rewards from the campaign service's list, one pooled widget for each, and
 * refreshes the alert beside them. Each widget reads its model again on refresh, so a claim shows
 * up at the next Refresh.
 */
#include "game/features/offers/vip_campaign/ui/CampaignDailyRewardsWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(CampaignDailyRewardWidget) {
    FIELDS(_icon, _amountLabel, _claimedTick);
}

void CampaignDailyRewardWidget::RefreshInternal() {
    // Comes before Amount() is read below, so that the label shows the refreshed figure.
    _model->RefreshAmount();
    _icon->SetSprite(Sprite::FindOrReport(_model->StaticModel().Icon()));
    _amountLabel->SetText(NumberUtils::ToReadableValue(_model->Amount()));
    _amountLabel->GetNode().SetActive(!_model->IsClaimed);
    _claimedTick->SetActive(_model->IsClaimed);
}

REGISTER(CampaignDailyRewardWidgetPool);

DESCRIBE(CampaignDailyRewardsWidget) {
    INJECT(_vipCampaignService);
    PARTS(_rewardsPool, _alertIndicator);
}

void CampaignDailyRewardsWidget::Refresh() {
    _rewardsPool->ShowWidgets(_vipCampaignService->Rewards());
    _alertIndicator->Refresh();
}

} // namespace game
