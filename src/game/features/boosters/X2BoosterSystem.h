#pragma once

#include "game/features/boosters/TimedBooster.h"

namespace game {

/// The tables' record of the booster.
class IX2BoosterRepository : public virtual Object {
public:
    /// Empty when they have none.
    virtual Ref<BoosterStaticModel> GetStaticModel() const = 0;
};

/// What the booster must know of the park.
class IX2BoosterExternalDataService : public virtual Object {
public:
    /// Whether the income is doubled now.
    virtual bool IsActive() const = 0;
};

/// Hears what becomes of each offer.
class IX2BoosterEventsEmitter : public virtual Object {
public:
    virtual void OnBoosterAvailable() = 0;
    virtual void OnBoost() = 0;
    virtual void OnBoosterDismiss() = 0;
};

/// Times the offers of doubled income. The VIP campaign grants it, and while that runs the booster counts as active.
class IX2BoosterSystem : public virtual IBooster {
public:
    float ElapsedTimeSinceLastBooster() const { return ElapsedTimeSinceLastBoost(); }
};

class X2BoosterSystem : public IX2BoosterSystem, public TimedBooster {
public:
    static void Describe(Type<X2BoosterSystem>& type);

    game::BoosterType BoosterType() const override { return BoosterType::X2; }
    Ref<game::BoosterStaticModel> BoosterStaticModel() const override { return _record; }

    void Initialize() override;
    /// The next wait is as long as the last one.
    void Boost() override;
    bool IsBoosterActive() const override { return _externalDataService->IsActive(); }

private:
    void ReportShown() override { _eventsEmitter->OnBoosterAvailable(); }
    void ReportDismissed() override { _eventsEmitter->OnBoosterDismiss(); }

    Inject<IX2BoosterRepository> _repository;
    Inject<IX2BoosterExternalDataService> _externalDataService;
    Inject<IX2BoosterEventsEmitter> _eventsEmitter;

    Ref<game::BoosterStaticModel> _record;
};

/// Binds the booster of doubled income.
struct X2BoosterInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
