#pragma once

#include "game/Game.h"

namespace game::data {
class InAppStaticModel;
}

namespace game::modules {

class SaleItemStaticModel;

/// The sales that the server runs.
class SaleService : public virtual Object {
public:
    Map<Ref<SaleItemStaticModel>, int> GetSaleItemsByInApp(const InAppStaticModel& inApp) const;
};

/// Binds the sales.
struct GalvoraSaleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::modules
