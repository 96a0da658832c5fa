/*
 * Switches between two nodes, so that one is shown and the other hidden.
 */
#include "game/features/offers/vip_campaign/ui/CampaignVideoRewardWidget.h"

namespace game {

DESCRIBE(CampaignVideoRewardWidget) {
    FIELDS(_active, _unactive);
}

void CampaignVideoRewardWidget::SetState(bool active) {
    _active->SetActive(active);
    _unactive->SetActive(!active);
}

} // namespace game
