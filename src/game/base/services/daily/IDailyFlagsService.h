#pragma once

#include "game/Game.h"

namespace game {

/// The daily flags as the park's save holds them.
class DailyFlagsPersistentModel : public virtual Object {
public:
    static void Describe(Type<DailyFlagsPersistentModel>& type);

    Array<std::string> dailyFlags; ///< Those that were used.
    int dayStart = 0;              ///< The day on which they were; 0 in saves of older versions.
};

/// Allowances that can be used once a day, such as a free video. Callers choose the ids.
class IDailyFlagsService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;

    virtual bool IsFlagEnabled(const std::string& flagId) const = 0;
    virtual void SetFlagDisabled(const std::string& flagId) = 0;

    /// In seconds.
    virtual int TimeToNextDay() const = 0;

    virtual Ref<DailyFlagsPersistentModel> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<DailyFlagsPersistentModel>& record) = 0;
};

} // namespace game
