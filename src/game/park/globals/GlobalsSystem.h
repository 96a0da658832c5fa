#pragma once

#include "game/park/globals/IGlobalsSystem.h"

namespace game {

class GlobalStaticModel;
class MarketGameStaticModel;

/// Where the globals come from.
class IGlobalsStaticProvider : public virtual Object {
public:
    /// Empty for an unknown key.
    virtual Ref<GlobalStaticModel> GetStaticModel(const std::string& key) const = 0;
};

/// Takes the globals from the park's tables.
class GlobalsStaticProvider : public IGlobalsStaticProvider {
public:
    static void Describe(Type<GlobalsStaticProvider>& type);

    Ref<GlobalStaticModel> GetStaticModel(const std::string& key) const override;

private:
    Inject<MarketGameStaticModel> _gameStaticModels;
};

/// Reads the globals of its provider.
class GlobalsSystem : public IGlobalsSystem {
public:
    static void Describe(Type<GlobalsSystem>& type);

    bool HasKey(const std::string& key) const override;
    int GetInt(const std::string& key, int defaultValue) const override;
    int GetInt(const std::string& key) const override;
    float GetFloat(const std::string& key) const override;
    std::string GetString(const std::string& key) const override;
    bool GetBool(const std::string& key) const override;
    List<std::string> GetStringList(const std::string& key) const override;
    bool GetBool(const std::string& key, int index) const override;
    int GetIntFromList(const std::string& key, int index) const override;
    float GetFloat(const std::string& key, int index) const override;
    std::string GetString(const std::string& key, int index) const override;

private:
    /// A blank record for a missing key.
    Ref<GlobalStaticModel> GetModel(const std::string& key) const;

    Inject<IGlobalsStaticProvider> _staticProvider;
};

enum class GlobalType { BOOL, FLOAT, INT };
ENUM_NAMES(GlobalType, BOOL, FLOAT, INT);

/// A value that a designer tries out in place of a global.
struct GlobalOverrideData {
    std::string key;
    GlobalType type = GlobalType::BOOL;
    bool boolValue = false;
    int intValue = 0;
    float floatValue = 0;
};

/// The designers' settings for the globals.
struct GlobalsEditorSettings {};

/// Binds the globals.
struct GlobalsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
