/*
 * Supplies what the hub shows for the running event: the models of its pages and ride widget, and
 * the texts and sprites of its header and rank tab. The models are created at each call and not
 * kept, so two calls give separate objects. The rank tab's title and icon both come from the
 * player's row, each through a rank page model of its own.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenuUIModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/features/legendary_rides/ui/LegendaryRideEventWidget.h"
#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/features/rotating_events/ui/RankingUISettings.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubPrizesSubmenuUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenuUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubRankSubmenu.h"

namespace game {

REGISTER(QuestRotatingEventHubMenuUIModel);

Ref<ILegendaryRideEventWidgetUIModel> QuestRotatingEventHubMenuUIModel::LegendaryRideEventWidgetUIModel() const {
    // The namespace is needed because inside this class the bare name means this method, which
    // hides the type.
    return _diContainer->Create<game::LegendaryRideEventWidgetUIModel>(CurrentRideId());
}

Ref<IQuestRotatingEventHubPrizesSubmenuUIModel> QuestRotatingEventHubMenuUIModel::PrizesSubmenuModel() const {
    return _diContainer->Create<QuestRotatingEventHubPrizesSubmenuUIModel>();
}

Ref<IQuestRotatingEventHubQuestsSubmenuUIModel> QuestRotatingEventHubMenuUIModel::QuestsSubmenuModel() const {
    return _diContainer->Create<QuestRotatingEventHubQuestsSubmenuUIModel>();
}

Ref<IQuestRotatingEventHubRankSubmenuUIModel> QuestRotatingEventHubMenuUIModel::RankSubmenuModel() const {
    return _diContainer->Create<QuestRotatingEventHubRankSubmenuUIModel>();
}

std::string QuestRotatingEventHubMenuUIModel::Title() const {
    return Localization::Get("UI_QUEST_EVENT_TITLE");
}

std::string QuestRotatingEventHubMenuUIModel::RankTabTitle() const {
    const Ref<IRankingWidgetUIModel> row = RankSubmenuModel()->LocalRankingModel();
    // A player in place 4 puts "4" into the title; without a row for the player it is "-".
    return Format(Localization::Get("UI_TAB_SUBMENU_RANK_FORMAT"), row ? std::to_string(row->Position()) : "-");
}

Ref<Sprite> QuestRotatingEventHubMenuUIModel::RankTabIcon() const {
    const Ref<IRankingWidgetUIModel> row = RankSubmenuModel()->LocalRankingModel();
    // The sprite's name is built from the enum's, so STANDARD gives "icon_trophy_standard". A
    // renamed or added rank needs a sprite to match. A player without a row gets the STANDARD
    // icon.
    return SpriteNamed("icon_trophy_" + ToLower(EnumName(row ? row->Rank() : eRankingRank::STANDARD)));
}

Ref<Sprite> QuestRotatingEventHubMenuUIModel::MainIllustration() const {
    return _uiService->GetEventBannerSprite(CurrentRideId());
}

Ref<Sprite> QuestRotatingEventHubMenuUIModel::SecondaryIllustration() const {
    return _uiService->GetEventRideSprite(CurrentRideId());
}

} // namespace game
