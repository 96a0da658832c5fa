/*
 * Holds the values that reward widgets read, either handed in whole or taken from a server prize.
 * A model made from a prize starts with id, amount and label only; the icon stays null and the
 * name empty until a derived class fills them in. A derived class may also switch the model to the
 * converted payment.
 */
#include "game/features/rewards/ui/models/RewardUIModel.h"

#include "game/base/services/assets/IAssetProvider.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

CustomRewardUIModel::CustomRewardUIModel(std::string id, eRewardType type, Ref<Sprite> icon, std::string name,
                                         std::string amountLabel, double amount)
    : _id(std::move(id)),
      _type(type),
      _icon(std::move(icon)),
      _name(std::move(name)),
      _amountLabel(std::move(amountLabel)),
      _amount(amount) {}

MultipleDescRewardUIModel::MultipleDescRewardUIModel(std::string id, eRewardType type, Ref<Sprite> icon,
                                                     std::string name, List<std::string> descriptions,
                                                     std::string amountLabel, double amount)
    : CustomRewardUIModel(std::move(id), type, std::move(icon), std::move(name), std::move(amountLabel), amount),
      _descriptions(std::move(descriptions)) {}

DESCRIBE(RewardUIModel) {
    INJECT(_assetProvider);
}

// The prize is read while the base is being built, so it must not be null. It is kept as well,
// because derived classes read further values from it later.
RewardUIModel::RewardUIModel(const Ref<GachaPrizesModel>& prize, eRewardType type)
    : CustomRewardUIModel(prize->json, type, nullptr, {}, NumberUtils::ToReadableValue(prize->value), prize->value),
      _prize(prize) {}

void RewardUIModel::TakeConvertedAmount() {
    _id = _prize->convertibleResourceId;
    _amount = _prize->convertibleResourceAmount;
    // The label was made from the prize's value in the constructor and does not follow _amount, so
    // it is made again here.
    _amountLabel = NumberUtils::ToReadableValue(_amount);
}

} // namespace game
