/*
 * Wires the analytics services into a scene's container. The providers are bound by their own
 * types, while the campaign service and the statistics collector are bound behind interfaces. The
 * settings and the AppsFlyer objects are ready-made instances taken from the installer's fields.
 * Which settings the providers share is decided once, while the bindings are installed.
 */
#include "engine/scene/Scene.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/scenes/KernelInstallers.h"
#include "game/base/services/analytics/AnalyticsController.h"
#include "game/base/services/analytics/AnalyticsSettings.h"
#include "game/base/services/analytics/AppsFlyerAnalyticsProvider.h"
#include "game/base/services/analytics/AppsFlyerTestAbCampaignService.h"
#include "game/base/services/analytics/EditorAnalyticsProvider.h"
#include "game/base/services/analytics/FacebookAnalyticsProvider.h"
#include "game/base/services/analytics/FirebaseAnalyticsProvider.h"
#include "game/base/services/analytics/GameAnalyticsProvider.h"

namespace game {

/// Binds the analytics front-end and its providers.
class DIAnalyticsControllerInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIAnalyticsControllerInstaller>& type);

    void InstallBindings(Container& container) override {
        container.Bind<GameAnalyticsProvider>();
        container.Bind<FacebookAnalyticsProvider>();
        container.Bind<AppsFlyerAnalyticsProvider>();
        container.BindInstance(appsFlyerSettings);
        container.BindInstance(appsFlyerCallbackReceiver);
        container.Bind<IAppsFlyerTestAbCampaignService>().To<AppsFlyerTestAbCampaignService>();
        container.Bind<IAppsFlyerStatisticsCollector>().To<AppsFlyerStatisticsCollector>();
        container.Bind<FirebaseAnalyticsProvider>();
        container.Bind<EditorAnalyticsProvider>();
        container.BindWithInterfaces<AnalyticsController>();
        // Providers that inject AnalyticsSettings receive this choice, so a SettingsHack changed
        // after installation does not replace the bound object.
        container.BindInstance(ChooseSettings());
    }

private:
    /// A development build may overrule the settings from its scene.
    Ref<AnalyticsSettings> ChooseSettings() const {
        // Inactive objects are searched too, so the override can sit on a disabled object. Other
        // builds skip the search and get null.
        const auto hack = Debug::IsDebugBuild() ? Scenes::FindComponent<SettingsHack>(Inactive::Include) : nullptr;
        // A hack without settings of its own falls back to the installer's.
        return hack && hack->analyticsSettings ? hack->analyticsSettings : analyticsSettings;
    }

    Ref<AnalyticsSettings> analyticsSettings;
    Ref<AppsFlyerSettings> appsFlyerSettings;
    Ref<AppsFlyerCallbackReceiver> appsFlyerCallbackReceiver;
};

DESCRIBE(DIAnalyticsControllerInstaller) {
    FIELDS(analyticsSettings, appsFlyerSettings, appsFlyerCallbackReceiver);
}

} // namespace game
