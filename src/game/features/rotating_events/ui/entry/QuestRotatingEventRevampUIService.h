#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IMessageBus;
class IQuestRelatedRotatingEventUIService;
class IQuestRotatingEventRevampPopupModel;
class RotatingEventsService;
class RotatingEventsUIService;

/// What the event's popup shows and does.
class IQuestRotatingEventRevampUIService : public virtual Object {
public:
    /// Of the ended event, else of the current one. Empty without either.
    virtual Ref<IQuestRotatingEventRevampPopupModel> GetPopupModel() const = 0;
    /// While it can be entered.
    virtual void OnEventShown() = 0;
    virtual void OnClaimPrizesButtonClicked() = 0;
    virtual void OnEnterEventButtonClicked(const std::string& buttonName) = 0;
};

/// Leads onto the island, or to the scoreboard.
class QuestRotatingEventRevampUIService : public IQuestRotatingEventRevampUIService {
public:
    static void Describe(Type<QuestRotatingEventRevampUIService>& type);

    Ref<IQuestRotatingEventRevampPopupModel> GetPopupModel() const override;
    void OnEventShown() override;
    void OnClaimPrizesButtonClicked() override;
    void OnEnterEventButtonClicked(const std::string& buttonName) override;

private:
    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IMessageBus> _messageBus;
    Inject<IQuestRelatedRotatingEventUIService> _eventUIService;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
