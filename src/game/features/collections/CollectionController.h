/*
 * Holds the changing state of one collection: how many copies of each figure are owned, and
 * whether the reward has been claimed. The models pair that state with read-only static data, and
 * the controller works on them and answers whether the reward can be claimed. Completion is worked
 * out from the amounts at each call and never stored, while the claimed flag is stored and has to
 * be set explicitly.
 */
#pragma once

#include "game/features/collections/CollectionsRepository.h"
#include "game/features/collections/ICollectionsSystem.h"

namespace game {

class CollectibleModel : public ICollectibleModel {
public:
    explicit CollectibleModel(Ref<ICollectibleStaticModel> staticModel) : _staticModel(std::move(staticModel)) {}

    std::string Id() const override { return _staticModel->Id(); }
    std::string Icon() const override { return _staticModel->Icon(); }
    std::string Rarity() const override { return _staticModel->Rarity(); }
    int Amount() const override { return _amount; }
    // Keeps the amount from going below zero, which callers such as RemoveCollectibleAmount rely
    // on.
    void SetAmount(int amount) { _amount = std::max(amount, 0); }

private:
    Ref<ICollectibleStaticModel> _staticModel;
    int _amount = 0;
};

// The flag is independent of the amounts: changing or resetting figures does not touch it.
class CollectionModel : public ICollectionModel {
public:
    explicit CollectionModel(Ref<ICollectionStaticModel> staticModel) : _staticModel(std::move(staticModel)) {}

    Ref<ICollectionStaticModel> StaticModel() const override { return _staticModel; }
    bool Claimed() const override { return _claimed; }
    void SetClaimed(bool claimed) { _claimed = claimed; }

private:
    Ref<ICollectionStaticModel> _staticModel;
    bool _claimed = false;
};

class CollectionController : public ICollectionController {
public:
    static void Describe(Type<CollectionController>& type);

    explicit CollectionController(Ref<CollectionModel> model) : _model(std::move(model)) {}

    void Initialize();
    // Empties the map, after which lookups find nothing until Initialize runs again.
    void Dispose() { collectibles.Clear(); }

    std::string StaticId() const override { return _model->StaticModel()->Id(); }
    List<Ref<ICollectibleModel>> Collectibles() const override;
    Ref<ICollectionModel> Model() const override { return _model; }
    // Both halves matter: a completed collection that was already claimed is refused, and so is an
    // unclaimed one with a figure missing.
    bool CanClaimReward() const override { return !_model->Claimed() && IsCompleted(); }
    int GetCollectiblesReady() const;
    int GetCollectiblesReadyToClaimReward() const override { return GetCollectiblesReady(); }
    // Compares the figures owned at least once with all figures in the map: 9 ready out of 9 is
    // complete, 8 is not. An empty map gives 0 == 0 and counts as complete.
    bool IsCompleted() const override { return GetCollectiblesReady() == collectibles.Count(); }
    void Reset() override;
    // Does not check CanClaimReward; the caller has to do so beforehand.
    void SetAsClaimed() { _model->SetClaimed(true); }

    // A figure of another collection is ignored.
    bool HasCollectible(const std::string& collectibleId) const { return collectibles.Contains(collectibleId); }
    // Gives null when the figure is not part of this collection, so the result needs a check
    // before use.
    Ref<ICollectibleModel> FindCollectible(const std::string& collectibleId) const {
        return collectibles.GetOr(collectibleId);
    }
    void AddCollectibleAmount(const std::string& collectibleId, int amount);
    // Removal is an addition of the negated amount, so it shares the lookup and the floor at zero.
    void RemoveCollectibleAmount(const std::string& collectibleId, int amount) {
        AddCollectibleAmount(collectibleId, -amount);
    }

    CollectionPersistentModel GeneratePersistentData() const;
    void LoadPersistentData(const CollectionPersistentModel& record);

private:
    Inject<ICollectionsRepository> _repository;
    Ref<CollectionModel> _model;
    // Keyed by collectible id and filled only by Initialize; its size is the number of figures
    // needed for completion.
    Map<std::string, Ref<CollectibleModel>> collectibles;
};

} // namespace game
