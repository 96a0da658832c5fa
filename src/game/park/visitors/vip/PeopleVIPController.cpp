/*
 * Gives an investor one reward amount, kept in its model, and reads it as gems or as money
 * according to the reward type.
 */
#include "game/park/visitors/vip/PeopleVIPController.h"

#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/parking/ParkingController.h"

namespace game {

REGISTER(PeopleVIPView);

void PeopleVIPView::SpawnPerson() {
    SpawnAt(_marketSystem->parkingController()->VipClientPoint());
}

REGISTER(PeopleVIPController);

PeopleVIPController::PeopleVIPController(const Ref<PeopleModel>& model, const Ref<PeopleVIPView>& view)
    : PeopleController(model, view), _vipView(view) {
    model->isVIP = true;
}

// Gems are known once their amount is above 0. The other types, MoneyFromMissingGems among them,
// count as money and as known.
bool PeopleVIPController::IsRewardKnown() const {
    return GetModel()->reward != PeopleModel::RewardType::Gems || Gems() > 0;
}

int PeopleVIPController::Gems() const {
    return GetModel()->reward == PeopleModel::RewardType::Gems ? ToInt(GetModel()->vipRewardAmount) : 0;
}

double PeopleVIPController::Money() const {
    return GetModel()->reward == PeopleModel::RewardType::Gems ? 0 : GetModel()->vipRewardAmount;
}

} // namespace game
