/*
 * Describes one offer to the selection menu: which reward it belongs to, its goal and a model for
 * each card. The menu passes the two ids back to the service when it claims or re-rolls.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IPerkCardWidgetModel;
class IPerkSelectionService;

/// The perks from which one reward of the event lets the player choose.
class IEventPerkSelectionMenuUIModel : public virtual Object {
public:
    virtual std::string EventId() const = 0;
    virtual std::string EventRewardId() const = 0;
    /// The points that the reward has taken.
    virtual int EventGoal() const = 0;
    virtual bool CanReRoll() const = 0;
    // In the order in which the cards are dealt.
    virtual List<Ref<IPerkCardWidgetModel>> PerkModels() const = 0;
};

class EventPerkSelectionMenuUIModel : public IEventPerkSelectionMenuUIModel {
public:
    static void Describe(Type<EventPerkSelectionMenuUIModel>& type);

    // To be created through the container, which supplies _perkSelection. The arguments cover just
    // the data of the offer, and CanReRoll needs the injected service.
    EventPerkSelectionMenuUIModel(std::string eventId, std::string eventRewardId, int eventGoal,
                                  List<Ref<IPerkCardWidgetModel>> perkModels);

    std::string EventId() const override { return _eventId; }
    std::string EventRewardId() const override { return _eventRewardId; }
    int EventGoal() const override { return _eventGoal; }
    bool CanReRoll() const override;
    List<Ref<IPerkCardWidgetModel>> PerkModels() const override { return _perkModels; }

private:
    Inject<IPerkSelectionService> _perkSelection;
    std::string _eventId;
    std::string _eventRewardId;
    int _eventGoal;
    List<Ref<IPerkCardWidgetModel>> _perkModels;
};

} // namespace game
