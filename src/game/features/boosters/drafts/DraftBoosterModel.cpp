/*
 * Reads a booster's values from its two table rows, with a fallback for each row that is missing.
 * The factory uses one id for both rows and for the inventory item.
 */
#include "game/features/boosters/drafts/DraftBoosterModel.h"

#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

float DraftBoosterModel::Multiplier() const {
    return StaticModel ? StaticModel->booster_multiplier : 0;
}

int DraftBoosterModel::Duration() const {
    return ItemStaticModel ? ItemStaticModel->timeAmount : 0;
}

std::string DraftBoosterModel::Icon() const {
    return ItemStaticModel ? ItemStaticModel->iconName : "";
}

int DraftBoosterModel::ShopGroup() const {
    // A row's group is 0 by default, so -1 sets a missing row apart.
    return StaticModel ? StaticModel->group : -1;
}

DESCRIBE(DraftBoosterModelFactory) {
    INJECT(_staticModel);
}

DraftBoosterModel DraftBoosterModelFactory::Create(const std::string& boosterId) const {
    return {_staticModel->draftBoostersConfig.GetOr(boosterId), _staticModel->GetItem(boosterId), {boosterId}};
}

} // namespace game
