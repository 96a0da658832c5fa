#pragma once

#include "game/features/season_pass/calendars/EventState.h"

namespace game {

/// Says when the seasons of a pass begin and end.
class ITemporaryEventData : public virtual Object {
public:
    virtual bool IsActive() const = 0;
    // Of the running or the latest activation.
    virtual int StartActiveTimestamp() const = 0;
    virtual int ShouldEndActiveTimestamp() const = 0;
    virtual bool IsInActiveTime(int timestamp) const = 0;

    virtual void SetOnChangeState(const Action<EventState>& onChangeState) = 0;
    virtual void SetEventConditionsChecker(const Ref<IEventConditionsChecker>& checker) = 0;
};

/// Finds the source of a pass's dates.
class ITemporaryEventDataService : public virtual Object {
public:
    static constexpr const char* LOCAL_TYPE = "LOCAL";
    static constexpr const char* REPETEABLE_TYPE = "REPEATABLE";
    static constexpr const char* DATE_TYPE = "DATE";

    static void InstallBindings(Container& container);

    /// An unknown type or event gives a source that never starts.
    virtual Ref<ITemporaryEventData> GetTemporaryEventData(const std::string& eventId, const std::string& type) = 0;
};

} // namespace game
