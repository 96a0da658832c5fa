/*
 * Answers the menu's questions from the live state of the running event: each getter asks the
 * event, a service or a system again and keeps no result.
 */
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenuModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ui/older/RideBannerInfoWidget.h"

namespace game {

DESCRIBE(QuestRotatingEventProgressMenuModel) {
    INJECT(_tokenEntitySystem);
}

std::string QuestRotatingEventProgressMenuModel::Title() const {
    return Localization::Get("UI_QUEST_EVENT_TITLE");
}

Ref<Sprite> QuestRotatingEventProgressMenuModel::HeaderIllustration() const {
    return _uiService->GetEventHeaderSprite();
}

Ref<IRideBannerInfoUIModel> QuestRotatingEventProgressMenuModel::RideBannerModel() const {
    // Pairs the banner with the token entity of the event's reward. Each call makes a new banner
    // model.
    return _diContainer->Create<RideBannerInfoUIModel>(_tokenEntitySystem->Get(_uiService->GetCurrentEventRewardId()));
}

bool QuestRotatingEventProgressMenuModel::HasVipPass() const {
    return _questsSystem->HasPremiumPass();
}

bool QuestRotatingEventProgressMenuModel::IsRideUnlocked() const {
    // Level 0 means the ride is still locked; level 1 is the first that counts as unlocked.
    return _uiService->GetCurrentEventSpecialRideLevel() > 0;
}

std::string QuestRotatingEventProgressMenuModel::TimeLeft() const {
    // Clamped so that an event already over shows a countdown of zero: -5 becomes 0.
    return ToCountdown(std::max(CurrentEvent().timeToFinish(), 0));
}

} // namespace game
