#pragma once

#include "game/features/season_pass/calendars/EventState.h"
#include "game/features/season_pass/calendars/RepeatableEventStaticModel.h"

namespace game {

/// The schedule of a repeating event: its next or running activation, and the preview before it. 0 is "not set".
class RepeatableEventModel : public virtual Object {
public:
    explicit RepeatableEventModel(const Ref<RepeatableEventStaticModel>& staticModel) : StaticModel(staticModel) {}

    const std::string& Id() const { return StaticModel->id; }
    int ShouldEndPreviewTimestamp() const { return StartPreviewTimestamp + StaticModel->previewDuration; }
    int ShouldEndActiveTimestamp() const { return StartActiveTimestamp + StaticModel->duration; }
    bool IsStartPreviewTimestampSet() const { return StartPreviewTimestamp > 0; }
    bool IsStartActiveTimestampSet() const { return StartActiveTimestamp > 0; }

    // All false for an event that is forced inactive.
    bool IsInPreviewTime(int timestamp) const;
    bool IsInActiveTime(int timestamp) const;
    bool HasPassedLastActiveEvent(int timestamp) const;

    /// Forgets the schedule, and makes it anew from the table.
    void SetInactive(int timestamp);
    void SetNextEventTimestamps(int timestamp);

    const Ref<RepeatableEventStaticModel> StaticModel;
    EventState State = EventState::NONE;
    int StartPreviewTimestamp = 0;
    int StartActiveTimestamp = 0;
    int EndedLastActiveTimestamp = 0;
    int CachedFirstActivationTimestamp = 0; ///< What the schedule was computed from.

private:
    int GetNextStartActiveTimestamp(int timestamp) const;
};

class IRepeatableEventModelFactory : public virtual Object {
public:
    virtual Ref<RepeatableEventModel> Create(const Ref<RepeatableEventStaticModel>& staticModel) = 0;
};

class RepeatableEventModelFactory : public IRepeatableEventModelFactory {
public:
    Ref<RepeatableEventModel> Create(const Ref<RepeatableEventStaticModel>& staticModel) override {
        return New<RepeatableEventModel>(staticModel);
    }
};

} // namespace game
