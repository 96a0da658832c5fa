/*
 * Turns the part of a spin's prizes that the player has no use for into a resource. Each prize is
 * handled by its type: collectibles become recycle points, while fragments of managers and tokens
 * of researches become money. The prizes must have been handed out already, because the surplus is
 * worked out from what the player now owns. Pay adds the resource and writes the amounts into the
 * prize, where they can be read afterwards.
 */
#include "game/features/rewards/spins/GachaExtraMoneyUseCases.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/collections/CollectionsRepository.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/managers/GeneratorManagerStaticModel.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/eGeneratorManagerRarity.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {
namespace {

// Indexed by tier or by a manager's rarity as a number, so the order of the rarities decides what
// a fragment is worth.
const List<float> TIER_MULTIPLIERS{1, 1.5f, 2, 4};

// Done before any early return, so a prize without surplus reads as zero. Pay later takes the
// resource from the id set here.
void MarkUnconverted(GachaPrizesModel& prize, eResource convertsTo) {
    prize.convertibleResourceId = ResourceUtils::ToStaticId(convertsTo);
    prize.convertibleResourceAmount = 0;
    prize.extraTokens = 0;
}

int TokensToLastLevel(const PremiumResearchStaticModel& research, int fromLevel) {
    const List<double> tokensNeeded = research.TokensNeeded();
    int tokens = 0;
    // An entry is the price of leaving that level: from level 2 to a highest level of 4, entries 2
    // and 3 are added up. At the highest level the sum is 0.
    for (int level = fromLevel; level < research.max_level; ++level) {
        tokens += ToInt(ArrayUtils::SafeGet(tokensNeeded, level));
    }
    return tokens;
}

int FragmentsToLastLevel(const IGeneratorManagerModel& manager) {
    int fragments = 0;
    // Here the price belongs to the level being reached, so from level 3 to 5 those of levels 4
    // and 5 are added up.
    for (int level = manager.Level() + 1; level <= manager.CurrentMaxLevel(); ++level) {
        fragments += ToInt(ArrayUtils::GetByLevel(manager.RarityStaticModel()->FragmentsAmountToLevelUp(), level));
    }
    return fragments;
}

} // namespace

DESCRIBE(GachaExtraMoneyUseCases) {
    INJECT(_dynamicModel, _premiumResearchesBackup, _marketSystem, _currenciesSystem, _draftBoosterSystem,
           _managersSystem, _collectionsSystem, _premiumResearchSystem);
}

void GachaExtraMoneyUseCases::CalculateExtraResourceRewards(const List<Ref<GachaPrizesModel>>& prizes) {
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        switch (prize->Type()) {
        case GachaType::COLLECTIBLE:
            CalculateCollectibleExtraResource(*prize);
            break;
        case GachaType::GENERATOR_MANAGER:
            CalculateManagerExtraMoney(*prize);
            break;
        case GachaType::RESEARCH:
            CalculateResearchExtraMoney(*prize);
            break;
        default:
            break;
        }
    }
}

double GachaExtraMoneyUseCases::ConvertTokensToMoney(int remainingTokens, int tier) const {
    const double incomePerMinute = _marketSystem->CurrentIslandModel()->TotalProductionPerMinute();
    // A token is worth a minute of the current island's production, times its tier: 7 tokens at
    // 100 a minute in tier 1 give 100 * 7 * 1.5 = 1050.
    return incomePerMinute * remainingTokens * GetMultiplierForTier(tier);
}

double GachaExtraMoneyUseCases::ConvertCollectibleToResource(const ICollectibleModel& collectible, int amount) const {
    return static_cast<double>(amount) *
           _collectionsSystem->FindCollectibleRarity(collectible.Rarity())->RecycleValue();
}

float GachaExtraMoneyUseCases::GetMultiplierForTier(int tier) {
    return ArrayUtils::SafeGet(TIER_MULTIPLIERS, tier);
}

void GachaExtraMoneyUseCases::CalculateCollectibleExtraResource(GachaPrizesModel& prize) {
    MarkUnconverted(prize, eResource::COLLECTIBLE_RECYCLE_POINTS);
    const Ref<ICollectibleModel> collectible = _collectionsSystem->FindCollectible(prize.json);
    if (!collectible || collectible->Amount() <= 1) {
        return;
    }
    // The player always keeps one, also when the first win was of several.
    const int duplicates = std::min(ToInt(prize.value), collectible->Amount() - 1);
    Pay(prize, duplicates, ConvertCollectibleToResource(*collectible, duplicates), "COLLECTIBLE_SPIN_EXTRA_RESOURCE");
    _collectionsSystem->RemoveCollectible(prize.json, duplicates);
}

void GachaExtraMoneyUseCases::CalculateManagerExtraMoney(GachaPrizesModel& prize) {
    MarkUnconverted(prize, eResource::MONEY);
    const Ref<IGeneratorManagerController> manager = _managersSystem->Find(prize.json);
    // Only fragments beyond those needed for all remaining levels are surplus: 50 held and 42
    // needed leave 8. An unknown manager gives 0 and ends here.
    const int fragments = manager ? manager->Model()->Fragments() - FragmentsToLastLevel(*manager->Model()) : 0;
    if (fragments < 1) {
        return;
    }
    const auto rarity =
        GeneratorManagerRarityUtils::ToGeneratorManagerRarity(manager->Model()->StaticModel()->Rarity());
    Pay(prize, fragments, ConvertTokensToMoney(fragments, static_cast<int>(rarity)), "MANAGER_SPIN_EXTRA_MONEY");
    // Taking them away keeps a second prize for the same manager from being paid for the same
    // fragments.
    manager->RemoveFragments(fragments);
}

void GachaExtraMoneyUseCases::CalculateResearchExtraMoney(GachaPrizesModel& prize) {
    const Ref<PremiumResearchStaticModel> research = _premiumResearchSystem->GetResearchStaticModel(prize.json);
    const Ref<PremiumResearchDynamicModel> now = _dynamicModel->GetPremiumResearch(prize.json);
    // Below the highest level the tokens are still of use, so nothing is converted.
    if (!research || !now || now->level < research->max_level) {
        return;
    }
    if (!research->in_app.empty()) {
        return; // An upgrade is sold whole. One that arrives late may have been in the snapshot already.
    }
    const Ref<PremiumResearchDynamicModel> before = _premiumResearchesBackup->Get(prize.json);
    const int tokens = (before ? before->tokens : 0) + ToInt(prize.value);
    // The surplus is counted from the state before the win. With level 2 and 5 tokens then, a
    // prize of 20, and 18 needed to the last level, 25 - 18 = 7 are spare. Without a backup the
    // count starts at level 0 with no tokens.
    const int spareTokens = tokens - TokensToLastLevel(*research, before ? before->level : 0);
    const double money =
        ConvertTokensToMoney(spareTokens, research->tier) * _draftBoosterSystem->GetTotalBoosterMultiplier();
    prize.convertibleResourceId = CurrencyIds::Money;
    Pay(prize, spareTokens, money, "RESEARCH_SPIN_EXTRA_MONEY");
}

void GachaExtraMoneyUseCases::Pay(GachaPrizesModel& prize, int extraTokens, double amount, const char* reason) {
    _currenciesSystem->Add(prize.convertibleResourceId, amount, {reason}, {}, false, prize.json);
    prize.convertibleResourceAmount = amount;
    prize.extraTokens = extraTokens;
}

} // namespace game
