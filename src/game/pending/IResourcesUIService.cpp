/*
 * Answers questions about resources, in part from the currencies system. Amounts and icons are
 * looked up by the static id that ResourceUtils gives for a resource, while models, names and
 * texts come back null or empty.
 */
#include "game/ui/shop/resources/IResourcesUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/modules/shared/resources/ResourceUtils.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/ui/core/installers/UIServices.h"

namespace game::ui {
namespace {

class PendingResourcesUIService : public IResourcesUIService {
public:
    static void Describe(Type<PendingResourcesUIService>& type);

    // No cached amount is taken into account and islandId is not read: the answer is what the
    // currencies system holds.
    double GetResourceAmountSynchedWithCache(eResource resource, const std::string& islandId) const override {
        return _currencies->GetAmount(ResourceUtils::ToStaticId(resource));
    }
    bool HasEnoughResource(eResource resource, double amount) const override {
        // An exact match is enough: with 50 held, an amount of 50 passes and 51 does not. The
        // island id can be left empty because it is ignored.
        return GetResourceAmountSynchedWithCache(resource, {}) >= amount;
    }
    Ref<Sprite> GetResourceDefaultIcon(eResource resource) const override {
        return Sprite::Find(ResourceUtils::ToStaticId(resource));
    }
    Ref<IResourceUIModel> GetResourceUIModel(eResource, double) const override { return nullptr; }
    std::string GetResourceName(eResource) const override { return {}; }
    std::string GetResourcesText(const List<Ref<IResourceUIModel>>&, const std::string&, const std::string&,
                                 std::optional<Color>) const override {
        return {};
    }
    Ref<IMissingResourcesPopupUIModel> GetPopupModel(const Ref<IResourceUIModel>&, const std::string&) const override {
        return nullptr;
    }

private:
    Inject<ICurrenciesSystem> _currencies;
};

DESCRIBE(PendingResourcesUIService) {
    INJECT(_currencies);
}

BIND_UI_SERVICE(IResourcesUIService, PendingResourcesUIService);

} // namespace
} // namespace game::ui
