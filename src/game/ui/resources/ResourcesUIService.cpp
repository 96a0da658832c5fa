/*
 * Answers the menus' questions about resources by joining three sources: the currencies system for
 * what is owned, the cache for what is still on its way to the counters, and the settings for
 * icons and colours. Resources are turned into static ids before the currencies, the cache or the
 * localization are asked. GetPopupModel builds on the other methods to describe what is lacking of
 * a cost. The service keeps no amounts of its own, so each answer reflects its sources at the time
 * of the call.
 */
#include "engine/core/locale/Localization.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/BasicResourceUIModel.h"
#include "game/ui/resources/ResourcesUISettings.h"
#include "game/ui/widgets/popups/MissingResourcesPopupWidget.h"

namespace game {

/// What is lacking, and the sentence that says so.
class MissingResourcesPopupUIModel : public IMissingResourcesPopupUIModel {
public:
    // Both arguments are taken by value and moved in, so the model owns its list and does not
    // depend on the caller's.
    MissingResourcesPopupUIModel(List<Ref<IResourceUIModel>> missingResources, std::string formatKey)
        : _missingResources(std::move(missingResources)), _formatKey(std::move(formatKey)) {}

    List<Ref<IResourceUIModel>> MissingResources() const override { return _missingResources; }
    std::string KeyFormatLocalization() const override { return _formatKey; }

private:
    List<Ref<IResourceUIModel>> _missingResources;
    std::string _formatKey;
};

/// Answers from the currencies, the held amounts and the resources' settings.
class ResourcesUIService : public IResourcesUIService {
public:
    static void Describe(Type<ResourcesUIService>& type);

    Ref<IResourceUIModel> GetResourceUIModel(eResource type, double amount) const override {
        // Either icon is empty when the resource has no settings.
        return New<BasicResourceUIModel>(type, amount, GetResourceDefaultIcon(type), GetResourceGroupIcon(type));
    }

    double GetResourceAmount(eResource resource, const std::string& islandId = {}) const override {
        // An empty id stands for no island named, so it becomes a default Island and not an island
        // with an empty name.
        const ICurrenciesSystem::Island island = islandId.empty() ? ICurrenciesSystem::Island() : islandId;
        return _currenciesSystem->GetAmount(ResourceUtils::ToStaticId(resource), island);
    }

    double GetResourceAmountSynchedWithCache(eResource resource, const std::string& islandId) const override {
        // The cache is asked by resource alone, so the same held amount is taken off whichever
        // island is named.
        const double flying = _cache->GetCachedAmount(ResourceUtils::ToStaticId(resource));
        // With 100 owned and 30 flying this gives 70. With 20 owned and 30 flying it gives 0
        // instead of -10.
        return std::max(GetResourceAmount(resource, islandId) - flying, 0.0);
    }

    bool HasEnoughResource(eResource resource, double amount) const override {
        // Owning exactly the amount is enough. Flying amounts count as owned here, and no island
        // is named.
        return amount <= GetResourceAmount(resource);
    }

    std::string GetResourceName(eResource resource) const override {
        return Localization::Get(ResourceUtils::ToStaticId(resource), "RESOURCES");
    }

    Ref<Sprite> GetResourceDefaultIcon(eResource resource) const override {
        const Ref<ResourceUISettings> looks = _settings->GetSettings(resource);
        // A resource without an entry in the settings is allowed and simply has no icon.
        return looks ? looks->defaultIcon : nullptr;
    }

    Ref<Sprite> GetResourceGroupIcon(eResource resource) const override {
        const Ref<ResourceUISettings> looks = _settings->GetSettings(resource);
        return looks ? looks->groupIcon : nullptr;
    }

    Color GetResourceColor(eResource resource) const override {
        const Ref<ResourceUISettings> looks = _settings->GetSettings(resource);
        return looks ? looks->color : Color();
    }

    std::string GetResourcesText(const List<Ref<IResourceUIModel>>& resourceModels,
                                 const std::string& localizationFormatKey, const std::string& amountPrefix,
                                 std::optional<Color> amountColor) const override {
        List<std::string> amounts;
        for (const Ref<IResourceUIModel>& model : resourceModels) {
            amounts.Add(
                ResourceUtils::ToSpriteAssetAmount(model->Resource(), model->Amount(), amountPrefix, amountColor));
        }
        // The amounts become one string, with the separator only between them, and that string is
        // the single argument of the localized format. An empty list gives an empty argument.
        return Localization::GetFormatted(localizationFormatKey, Join(amounts, "  + "));
    }

    Ref<IMissingResourcesPopupUIModel> GetPopupModel(const Ref<IResourceUIModel>& resourceUIModel,
                                                     const std::string& localizationFormatKey) const override {
        const eResource resource = resourceUIModel->Resource();
        // For a cost of 500 with 320 owned this is 180. It is not held at 0, so a cost the player
        // can pay gives zero or less; ask HasEnoughResource first.
        const double missingAmount = resourceUIModel->Amount() - GetResourceAmount(resource);
        const List<Ref<IResourceUIModel>> missing{GetResourceUIModel(resource, missingAmount)};
        return New<MissingResourcesPopupUIModel>(missing, localizationFormatKey);
    }

private:
    Inject<ResourcesUISettings> _settings;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IResourcesCacheService> _cache;
};

DESCRIBE(ResourcesUIService) {
    INJECT(_settings, _currenciesSystem, _cache);
}

BIND_UI_SERVICE(IResourcesUIService, ResourcesUIService);

} // namespace game
