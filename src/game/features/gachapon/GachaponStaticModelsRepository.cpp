/*
 * Looks up a machine's record by id and wraps it in a new model on each call.
 */
#include "game/features/gachapon/GachaponStaticModelsRepository.h"

#include "game/features/gachapon/GachaponGameStaticModel.h"
#include "game/features/gachapon/GachaponStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GachaponStaticModelsRepository) {
    INJECT(_staticModel);
}

Ref<IGachaponStaticModel> GachaponStaticModelsRepository::GetStaticModel(const std::string& id) const {
    const Ref<GachaponGameStaticModel> record = _staticModel->GetGachapon(id);
    // An empty record stands in for an absent one, so callers need no null check and read zeros.
    return New<GachaponStaticModel>(record ? record : New<GachaponGameStaticModel>());
}

} // namespace game
