#pragma once

#include "game/park/currencies/costs/ICostRebalanceService.h"

namespace game {

class ICostRebalanceDataProvider;

/// Multiplies prices by the current evolution's factor and by that of the managers' levels.
class CostRebalanceService : public ICostRebalanceService {
public:
    static void Describe(Type<CostRebalanceService>& type);

    double GetCostMultiplier() const override;
    std::string PrintCostRebalance() override;
    void SaveRebalanceData() override;
    void SavePayerDiscount() override;
    Ref<CostRebalancePersistentData> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<CostRebalancePersistentData>& record) override;

private:
    Inject<ICostRebalanceDataProvider> _dataProvider;
    double _permGoalMultLastEvolution = 1;
    double _lastPayerDiscount = 0;
    double _payerDiscount = 0;
};

} // namespace game
