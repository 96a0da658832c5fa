/*
 * Fills in the rewards that are paid out as a currency or resource. A plain resource looks up its
 * icon and name once its service has been injected, while the two conversion rewards swap the
 * prize's own id and amount for the converted ones in their constructors. Their descriptions then
 * tell how many spare tokens were exchanged.
 */
#include "game/features/rewards/ui/models/ResourceRewardUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(ResourceRewardUIModel) {
    INJECT(_resourcesUIService);
}

void ResourceRewardUIModel::OnInject() {
    // The base constructor took _id from the prize's json, so that text has to name a resource.
    const eResource resource = ResourceUtils::ToResource(_id);
    _icon = _resourcesUIService->GetResourceGroupIcon(resource);
    _name = _resourcesUIService->GetResourceName(resource);
}

ExtraMoneyRewardUIModel::ExtraMoneyRewardUIModel(const Ref<GachaPrizesModel>& prize)
    : RewardUIModel(prize, eRewardType::EXTRA_MONEY) {
    // The order matters: this call also sets _id from the prize, and the next line replaces it
    // with money.
    TakeConvertedAmount();
    _id = CurrencyIds::Money;
}

std::string ExtraMoneyRewardUIModel::Description() const {
    // The prize type is part of the text key, so each type converted to money needs its own text.
    // The number is the tokens given up, not the money: 12 spare tokens paid with 500 show 500 as
    // the amount and 12 here.
    return Localization::GetFormatted("UI_EXTRA_MONEY_CONVERTED_" + std::string(EnumName(_prize->Type())),
                                      NumberUtils::ToReadableValue(_prize->extraTokens));
}

ExtraCollectibleRecyclePointsRewardUIModel::ExtraCollectibleRecyclePointsRewardUIModel(
    const Ref<GachaPrizesModel>& prize)
    : RewardUIModel(prize, eRewardType::EXTRA_RESOURCE) {
    TakeConvertedAmount();
}

std::string ExtraCollectibleRecyclePointsRewardUIModel::Description() const {
    return Localization::GetFormatted("UI_EXTRA_COLLECTIBLES_CONVESION",
                                      NumberUtils::ToReadableValue(_prize->extraTokens));
}

} // namespace game
