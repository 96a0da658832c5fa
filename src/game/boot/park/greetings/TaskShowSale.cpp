/*
 * Shows the current sale as a popup, if there is one and this very sale may come unasked.
 */
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/boot/park/greetings/Greeting.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/ui/PopupsSystem.h"

namespace game {

class TaskShowSale : public Greeting {
public:
    static void Describe(Type<TaskShowSale>& type) { INJECT(_saleService); }

private:
    bool TryShow() override {
        const Ref<SaleDynamicModel> sale = _saleService->GetCurrentActiveSale();
        if (!sale || !_unaskedOffers->MayCome(sale->id)) {
            return false;
        }
        _uiSystem->Popups->ShowSalePopup(sale);
        // Reported only once the popup has been opened, so a sale that was held back is not noted
        // as shown.
        _unaskedOffers->OnShown(sale->id);
        return true;
    }

    Inject<SaleService> _saleService;
};

REGISTER(TaskShowSale);

} // namespace game
