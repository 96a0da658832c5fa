/*
 * Declares the model of a finished minigame event and the service that creates it. The interfaces
 * give the results, while the classes below them hold the injected systems. A model serves one
 * event, named at its construction and looked up at injection, so a different id needs a new
 * model.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IMinigamesSystem;
class IMinigamesUIService;
class IWeekdayEventsSystem;
class MinigameEventController;
class MinigamesUISettings;

/// How an event has ended. It is empty for an id that names no minigame's event.
class IMinigamesFinishedUIModel : public virtual Object {
public:
    virtual Ref<Sprite> EventIcon() const = 0;
    virtual std::string EventName() const = 0;
    virtual bool IsEventCompleted() const = 0;
};

class MinigamesFinishedUIModel : public IMinigamesFinishedUIModel {
public:
    static void Describe(Type<MinigamesFinishedUIModel>& type);

    explicit MinigamesFinishedUIModel(std::string weekdayEventId);

    void OnInject() override;

    Ref<Sprite> EventIcon() const override;
    std::string EventName() const override;
    bool IsEventCompleted() const override;

private:
    // The minigame's id as the key of its name and icon. The event must be there.
    std::string TemplateId() const;

    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<IMinigamesUIService> _uiService;
    Inject<MinigamesUISettings> _uiSettings;
    std::string _weekdayEventId;
    // Null if the id led to no minigame's event; the public getters then answer null, an empty
    // name or false.
    Ref<MinigameEventController> _event;
};

/// Serves the menu at an event's end.
class IMinigamesFinishedUIService : public virtual Object {
public:
    virtual Ref<IMinigamesFinishedUIModel> GetUIModel(const std::string& weekdayEventId) const = 0;
};

class MinigamesFinishedUIService : public IMinigamesFinishedUIService {
public:
    static void Describe(Type<MinigamesFinishedUIService>& type);

    Ref<IMinigamesFinishedUIModel> GetUIModel(const std::string& weekdayEventId) const override;

    void FinishMinigame();

private:
    Inject<Container> _container;
    Inject<IMinigamesSystem> _minigamesSystem;
};

} // namespace game
