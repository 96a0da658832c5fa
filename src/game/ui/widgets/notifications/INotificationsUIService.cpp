/*
 * Turns the id of an item just used into a banner on the HUD. The item is looked up in the game's
 * table, the time it grants is put into words, the texts are fetched by localisation keys, and the
 * finished model goes to the controller that owns the banner. Ids that the table lacks, and items
 * of other types, end without a banner. Nothing is kept between calls: waiting in line is that
 * controller's work.
 */
#include "game/ui/widgets/notifications/INotificationsUIService.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(INotificationsUIService, NotificationsUIService);

NotificationWidgetModel::NotificationWidgetModel(Ref<Sprite> icon, std::string title, std::string description,
                                                 int showDuration)
    : _icon(std::move(icon)),
      _title(std::move(title)),
      _description(std::move(description)),
      _showDuration(showDuration) {}

DESCRIBE(NotificationsUIService) {
    INJECT(_draftBoosterSystem, _assetProvider, _gameStaticModel, _uiSystem);
}

Ref<Sprite> NotificationWidgetModel::Icon() const {
    return _icon;
}

void NotificationsUIService::ShowItemUsedNotification(const std::string& itemId, int duration) {
    const Ref<GalvoraItemStaticModel> item = _gameStaticModel->GetItem(itemId);
    if (!item) {
        return;
    }
    if (item->type == "noads_temporal") {
        const std::string time = ToLongReadableTime(item->timeAmount);
        // The keys follow from the item's type: `noads_temporal` gives
        // `UI_NOADS_TEMPORAL_NOTIFICATION_TITLE` and the same with `DESC`. Changing the type
        // string therefore means changing the localisation keys too.
        const std::string prefix = "UI_" + ToUpper(item->type) + "_NOTIFICATION_";
        Show(*item, Localization::Get(prefix + "TITLE"), Localization::GetFormatted(prefix + "DESC", time), duration);
    } else if (const Ref<DraftBoosterStaticModel> booster = _gameStaticModel->draftBoostersConfig.GetOr(itemId);
               booster && item->type == "DraftBooster") {
        // Here the time comes from the booster system, not straight from the item's `timeAmount`
        // as above. The multiplier comes from the booster's own entry, found under the item's id.
        const std::string time = ToLongReadableTime(_draftBoosterSystem->SecondsOf(*item), 2);
        Show(*item, Localization::Get("UI_BOOSTER_ACTIVED"),
             Localization::GetFormatted("UI_BOOSTER_DESC_2", booster->booster_multiplier, time), duration);
    }
}

void NotificationsUIService::Show(const GalvoraItemStaticModel& item, const std::string& title,
                                  const std::string& description, int duration) {
    const Ref<Sprite> icon = _assetProvider->ProvideResourceByName(item.iconName);
    _uiSystem->GetNotificationsWidgetController().ShowNotification(
        New<NotificationWidgetModel>(icon, title, description, duration));
}

} // namespace game
