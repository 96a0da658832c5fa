/*
 * Turns an item from the static tables into what the reward widget shows. Injection finds the item
 * by id, takes its icon and time, and then lets the type string choose the kind, the name and the
 * extra text.
 */
#include "game/features/rewards/ui/models/ItemRewardUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {
namespace {

constexpr int TimeUnitsShown = 2;

} // namespace

DESCRIBE(ItemRewardUIModel) {
    INJECT(_staticModel, _staticModelProvider, _marketSystem);
}

void ItemRewardUIModel::OnInject() {
    const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(_id);
    // An unknown id leaves the defaults in place: no time, no extra text, and the kind that the
    // field starts with.
    if (!item) {
        return;
    }
    _icon = _assetProvider->ProvideResourceByName(item->iconName);
    // Has to be set before SetKind, which formats this time into the extra text.
    _timeAmount = item->timeAmount;
    if (item->type == "TimeWarp") {
        SetKind(eItemType::TIME_WARP, "UI_GACHA_ITEM_TIMEWARP_NAME");
    } else if (item->type == "DraftBooster") {
        SetKind(eItemType::BOOSTER, "UI_GACHA_ITEM_BOOSTER_NAME");
    } else if (item->type == "Booster") {
        SetKind(eItemType::PARK_BOOSTER, "UI_GACHA_ITEM_BOOSTER_NAME");
        // Comes after SetKind on purpose: it replaces the time text with the bonus range, and in
        // the other order the range would be lost.
        _extraInfo = UIGalvoraBoosterModel(item, _staticModelProvider->GetBooster(_id)).BonusRangeText();
    } else if (item->type == "noads_temporal") {
        SetKind(eItemType::NO_ADS, "UI_NO_ADS_TEMP");
    }
}

// Both booster kinds share one name key, so only the item type tells them apart.
void ItemRewardUIModel::SetKind(eItemType itemType, const char* nameKey) {
    _itemType = itemType;
    _name = Localization::Get(nameKey);
    _extraInfo = ToShortReadableTime(_timeAmount, TimeUnitsShown);
}

bool ItemRewardUIModel::IsCurrentIslandEvent() const {
    return _marketSystem->IsCurrentIslandEventIsland();
}

} // namespace game
