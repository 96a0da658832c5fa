/*
 * Works out what depends on the kind of generator: its product index and template, the car park's
 * extras, an entrance's pace and ticket price, and the time in a toilet stall. Entrances and
 * toilets read the production of their level as visitors a minute, and divide a minute by it to
 * get seconds. The car park's extras share one lookup, which gives 0 for other kinds.
 */
#include "game/park/generators/model/GeneratorModelCommon.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/generators/model/GeneratorSalaryPriceService.h"
#include "game/park/generators/model/PriceFormulas.h"

namespace game {

namespace {

constexpr int LevelsPerEntranceTier = 10;
constexpr int LastEntranceTier = 9;

} // namespace

GeneratorModelCommon::GeneratorModelCommon(const Ref<GeneratorStaticModelCommon>& staticModel,
                                           const Ref<IslandModel>& island)
    : GeneratorModelBase(staticModel, island), _record(staticModel) {}

int GeneratorModelCommon::FindIndexForLevel(int level) const {
    if (IsEntrance()) {
        // Integer division makes steps of ten levels: 9 gives 0, 10 gives 1, and 120 gives 12,
        // which is cut to 9.
        return Clamp(level / LevelsPerEntranceTier, 0, LastEntranceTier);
    }
    return IsAttractionRide() ? FindTierIndexForLevel(level) : 0;
}

std::string GeneratorModelCommon::CurrentLevelTemplate() const {
    // An empty plot keeps the ordinary template, even if its record is premium.
    const bool looksPremium = IsPremium() && IsBuilt() && (IsAttractionRide() || IsEntrance());
    return ArrayUtils::SafeGet(_record->visual_level_prefab, 0) + (looksPremium ? PREMIUM_TEMPLATE_SUFIX : "") +
           std::to_string(VisualStage());
}

float GeneratorModelCommon::ParkingProgress() const {
    return static_cast<float>(TotalEmployees()) / static_cast<float>(ParkingMaxLevel());
}

float GeneratorModelCommon::GetCamerasBonus() const {
    return static_cast<float>(GetParkingExtra(eSalaryPriceType::CAMERA_BONUS, false));
}

float GeneratorModelCommon::GetSecurityBonus() const {
    return static_cast<float>(GetParkingExtra(eSalaryPriceType::SECURITY_BONUS, false));
}

double GeneratorModelCommon::GetCamerasPrice() const {
    return GetParkingExtra(eSalaryPriceType::CAMERAS_PRICE, true);
}

double GeneratorModelCommon::GetSecurityPrice() const {
    return static_cast<float>(GetParkingExtra(eSalaryPriceType::SECURITY_PRICE, true));
}

double GeneratorModelCommon::GetParkingExtra(eSalaryPriceType entry, bool applyCostMultiplier) const {
    // The enum's value is the position in `salary_price`, so its order must match the table's.
    const int index = static_cast<int>(entry);
    if (!IsParking() || !_record->salary_price.HasIndex(index)) {
        return 0;
    }
    return _salaryPriceService->GetSalaryPrice(index, *_record, *island, applyCostMultiplier);
}

double GeneratorModelCommon::GetCurrentPeopleProduction() const {
    // The research multiplier and the global bonus are added, not multiplied: 1.5 and 0.25 make
    // 1.75, so a production of 8 becomes 14 visitors a minute.
    const double speed = _premiumResearchSystem->GetResearchMultiplier(eResearchType::CASHIER_SPEED_MULT) +
                         _bonusesSystem->GetGlobalBonus(BonusesConstants::CHECKOUT_SPEED_BONUS);
    return speed * GetCurrentProductionForLevel(Level());
}

float GeneratorModelCommon::CalculateEntranceDuration() const {
    return TimeUtils::SECONDS_IN_MINUTE / static_cast<float>(GetCurrentPeopleProduction());
}

double GeneratorModelCommon::GetTicketCost(int zonesBuilt, const Multipliers& config) const {
    const float boosters = config.draftBoosters ? _draftBoosterSystem->GetTotalBoosterMultiplier() : 1;
    // Zones are counted from 1, so the first reads entry 0. The boosters are a separate factor
    // because `GetProductionBonification` leaves them out.
    return ArrayUtils::SafeGet(_record->employee_price, zonesBuilt - 1) * GetProductionBonification(config) * boosters;
}

// Unlike an entrance's pace, this takes no research or bonus into account: a production of 20
// gives 3 seconds.
float GeneratorModelCommon::WCDurationAt(int level) const {
    return TimeUtils::SECONDS_IN_MINUTE / static_cast<float>(GetCurrentProductionForLevel(level));
}

} // namespace game
