#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/boot/park/greetings/ParkPopupTask.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/ui/PopupsSystem.h"

namespace game {

class TaskShowSale : public ParkPopupTask {
public:
    static void Describe(Type<TaskShowSale>& type);

private:
    bool TryShow() override {
        const Ref<SaleDynamicModel> sale = _saleService->GetCurrentActiveSale();
        if (MustStartTutorial() || !sale || _uiSystem->HasPopupVisible()) {
            return false;
        }
        _uiSystem->Popups->ShowSalePopup(sale);
        return true;
    }

    Inject<SaleService> _saleService;
};

DESCRIBE(TaskShowSale) {
    INJECT(_saleService);
}

} // namespace game
