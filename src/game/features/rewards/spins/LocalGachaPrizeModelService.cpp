/*
 * Applies prizes to the systems that keep them, and displays rewards. The two jobs are separate:
 * `AddLocalPrizes` sorts the prizes by type, changes the balances and saves, while the show
 * methods hand rewards to the UI and note gems or tokens as earned. `ShowPrize` picks the display
 * from the reward's type, and displays of a group also sum up the gems for analytics.
 */
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"

#include "engine/ui/RectTransform.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rotating_events/RotatingEventRewardType.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(LocalGachaPrizeModelService) {
    INJECT(_currenciesSystem, _managersSystem, _collectionsSystem, _uiSystem, _currencyRewards, _progressGoalsExtraData,
           _gemsProgress, _rewardsUIService, _saveSystem);
}

void LocalGachaPrizeModelService::AddLocalPrizes(const std::optional<Prizes>& prizes,
                                                 const List<std::string>& context) {
    if (!prizes) {
        return;
    }
    for (const Ref<GachaPrizesModel>& prize : *prizes) {
        switch (prize->Type()) {
        case GachaType::RESOURCES:
            TryAddLocalResource(*prize, context);
            break;
        case GachaType::GENERATOR_MANAGER:
            TryAddLocalGeneratorManager(*prize);
            break;
        case GachaType::COLLECTIBLE:
            TryAddLocalCollectible(*prize);
            break;
        // Prizes of other types change nothing here, and the loop goes on to the next one.
        default:
            break;
        }
    }
    // One save covers the whole list, and an empty list reaches it too.
    _saveSystem->Save();
}

void LocalGachaPrizeModelService::TryAddLocalResource(const GachaPrizesModel& prize, const List<std::string>& context) {
    // Gems come with the server's reply, so adding them here as well would count them twice.
    if (prize.json != RESOURCE_GEMS_TYPE_ID) {
        _currenciesSystem->Add(prize.json, prize.value, context);
    }
}

void LocalGachaPrizeModelService::TryAddLocalGeneratorManager(const GachaPrizesModel& prize) {
    // A prize for a manager that is not found is passed over, without stopping the rest of the
    // list.
    if (const Ref<IGeneratorManagerController> manager = _managersSystem->Find(prize.json)) {
        manager->AddFragments(ToInt(prize.value));
    }
}

void LocalGachaPrizeModelService::TryAddLocalCollectible(const GachaPrizesModel& prize) {
    _collectionsSystem->AddCollectible(prize.json, ToInt(prize.value));
}

void LocalGachaPrizeModelService::ShowPrizes(const Prizes& prizes) {
    // This type leads to `ShowGroupPrizes`, which takes no amount, so the 0 has no effect. The
    // second argument is the id under which the gems are reported.
    ShowPrize("Gacha", "multiple_rewards", 0, prizes);
}

void LocalGachaPrizeModelService::ShowPrize(const std::string& rewardType, const std::string& prizeId, int amount,
                                            const Prizes& prizes) {
    switch (ToRewardType(rewardType)) {
    case RotatingEventRewardType::Gems:
        ShowFlyingCurrency(RESOURCE_GEMS_TYPE_ID, amount);
        SendGemsAnalytics(prizeId, amount);
        break;
    case RotatingEventRewardType::RESOURCES:
        ShowFlyingCurrency(prizeId, amount);
        break;
    case RotatingEventRewardType::Item:
        if (!prizes.IsEmpty()) {
            _rewardsUIService->ShowRewards(prizes);
        }
        break;
    case RotatingEventRewardType::TOKEN_ENTITY:
        ShowTokens(prizeId, amount, prizes);
        break;
    case RotatingEventRewardType::Gacha:
    case RotatingEventRewardType::PremiumResearch:
        ShowGroupPrizes(prizeId, prizes);
        break;
    default:
        break;
    }
}

void LocalGachaPrizeModelService::ShowFlyingCurrency(const std::string& currencyId, int amount) {
    _currencyRewards->ShowCurrencyReward(currencyId, amount, _uiSystem->UIContainer().GetNode());
}

void LocalGachaPrizeModelService::ShowTokens(const std::string& rideId, int amount, const Prizes& prizes) {
    // With this switch on, the display rests on `prizes` alone: `amount` goes unused, and an empty
    // list shows nothing.
    if (TestABUtils::CarnivalRevamp()) {
        ShowGroupPrizes(rideId, prizes);
        return;
    }
    _uiSystem->ShowSpecialRideTokensMenu(rideId, amount);
    _progressGoalsExtraData->AddTokensEarned(amount);
}

void LocalGachaPrizeModelService::ShowGroupPrizes(const std::string& prizeId, const Prizes& prizes) {
    // Leaving here skips the report of gems as well as the display.
    if (prizes.IsEmpty()) {
        return;
    }
    _rewardsUIService->ShowRewards(prizes, {}, eRewardsMenuType::GACHA_BALL);

    // Gems are summed over the whole list and reported once: prizes of 5 gems, 300 money and 10
    // gems report 15, and a list without gems reports 0.
    int gems = 0;
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        if (prize->json == RESOURCE_GEMS_TYPE_ID) {
            gems += ToInt(prize->value);
        }
    }
    SendGemsAnalytics(prizeId, gems);
}

void LocalGachaPrizeModelService::SendGemsAnalytics(const std::string& itemId, int amount) {
    _gemsProgress->ReportGain(eGainHardCoinSource::EVENT_REWARD, itemId, amount);
}

} // namespace game
