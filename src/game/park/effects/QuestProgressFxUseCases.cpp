/*
 * Shows progress on a quest as icons that fly from a place in the park to the quest's card.
 * Progress that comes while a menu is open or a build animation runs is summed for each quest, and
 * `TryShowCache` plays it later. The class listens to its own flights: it holds the amount back in
 * the resources cache when a flight starts and releases it share by share as fragments land. The
 * quest's id travels as the animation's id, which is how the callbacks know the card to refresh.
 */
#include "game/park/effects/QuestProgressFxUseCases.h"

#include "game/boot/park/GameplaySystem.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/hud/MainMenu.h"
#include "game/park/effects/CurrencyRewardPointsService.h"
#include "game/park/effects/CurrencyRewardsService.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/generators/views/GeneratorQueueVisualModel.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/parking/ParkingUsageDisplayer.h"
#include "game/park/visitors/vans/MoneyVanSystem.h"
#include "game/park/visitors/vans/MoneyVanView.h"
#include "game/ui/GalvoraUISystem.h"

#include <utility>

namespace game {

namespace {

// Passed where a currency type is expected, so quest progress uses the same animations as rewards.
constexpr const char* QuestProgress = "quest_progress";

} // namespace

DESCRIBE(QuestProgressFxUseCases) {
    INJECT(_pointsService, _rewardsService, _uiSystem, _gameplaySystem, _resourcesCache, _questsHelper, _marketSystem,
           _moneyVanSystem);
}

// Progress reported while the gameplay isn't running is dropped, neither played nor stored.
void QuestProgressFxUseCases::ShowQuestProgressFx(const std::string& questId, double amount) {
    if (!_gameplaySystem->IsRunning()) {
        return;
    }
    if (!_uiSystem->HasMenuVisible() && !_marketSystem->IsBuildAnimationOn()) {
        Play(questId, amount);
        return;
    }
    if (!_cachedEffects) {
        _cachedEffects.emplace();
    }
    // Several reports for one quest merge into one flight: 2 and then 3 are played as 5.
    _cachedEffects->GetOrAdd(questId) += amount;
}

// Checks for a build animation but not for an open menu, so the caller must pick a moment when the
// cards can be seen.
void QuestProgressFxUseCases::TryShowCache() {
    if (_marketSystem->IsBuildAnimationOn()) {
        return;
    }
    if (!_cachedEffects) {
        _uiSystem->GetMainMenu().RefreshQuestsBoard();
        return;
    }
    // The map is emptied before the first flight, so an effect stored during the loop goes into
    // the new map and can't disturb the iteration.
    for (const auto& [questId, amount] : std::exchange(*_cachedEffects, {})) {
        Play(questId, amount);
    }
}

// An amount that the caller has held back already must not be added again, or it would be counted
// twice. `Play` turns the delay off, so the flights started here take this branch.
void QuestProgressFxUseCases::OnAnimationStarted(ICurrencyRewardAnimation& animation) {
    if (!animation.IsAppearanceDelayed()) {
        _resourcesCache->AddCacheAmount(animation.Id(), animation.Amount());
        RefreshCard(animation.Id());
    }
}

// The shares add up to what was held back. For 60 in 25 fragments, the first 24 release 2 each and
// the last releases the remaining 12.
void QuestProgressFxUseCases::OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation,
                                                                int fragmentIndex) {
    _resourcesCache->ReleaseAmount(animation.Id(), animation.GetCurrencyAmountInFragment(fragmentIndex));
    RefreshCard(animation.Id());
}

void QuestProgressFxUseCases::Play(const std::string& questId, double amount) {
    const Ref<Node> card = _uiSystem->GetMainMenu().GetQuestProgressPosition(questId);
    const Ref<Node> origin = FindOrigin(questId);
    // With nowhere to fly from or to, the card is brought up to date at once, without a flight.
    if (!card || !origin) {
        RefreshCard(questId);
        return;
    }
    const auto animation = _rewardsService->CreateAnimation(QuestProgress, EnumName(EAnimationType::Default), true);
    if (!animation) {
        return;
    }
    // The id and the listener must be set before `Play`, because `OnAnimationStarted` reads the id
    // to find the quest.
    animation->SetId(questId);
    animation->SetIsAppearanceDelayed(false);
    // Rounds up, so that a fraction such as 0.4 still gets one icon; 3 gives 3 icons and 60 is cut
    // to 25.
    animation->SetFragmentsCount(std::min(CeilToInt(amount), CurrencyRewardAmountsService::MaxFragments));
    animation->AddListener(*this);
    animation->Play(amount, _pointsService->CreateOriginPoint(_pointsService->ScopeOf(*origin), *origin),
                    _pointsService->CreateTargetPoint(ECurrencyRewardPointScope::Ui, *card), false);
}

// Each kind of place has its own way to a node, and each may come back empty, for example when the
// generator has no view. `Play` then skips the flight.
Ref<Node> QuestProgressFxUseCases::FindOrigin(const std::string& questId) const {
    const Ref<MarketQuestStaticModel> quest = _questsHelper->GetTemplateOfQuest(questId);
    if (!quest) {
        return nullptr;
    }
    const std::string& place = quest->navigationType;
    if (place == "GENERATOR" || place == "BUILD") {
        const Ref<GeneratorViewBase> view = _marketSystem->FindView(quest->navigationId);
        return view ? view->GetAnimationPosition() : nullptr;
    }
    if (place == "PARKING") {
        const auto parking = _marketSystem->parkingController(); // None while the island changes.
        const Ref<ParkingUsageDisplayer> display = parking ? parking->UsageDisplayer() : nullptr;
        return display ? Ref<Node>(display->GetNode()) : nullptr;
    }
    // Uses the van that was clicked last, not one named by the quest.
    if (place == "FOODTRUCK") {
        const Ref<MoneyVanView> van = _moneyVanSystem->LastMoneyVanClicked();
        return van ? van->VisualElement() : nullptr;
    }
    return place == "TICKETS" ? FindTicketOffice(quest->navigationId) : nullptr;
}

// Prefers the ticket position of the current queue, and falls back on the generator's own node
// when there is no queue or it has no such position.
Ref<Node> QuestProgressFxUseCases::FindTicketOffice(const std::string& generatorId) const {
    const Ref<GeneratorViewBase> view = _marketSystem->FindView(generatorId);
    if (!view) {
        return nullptr;
    }
    const Ref<GeneratorQueueVisualModel> queue = view->GetCurrentQueue();
    return queue && queue->ticketPosition ? queue->ticketPosition : Ref<Node>(view->GetNode());
}

void QuestProgressFxUseCases::RefreshCard(const std::string& questId) {
    _uiSystem->GetMainMenu().RefreshQuestWidget(questId);
}

} // namespace game
