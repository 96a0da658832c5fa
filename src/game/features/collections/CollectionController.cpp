/*
 * Keeps the owned amounts of one collection's figures and converts them to and from the saved
 * record. Initialize builds the map from the static tables and has to run before saved data is
 * loaded, because the other methods only change figures already in the map.
 */
#include "game/features/collections/CollectionController.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/collections/CollectionsRepository.h"
#include "game/features/collections/ICollectionsSystem.h"

namespace game {

DESCRIBE(CollectionController) {
    INJECT(_repository);
}

void CollectionController::Initialize() {
    for (const std::string& id : _model->StaticModel()->Collectibles()) {
        // An id without a record is logged and left out, so it counts neither as ready nor towards
        // the total that completes the collection.
        if (const Ref<ICollectibleStaticModel> record = _repository->GetCollectibleStaticModel(id)) {
            collectibles.Set(id, New<CollectibleModel>(record));
        } else {
            Debug::LogError("#COLLECTIONS# Cannot found collectible static model with id " + id);
        }
    }
}

List<Ref<ICollectibleModel>> CollectionController::Collectibles() const {
    List<Ref<ICollectibleModel>> all;
    all.AddRange(collectibles.Values());
    return all;
}

// Counts different figures, not copies: amounts of 3, 0 and 1 give 2.
int CollectionController::GetCollectiblesReady() const {
    return collectibles.Values().CountIf([](const Ref<CollectibleModel>& figure) { return figure->Amount() > 0; });
}

// Only the amounts go back to zero; the claimed flag keeps its value.
void CollectionController::Reset() {
    for (const auto& [id, figure] : collectibles) {
        figure->SetAmount(0);
    }
}

void CollectionController::AddCollectibleAmount(const std::string& collectibleId, int amount) {
    if (const Ref<CollectibleModel> figure = collectibles.GetOr(collectibleId)) {
        // SetAmount stops at zero, so removing 5 from 2 leaves 0.
        figure->SetAmount(figure->Amount() + amount);
    }
}

CollectionPersistentModel CollectionController::GeneratePersistentData() const {
    CollectionPersistentModel record{StaticId(), _model->Claimed()};
    for (const auto& [id, figure] : collectibles) {
        record.collectibles.Add({id, figure->Amount()});
    }
    return record;
}

void CollectionController::LoadPersistentData(const CollectionPersistentModel& record) {
    _model->SetClaimed(record.claimed);
    for (const CollectiblePersistentModel& saved : record.collectibles) {
        // Saved ids that are not in the map are dropped, and figures the record does not mention
        // keep their present amount.
        if (const Ref<CollectibleModel> figure = collectibles.GetOr(saved.id)) {
            figure->SetAmount(saved.amount);
        }
    }
}

} // namespace game
