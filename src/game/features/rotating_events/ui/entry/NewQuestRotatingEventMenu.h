#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Sprite;
} // namespace engine

namespace game {

class INewQuestRotatingEventMenuService;

/// The ride that a new event is played for.
class INewQuestRotatingEventMenuUIModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
};

/// That of the running event.
class NewQuestRotatingEventMenuUIModel : public INewQuestRotatingEventMenuUIModel, public RotatingEventUIModel {
public:
    Ref<Sprite> Icon() const override;
};

/// Says that an event has begun, and asks whether the player would like to see it.
class NewQuestRotatingEventMenu : public MarketMenu {
public:
    static void Describe(Type<NewQuestRotatingEventMenu>& type);

    bool HideCameraOnShow() const override { return false; }

    /// It is called once.
    void SetOnHide(const Action<>& onHide) { _onHide = onHide; }

    /// Since it was last shown.
    bool WasAccepted() const { return _wasAccepted; }

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostHide() override;

private:
    Inject<INewQuestRotatingEventMenuService> _menuService;
    Ref<Image> _icon;
    Ref<GalvoraButton> _seeEventButton;
    bool _wasAccepted = false;
    Action<> _onHide;
};

} // namespace game
