/*
 * Speeds up all built buildings of one kind for a limited time, while the subclasses say which
 * kind, what counts as crowded and, if need be, how long. Until a boost starts, Tick leaves the
 * waiting to TimedBooster. Boost sets the remaining time, which also serves as the active flag,
 * and Tick then counts it down and announces the end.
 */
#include "game/features/boosters/GeneratorBoosterBaseSystem.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/boosters/BoosterEvents.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

// The shortest queues that are worth an offer.
constexpr int CrowdedRideQueue = 6;
constexpr int CrowdedEntranceQueue = 4;

} // namespace

void GeneratorBoosterBaseSystem::Initialize() {
    _record = FindFirstRecord();
    _remainingTime = 0;
    StartWaiting(_record ? static_cast<float>(_record->max_delay) : 0);
}

void GeneratorBoosterBaseSystem::Tick(float deltaTime) {
    if (!IsBoosterActive()) {
        TimedBooster::Tick(deltaTime);
        return;
    }
    _remainingTime = std::max(0.0f, _remainingTime - deltaTime);
    // True only in the tick that uses up the time, since later ones return above; the end is thus
    // announced once.
    if (!IsBoosterActive()) {
        _messageBus->Notify(BoosterFinishedEvent{BoosterType()});
    }
}

bool GeneratorBoosterBaseSystem::CanBoost() const {
    // One crowded building is enough for the offer, though the boost goes to all of the kind.
    return TimedBooster::CanBoost() &&
           GetBuiltGenerators().Any([this](const Ref<GeneratorModelBase>& generator) { return IsCrowded(*generator); });
}

void GeneratorBoosterBaseSystem::Boost() {
    // GetBoostDuration reads the record, so it must not be reached without one.
    if (!_record) {
        return;
    }
    // Set before the start is announced, so that listeners already find the booster active.
    _remainingTime = GetBoostDuration();
    PrepareForNextBoost();
    BoostImplementation();
    _messageBus->Notify(BoosterStartedEvent{BoosterType()});
    SendAnalytics("Video Watched");
}

List<Ref<GeneratorModelBase>> GeneratorBoosterBaseSystem::GetBuiltGenerators() const {
    return _marketSystem->CurrentIslandModel()->zones.Values().Where(
        [this](const Ref<GeneratorModelBase>& generator) { return generator->IsBuilt() && IsOfItsKind(*generator); });
}

void GeneratorBoosterBaseSystem::BoostImplementation() {
    for (const Ref<GeneratorModelBase>& generator : GetBuiltGenerators()) {
        // A building without a controller is passed over, and the others still get their boost.
        if (const Ref<GeneratorControllerBase> controller = _marketSystem->FindController(generator->id)) {
            controller->StartBoost(GetBoostDuration());
        }
    }
}

REGISTER(ShopsBoosterSystem);

bool ShopsBoosterSystem::IsOfItsKind(const GeneratorModelBase& generator) const {
    return generator.IsAttractionRide();
}

bool ShopsBoosterSystem::IsCrowded(const GeneratorModelBase& generator) const {
    return generator.peopleQueue.Count() >= CrowdedRideQueue;
}

DESCRIBE(CheckoutsBoosterSystem) {
    INJECT(_researchesSystem);
}

bool CheckoutsBoosterSystem::IsOfItsKind(const GeneratorModelBase& generator) const {
    return generator.IsEntrance();
}

bool CheckoutsBoosterSystem::IsCrowded(const GeneratorModelBase& generator) const {
    // The cast throws on a model of another type. CanBoost asks this only of buildings that
    // IsOfItsKind has let through, which here are entrances.
    return dynamic_cast<const GeneratorModelCommon&>(generator).entranceQueue.Count() >= CrowdedEntranceQueue;
}

float CheckoutsBoosterSystem::GetBoostDuration() const {
    // The bonus is a fraction added to 1: a base of 60 seconds with a bonus of 0.25 lasts 75.
    return GeneratorBoosterBaseSystem::GetBoostDuration() *
           (1 + _researchesSystem->GetResearchBonus(ResearchesConstants::BONUS_QUEUE_SPEED));
}

} // namespace game
