/*
 * Binds what the survey popup needs into the container. The base installer binds the menu and the
 * services that are the same for any game, and the derived one runs it first, then adds the
 * sources of user data and configuration. `SurveyPopupSystem` injects both sources too, so the
 * base installer alone is not enough for it.
 */
#include "engine/scene/Scene.h"
#include "game/features/survey/GalvoraSurveyPopupConfigProvider.h"
#include "game/features/survey/GalvoraSurveyPopupUserDataProvider.h"
#include "game/features/survey/SurveyPopupAnalyticsService.h"
#include "game/features/survey/SurveyPopupMenu.h"
#include "game/features/survey/SurveyPopupPreferencesDataProvider.h"
#include "game/features/survey/SurveyPopupSystem.h"
#include "game/features/survey/SurveyPopupTextureProvider.h"

namespace game {

/// Binds the survey, but for its configuration and its user.
class SurveyPopupInstaller : public SceneInstaller {
public:
    static void Describe(Type<SurveyPopupInstaller>& type);

    void InstallBindings(Container& container) override {
        // The menu is a component with scene parts, so the existing object is bound rather than a
        // class to create, and under its interface.
        container.BindInstance(Ref<ISurveyPopupMenu>(popup));
        container.Bind<ISurveyPopupSystem>().To<SurveyPopupSystem>();
        container.Bind<ISurveyPopupLocalPersistentDataProvider>().To<SurveyPopupPreferencesDataProvider>();
        container.Bind<ISurveyPopupAnalyticsService>().To<SurveyPopupAnalyticsService>();
        container.Bind<ISurveyPopupTextureProvider>().To<SurveyPopupTextureProvider>();
    }

private:
    Ref<SurveyPopupMenu> popup;
};

DESCRIBE(SurveyPopupInstaller) {
    FIELDS(popup);
}

/// Adds this game's.
class GalvoraSurveyPopupInstaller : public SurveyPopupInstaller {
public:
    void InstallBindings(Container& container) override {
        // The override replaces the base's method, so without this call the five common bindings
        // would be missing.
        SurveyPopupInstaller::InstallBindings(container);
        container.Bind<ISurveyPopupUserDataProvider>().To<GalvoraSurveyPopupUserDataProvider>();
        container.Bind<ISurveyPopupConfigProvider>().To<GalvoraSurveyPopupConfigProvider>();
    }
};

REGISTER(GalvoraSurveyPopupInstaller);

} // namespace game
