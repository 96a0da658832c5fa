/*
 * Supplies the parsing, settings and merging that the interface's templates call, and an installer
 * that binds the class to the interface.
 */
#pragma once

#include "engine/scene/Scene.h"
#include "game/base/kernel/json/IJsonSystem.h"

namespace game {

/// The app's one JSON service.
class JsonSystem : public IJsonSystem {
public:
    using IJsonSystem::DeserializeObject;
    // Without the using-declaration above, this override would hide the template of the same name.
    Ref<Object> DeserializeObject(const TypeInfo& type, std::string_view rawData) override;

private:
    Json Parse(std::string_view rawData) const override { return Json::Parse(rawData); }
    JsonOptions Settings(const Binder& binder) const override { return {.binder = binder}; }
    void Merge(const ValueType& type, const void* from, void* into) const override;
};

/// Binds the JSON service.
class DIJsonInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
