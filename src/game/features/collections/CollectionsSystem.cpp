/*
 * Keeps one controller per collection, in a map keyed by static id, and routes figures, claims,
 * resets and saves to them. Initialize builds the controllers from the repository and has to run
 * before LoadPersistentData, which only fills controllers that already exist. Tick compares the
 * server's time with the stored reset time and empties the collections once it is reached. A claim
 * goes out to the claim service and is marked as paid only in the callback; until the answer comes
 * it is held as pending, which the CanClaim methods check.
 */
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/collections/CollectionController.h"
#include "game/features/collections/CollectionsClaimService.h"
#include "game/features/collections/CollectionsEventsEmitter.h"
#include "game/features/collections/CollectionsRepository.h"
#include "game/features/collections/CollectionsResetConditionsService.h"
#include "game/features/collections/CollectionsUseCases.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/park/common/ParkEvents.h"

namespace game {

class CollectionsSystem : public ICollectionsSystem {
public:
    static void Describe(Type<CollectionsSystem>& type);

    void Initialize() override;
    void Tick(float deltaTime) override;
    void Dispose() override;

    List<Ref<ICollectionController>> Collections() const override;
    Ref<ICollectionController> Find(const std::string& collectionId) const override {
        return collections.GetOr(collectionId);
    }
    Ref<ICollectionController> FindByCollectible(const std::string& collectibleId) const override;
    Ref<ICollectibleModel> FindCollectible(const std::string& collectibleId) const override;
    Ref<ICollectibleRarityStaticModel> FindCollectibleRarity(const std::string& rarity) const override {
        return _repository->GetCollectibleRarityStaticModel(rarity);
    }
    Ref<ICollectionSettingsStaticModel> FindSettings() const override {
        // One settings record, under this fixed id, serves all the collections together.
        return _repository->GetCollectionSettingsStaticModel("DEFAULT");
    }

    void AddCollectible(const std::string& collectibleId, int amount) override;
    void RemoveCollectible(const std::string& collectibleId, int amount) override;
    void ResetCollections() override;

    bool CanClaimCollectionReward(const std::string& collectionId) const override;
    bool CanClaimAnyReward() const override;
    void ClaimCollectionReward(const std::string& collectionId) override;
    bool HasClaimedFinalReward() const override { return _hasClaimedFinalReward; }
    bool CanClaimFinalReward() const override;
    void ClaimFinalReward() override;

    Ref<CollectionsPersistentModel> GeneratePersistentData() override;
    void LoadPersistentData(const Ref<CollectionsPersistentModel>& record) override;

private:
    // The first controller whose HasCollectible accepts the figure, or an empty Ref. Adding,
    // removing and looking up a figure all go through it.
    Ref<CollectionController> HolderOf(const std::string& collectibleId) const;
    // Runs for whichever menu was closed; the check inside ClaimFinalReward turns away the calls
    // that come too early or after the reward was paid.
    void OnMenuClosed(const MenuClosedEvent& event) { ClaimFinalReward(); }

    Inject<Container> _container;
    Inject<ICollectionsRepository> _repository;
    Inject<ICollectionsEventsEmitter> _eventsEmitter;
    Inject<ICollectionsClaimService> _claimService;
    Inject<ICollectionsResetConditionsService> _resetConditions;
    Inject<IMessageBus> _messageBus;

    Map<std::string, Ref<CollectionController>> collections;
    // In the server's seconds. It is 0 after Initialize, until a save is loaded or a reset sets
    // it.
    int nextResetTime = 0;
    bool _hasClaimedFinalReward = false;
    // Ids of the collections whose claim has no answer yet. Initialize does not clear it, so a
    // claim sent before a reload still blocks a second one afterwards.
    List<std::string> _pendingClaims;
    bool _isFinalClaimPending = false;
};

namespace {

struct CollectionsDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<ICollectionsSystem>().To<CollectionsSystem>(); }
};

struct CollectionsServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<ICollectionsEventsEmitter>().To<CollectionsEventsEmitter>();
        container.Bind<ICollectionsRepository>().To<CollectionsRepository>();
        container.Bind<ICollectionsClaimService>().To<CollectionsClaimService>();
        container.Bind<ICollectionsResetConditionsService>().To<CollectionsResetConditionsService>();
    }
};

struct CollectionsUseCasesInstaller {
    static void InstallBindings(Container& container) { container.Bind<CollectionsUseCases>(); }
};

} // namespace

void CollectionsModuleInstaller::InstallBindings(Container& container) {
    container.Install<CollectionsDomainInstaller>();
    container.Install<CollectionsServicesInstaller>();
    container.Install<CollectionsUseCasesInstaller>();
}

DESCRIBE(CollectiblePersistentModel) {
    FIELDS(id, amount);
}

DESCRIBE(CollectionPersistentModel) {
    FIELDS(id, claimed, collectibles);
}

DESCRIBE(CollectionsPersistentModel) {
    FIELDS(collections, hasClaimedFinalReward, nextResetTimestamp);
}

DESCRIBE(CollectionsSystem) {
    INJECT(_container, _repository, _eventsEmitter, _claimService, _resetConditions, _messageBus);
}

// Can be called again on a running system: the Dispose at the start drops the old controllers and
// the old subscription, so neither is doubled.
void CollectionsSystem::Initialize() {
    Dispose();
    nextResetTime = 0;
    _hasClaimedFinalReward = false;
    for (const Ref<ICollectionStaticModel>& record : _repository->GetCollectionsStaticModels()) {
        // The map is keyed by the id from the static data, which is also the id that saves and
        // claims use to find the controller again.
        collections.Add(record->Id(), _container->Create<CollectionController>(New<CollectionModel>(record)))
            ->Initialize();
    }
    _messageBus->SubscribeAll(this, &CollectionsSystem::OnMenuClosed);
}

// The reset second itself counts: with nextResetTime at 1000, a time of 999 does nothing and 1000
// resets. With the 0 that Initialize leaves, the first Tick resets too, and so sets the first real
// date.
void CollectionsSystem::Tick(float deltaTime) {
    if (_resetConditions->GetCurrentTime() >= nextResetTime) {
        ResetCollections();
    }
}

void CollectionsSystem::Dispose() {
    _messageBus->UnSubscribeAll(this);
    // The map is swapped for an empty one before the loop, so a lookup made while a controller is
    // being disposed finds no half-closed collection.
    for (const auto& [id, collection] : std::exchange(collections, {})) {
        collection->Dispose();
    }
}

List<Ref<ICollectionController>> CollectionsSystem::Collections() const {
    List<Ref<ICollectionController>> all;
    all.AddRange(collections.Values());
    return all;
}

Ref<CollectionController> CollectionsSystem::HolderOf(const std::string& collectibleId) const {
    return collections.Values().FindOrDefault(
        [&](const auto& collection) { return collection->HasCollectible(collectibleId); });
}

// Searches the figure ids in each collection's static data, where HolderOf asks the controller
// instead.
Ref<ICollectionController> CollectionsSystem::FindByCollectible(const std::string& collectibleId) const {
    return collections.Values().FindOrDefault([&](const auto& collection) {
        return collection->Model()->StaticModel()->Collectibles().Contains(collectibleId);
    });
}

// An unknown figure is logged here, while adding or removing one passes over it silently.
Ref<ICollectibleModel> CollectionsSystem::FindCollectible(const std::string& collectibleId) const {
    if (const Ref<CollectionController> holder = HolderOf(collectibleId)) {
        return holder->FindCollectible(collectibleId);
    }
    Debug::Log("Collectible with id: " + collectibleId + " could not be found");
    return nullptr;
}

void CollectionsSystem::AddCollectible(const std::string& collectibleId, int amount) {
    if (const Ref<CollectionController> holder = HolderOf(collectibleId)) {
        holder->AddCollectibleAmount(collectibleId, amount);
        // Sent after the amount has changed, so whoever reacts reads the new total. The amount
        // passed on is the number added, not that total.
        _eventsEmitter->OnCollectibleAdded(collectibleId, holder->StaticId(), amount);
    }
}

void CollectionsSystem::RemoveCollectible(const std::string& collectibleId, int amount) {
    if (const Ref<CollectionController> holder = HolderOf(collectibleId)) {
        holder->RemoveCollectibleAmount(collectibleId, amount);
    }
}

// Leaves the final reward's flag and the pending claims as they are. The next date is set before
// the event goes out, so a save made in response already holds it.
void CollectionsSystem::ResetCollections() {
    for (const auto& [id, collection] : collections) {
        collection->Reset();
    }
    nextResetTime = _resetConditions->GetNextResetTime();
    _eventsEmitter->OnCollectionsReset();
}

// The checks run from left to right, so an unknown id stops at the first one and is never
// dereferenced. A collection that could otherwise be claimed is refused while its id is pending.
bool CollectionsSystem::CanClaimCollectionReward(const std::string& collectionId) const {
    return Find(collectionId) && Find(collectionId)->CanClaimReward() && !_pendingClaims.Contains(collectionId);
}

bool CollectionsSystem::CanClaimAnyReward() const {
    return collections.Keys().Any([this](const std::string& id) { return CanClaimCollectionReward(id); });
}

void CollectionsSystem::ClaimCollectionReward(const std::string& collectionId) {
    if (!CanClaimCollectionReward(collectionId)) {
        return;
    }
    // The park may be loaded anew before the answer, so the collection is looked up again.
    const auto onAnswered = [this, collectionId](bool isPaid) {
        // Done whatever the answer was, so that a claim that was not paid can be tried again.
        _pendingClaims.Remove(collectionId);
        if (!isPaid) {
            _eventsEmitter->OnCollectionRewardFailed();
        } else if (const Ref<CollectionController> collection = collections.GetOr(collectionId)) {
            // Marked before the event, so that listeners are handed a collection that already
            // counts as claimed.
            collection->SetAsClaimed();
            _eventsEmitter->OnCollectionRewardClaimed(*collection);
        }
    };
    // Has to come before the request. If the service answered at once, the callback would remove
    // an id not yet added, and adding it afterwards would block this reward for good.
    _pendingClaims.Add(collectionId);
    _claimService->ClaimReward(Find(collectionId)->Model()->StaticModel()->RewardSpin(), {this, onAnswered});
}

// The test for an empty map matters because All holds for no elements: without it, the final
// reward would be open before Initialize has built a single collection.
bool CollectionsSystem::CanClaimFinalReward() const {
    const auto isCompleted = [](const Ref<CollectionController>& collection) { return collection->IsCompleted(); };
    return !_hasClaimedFinalReward && !_isFinalClaimPending && !collections.IsEmpty() &&
           collections.Values().All(isCompleted);
}

void CollectionsSystem::ClaimFinalReward() {
    if (!CanClaimFinalReward()) {
        return;
    }
    const auto onAnswered = [this](bool isPaid) {
        // After a failed payment only this flag is cleared, so the next menu to close asks again.
        _isFinalClaimPending = false;
        if (isPaid) {
            _hasClaimedFinalReward = true;
            _eventsEmitter->OnCollectionFinalRewardClaimed();
        }
    };
    // Set before the request for the same reason as the pending id of a collection: an immediate
    // answer must be able to clear it.
    _isFinalClaimPending = true;
    _claimService->ClaimReward(FindSettings()->FinalReward(), {this, onAnswered});
}

Ref<CollectionsPersistentModel> CollectionsSystem::GeneratePersistentData() {
    const auto record = New<CollectionsPersistentModel>();
    record->collections = collections.Values().Select([](const auto& each) { return each->GeneratePersistentData(); });
    record->hasClaimedFinalReward = _hasClaimedFinalReward;
    // Saved so that a month's end that passes while the game is closed is noticed by the first
    // Tick after loading.
    record->nextResetTimestamp = nextResetTime;
    return record;
}

// Without a record, everything stays as Initialize left it.
void CollectionsSystem::LoadPersistentData(const Ref<CollectionsPersistentModel>& record) {
    if (!record) {
        return;
    }
    _hasClaimedFinalReward = record->hasClaimedFinalReward;
    nextResetTime = record->nextResetTimestamp;
    // Saved collections are matched by id, not by position. One that the repository no longer has
    // is skipped, and one that the save lacks keeps its fresh state.
    for (const CollectionPersistentModel& saved : record->collections) {
        if (const Ref<CollectionController> collection = collections.GetOr(saved.id)) {
            collection->LoadPersistentData(saved);
        }
    }
}

} // namespace game
