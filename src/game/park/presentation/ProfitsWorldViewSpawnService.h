#pragma once

#include "game/Game.h"

namespace game {

class IProfitsWorldViewPositionService;
class ITokenGeneratorSlotSystem;
class IncomePerMinuteWidget;
class IncomePerMinuteWidgetPool;
class MarketSystem;

/// Puts income labels over the rides, and takes them away.
class IProfitsWorldViewSpawnService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void SpawnViews() = 0;
    virtual void SpawnView(const std::string& shopId) = 0;
    virtual void RepositionView(const std::string& shopId) = 0;
    virtual void RefreshViews() = 0;
    virtual void HideViews() = 0;
    virtual void Dispose() = 0;
};

/// Labels every ordinary ride that is built. A label that has no place stays hidden.
class ProfitsWorldViewSpawnService : public IProfitsWorldViewSpawnService {
public:
    static void Describe(Type<ProfitsWorldViewSpawnService>& type);

    void Initialize() override;
    void SpawnViews() override;
    void SpawnView(const std::string& shopId) override;
    void RepositionView(const std::string& shopId) override;
    void RefreshViews() override;
    void HideViews() override;
    void Dispose() override;

private:
    Routine RepositionAtEndOfFrame(std::string shopId);

    Inject<IncomePerMinuteWidgetPool> _pool;
    Inject<Container> _container;
    Inject<MarketSystem> _marketSystem;
    Inject<ITokenGeneratorSlotSystem> _tokenSlots;
    Inject<IProfitsWorldViewPositionService> _positionService;
    Map<std::string, Ref<IncomePerMinuteWidget>> _labels; ///< By the ride's id.
};

} // namespace game
