/*
 * Turns a day and its rewards into titles, sprites and texts for the widgets. The day's model
 * passes its state on from the prize, while the reward's model chooses the amount's text and icon
 * by the reward's type.
 */
#include "game/features/daily_prizes/ui/DailyPrizeWidgetModel.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/daily_prizes/DailyPrize.h"

namespace game {

DESCRIBE(DailyPrizeRewardWidgetModel) {
    INJECT(_assetProvider);
}

Ref<Sprite> DailyPrizeRewardWidgetModel::Icon() const {
    return _assetProvider->ProvideResourceByName(_reward.icon);
}

Ref<Sprite> DailyPrizeRewardWidgetModel::AmountIcon() const {
    const std::string name = UIDailyPrizesUseCasesConstants::REWARD_AMOUNT_ICONS.GetOr(_reward.type);
    // A type missing from the map gives an empty name, and then no resource is asked for.
    return name.empty() ? nullptr : _assetProvider->ProvideResourceByName(name);
}

std::string DailyPrizeRewardWidgetModel::Amount() const {
    using Constants = UIDailyPrizesUseCasesConstants;
    const std::string& type = _reward.type;
    // These three are plain counts, so the value is shown just as it is written.
    if (type == Constants::REWARD_TYPE_GEMS || type == Constants::REWARD_TYPE_DISCOVERY ||
        type == Constants::REWARD_TYPE_TICKETS) {
        return _reward.value;
    }
    if (type == Constants::REWARD_TYPE_BOOSTER || type == Constants::REWARD_TYPE_TIMEWARP) {
        // The value is a length of time. Text that isn't a number counts as 0.
        return ToShortReadableTime(ParseInt(_reward.value).value_or(0), 1);
    }
    if (type == Constants::REWARD_TYPE_GACHA) {
        // Here the value is a localization key, not a number, and the text found under it is
        // filled in with 1.
        return Format(Localization::Get(_reward.value, Constants::UI_LANGUAGE_SHEET), "1");
    }
    // Other types show no amount.
    return {};
}

std::string DailyPrizeWidgetModel::Title() const {
    return Format(Localization::Get(UIDailyPrizesUseCasesConstants::DAY_X_LANGUAGE_KEY,
                                    UIDailyPrizesUseCasesConstants::COMMON_LANGUAGE_SHEET),
                  _prize->RewardOnDay());
}

bool DailyPrizeWidgetModel::CanBeClaimed() const {
    return _prize->CanBeClaimed();
}

bool DailyPrizeWidgetModel::Claimed() const {
    return _prize->Claimed();
}

List<Ref<IDailyPrizeRewardWidgetModel>> DailyPrizeWidgetModel::Rewards() const {
    return _rewards;
}

} // namespace game
