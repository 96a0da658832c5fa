#pragma once

#include "engine/scene/Scene.h"
#include "game/base/frameworks/statistics/Statistic.h"

namespace game {

class IGameDynamicModel;
template <class T>
class IWarehouse;

/// Reads and raises the user's statistics. Nothing is sent to the server.
class IStatisticsProvider : public virtual Object {
public:
    /// A negative amount adds nothing. Throws for an unknown id.
    virtual void AddProgress(const std::string& statisticId, int amount) = 0;

    /// Each answers the default for an unknown id.
    virtual int GetProgressValue(const std::string& statisticId, int defaultValue = 0) = 0;
    virtual std::string GetProgressValueAsString(const std::string& statisticId,
                                                 const std::string& defaultValue = {}) = 0;
    virtual std::string GetProgressMessage(const std::string& statisticId, const std::string& defaultValue = {}) = 0;
};

/// Finds statistics in their warehouse, and otherwise in the user's data.
class StatisticsSystem : public IStatisticsProvider {
public:
    static void Describe(Type<StatisticsSystem>& type);

    void AddProgress(const std::string& statisticId, int amount) override;
    int GetProgressValue(const std::string& statisticId, int defaultValue = 0) override;
    std::string GetProgressValueAsString(const std::string& statisticId, const std::string& defaultValue = {}) override;
    std::string GetProgressMessage(const std::string& statisticId, const std::string& defaultValue = {}) override;

private:
    Ref<Statistic> Find(const std::string& statisticId) const;

    Inject<Statistic::Factory> _statisticFactory;
    Inject<IWarehouse<Statistic>> _statisticsWarehouse;
    Inject<IGameDynamicModel> _dynamicModel;
};

/// The statistics that the designers know of.
class StatisticsSettings : public virtual Object {
public:
    static void Describe(Type<StatisticsSettings>& type);

    Array<std::string> keys;
};

/// Binds the statistics.
class DIStatisticsSystemInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
