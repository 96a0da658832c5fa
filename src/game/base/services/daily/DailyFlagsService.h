#pragma once

#include "game/base/services/daily/IDailyFlagsService.h"

namespace game {

class ServerTimeController;

/// What else happens when a new day begins.
class IDailyFlagsEventsEmitter : public virtual Object {
public:
    virtual void OnDailyFlagsReset() = 0;
};

/// Remembers the flags that were used today, and enables them again at midnight.
class DailyFlagsService : public IDailyFlagsService {
public:
    static void Describe(Type<DailyFlagsService>& type);

    void Initialize() override;
    void Tick(float deltaTime) override;
    void Dispose() override;
    bool IsFlagEnabled(const std::string& flagId) const override;
    void SetFlagDisabled(const std::string& flagId) override;
    int TimeToNextDay() const override;
    Ref<DailyFlagsPersistentModel> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<DailyFlagsPersistentModel>& record) override;

private:
    Inject<ServerTimeController> _serverTime;
    Inject<IDailyFlagsEventsEmitter> _eventsEmitter;
    List<std::string> _usedFlags;
    int _dayStart = 0;
};

} // namespace game
