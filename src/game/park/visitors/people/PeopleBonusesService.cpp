/*
 * Keeps one visitor's bonuses as local entries in the shared bonuses system, under an owner id
 * built from the visitor's id. A token ride's fan bonuses are copied in there, and a list here
 * counts how many uses each has left. The getters read only the bonuses system, so a bonus that
 * ends has to be removed from there as well as from the list.
 */
#include "game/park/visitors/people/PeopleBonusesService.h"

#include "engine/core/locale/Format.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/generators/bonuses/GeneratorBonusModel.h"
#include "game/park/generators/bonuses/IGeneratorBonusesService.h"
#include "game/park/generators/model/GeneratorModelToken.h"
#include "game/park/globals/IGlobalsSystem.h"
#include "game/park/visitors/people/PeopleModel.h"

namespace game {
namespace {

// Only a ride's bonuses with this local owner are passed on to the visitor.
constexpr const char* FanOwner = "FAN";

/// From this many rides on, the next is at least the third.
constexpr int RidesBeforeThird = 2;

} // namespace

// An unlimited bonus stays at -1 and so never reaches the 0 that removes it.
void PeopleBonusModel::UseBonus() {
    if (HasLimitedUses()) {
        --RemainingUses;
    }
}

DESCRIBE(PeopleBonusesService) {
    INJECT(_bonusesSystem, _globalsSystem);
}

// A visitor with id 7 gets the owner id PEOPLE_7, fixed for the life of this service.
PeopleBonusesService::PeopleBonusesService(const Ref<PeopleModel>& people)
    : _people(people), _uniqueId(Format(PEOPLE_ID_FORMAT, std::to_string(people->id))) {}

void PeopleBonusesService::AddBonusesFromGenerator(const GeneratorModelBase& generator) {
    const auto* tokenRide = dynamic_cast<const GeneratorModelToken*>(&generator);
    // The cast gives null for a ride of another type, which then adds nothing.
    if (!tokenRide || !tokenRide->BonusesService()) {
        return;
    }
    for (const Ref<GeneratorBonusModel>& bonus : tokenRide->BonusesService()->Bonuses()) {
        if (bonus->LocalOwner() == FanOwner && bonus->Scope() == eBonusScope::LOCAL && bonus->IsBonusActive()) {
            AddAsLocalBonus(generator.id, bonus->ID(), bonus->Value());
        }
    }
}

void PeopleBonusesService::AddAsLocalBonus(const std::string& sourceId, const std::string& bonusId, float value) {
    _bonusesSystem->UpdateLocalBonus(_uniqueId, bonusId, sourceId, value);
    const int uses =
        _globalsSystem->GetInt(Format(BonusesConstants::BONUSES_USES_FORMAT, bonusId), PeopleBonusModel::UnlimitedUses);
    _bonuses.Add({bonusId, _uniqueId, sourceId, uses});
}

void PeopleBonusesService::RemoveUseFromLimitedBonuses() {
    for (PeopleBonusModel& bonus : _bonuses) {
        bonus.UseBonus();
        // A bonus with one use left drops to 0 and loses its effect here. Its list entry goes only
        // after the loop, so that the list does not change while it is walked.
        if (bonus.RemainingUses == 0) {
            _bonusesSystem->RemoveLocalBonus(bonus._ownerId, bonus._bonusId, bonus._sourceId);
        }
    }
    _bonuses.RemoveAll([](const PeopleBonusModel& bonus) { return bonus.RemainingUses == 0; });
}

void PeopleBonusesService::RemoveAllBonuses() {
    _bonusesSystem->RemoveAllLocalBonuses(_uniqueId);
    _bonuses.Clear();
}

float PeopleBonusesService::GetMovementSpeedBonus() const {
    return _bonusesSystem->GetLocalBonus(_uniqueId, BonusesConstants::PEOPLE_SPEED_MULTIPLIER_BONUS_ID);
}

// With 0 visited zones the first-ride bonus counts, with 1 neither does, and from 2 on the
// third-ride bonus counts for each further ride. The visitor's own two bonuses are added to it,
// not multiplied.
float PeopleBonusesService::GetTicketPriceBonus() const {
    float bonus = 0;
    if (_people->totalVisitedZones == 0) {
        bonus = _bonusesSystem->GetGlobalBonus(BonusesConstants::FIRST_SHOP_TICKET_MULTIPLIER_BONUS_ID);
    } else if (_people->totalVisitedZones >= RidesBeforeThird) {
        bonus = _bonusesSystem->GetGlobalBonus(BonusesConstants::THIRD_SHOP_TICKET_MULTIPLIER_BONUS_ID);
    }
    return bonus +
           _bonusesSystem->GetLocalBonus(_uniqueId, BonusesConstants::GENERAL_TICKET_PRICE_MULTIPLIER_BONUS_ID) +
           _bonusesSystem->GetLocalBonus(_uniqueId, BonusesConstants::LIMITED_TICKET_PRICE_MULTIPLIER_BONUS_ID);
}

DESCRIBE(PeopleBonusesServiceFactory) {
    INJECT(_container);
}

Ref<IPeopleBonusesService> PeopleBonusesServiceFactory::Create(const Ref<PeopleModel>& people) {
    return _container->Create<PeopleBonusesService>(people);
}

} // namespace game
