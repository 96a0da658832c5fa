#include "game/park/globals/GlobalsSystem.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/globals/GlobalStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GlobalsStaticProvider) {
    INJECT(_gameStaticModels);
}

Ref<GlobalStaticModel> GlobalsStaticProvider::GetStaticModel(const std::string& key) const {
    const Ref<GlobalStaticModel> stored = _gameStaticModels->globals.GetOr(key);
    return stored ? New<GlobalStaticModel>(*stored) : nullptr;
}

DESCRIBE(GlobalsSystem) {
    INJECT(_staticProvider);
}

bool GlobalsSystem::HasKey(const std::string& key) const {
    return _staticProvider->GetStaticModel(key) != nullptr;
}

int GlobalsSystem::GetInt(const std::string& key, int defaultValue) const {
    if (const Ref<GlobalStaticModel> model = _staticProvider->GetStaticModel(key)) {
        return model->intValue;
    }
    Debug::LogFormat("#GLOBALS# could not find key = {0}, returning defaultValue = {1}", key, defaultValue);
    return defaultValue;
}

int GlobalsSystem::GetInt(const std::string& key) const {
    return GetModel(key)->intValue;
}

float GlobalsSystem::GetFloat(const std::string& key) const {
    return GetModel(key)->floatValue;
}

std::string GlobalsSystem::GetString(const std::string& key) const {
    return GetModel(key)->stringValue;
}

bool GlobalsSystem::GetBool(const std::string& key) const {
    return GetModel(key)->boolValue;
}

List<std::string> GlobalsSystem::GetStringList(const std::string& key) const {
    return GetModel(key)->stringValues;
}

bool GlobalsSystem::GetBool(const std::string& key, int index) const {
    return ArrayUtils::SafeGet(GetModel(key)->boolValues, index);
}

int GlobalsSystem::GetIntFromList(const std::string& key, int index) const {
    return ArrayUtils::SafeGet(GetModel(key)->intValues, index);
}

float GlobalsSystem::GetFloat(const std::string& key, int index) const {
    return ArrayUtils::SafeGet(GetModel(key)->floatValues, index);
}

std::string GlobalsSystem::GetString(const std::string& key, int index) const {
    return ArrayUtils::SafeGet(GetModel(key)->stringValues, index);
}

Ref<GlobalStaticModel> GlobalsSystem::GetModel(const std::string& key) const {
    if (const Ref<GlobalStaticModel> model = _staticProvider->GetStaticModel(key)) {
        return model;
    }
    Debug::LogError("#GLOBALS# could not find global with id = " + key);
    return New<GlobalStaticModel>();
}

/// Binds the system.
struct GlobalsDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IGlobalsSystem>().To<GlobalsSystem>(); }
};

/// Binds what the system reads.
struct GlobalsServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IGlobalsStaticProvider>().To<GlobalsStaticProvider>();
    }
};

void GlobalsModuleInstaller::InstallBindings(Container& container) {
    container.Install<GlobalsDomainInstaller>();
    container.Install<GlobalsServicesInstaller>();
}

} // namespace game
