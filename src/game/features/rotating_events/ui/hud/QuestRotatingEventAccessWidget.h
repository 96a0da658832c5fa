#pragma once

#include "engine/ui/graphics/UIParticles.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class GalvoraButton;
class IMessageBus;
class UIVisibilityAnimationBase;

/// An event that is announced or running.
class IQuestRotatingEventAccessUIModel : public virtual Object {
public:
    enum class eState { NOT_STARTED, STARTED };

    virtual eState State() const = 0;
    virtual Ref<Sprite> EventIconSprite() const = 0;

    /// The seconds to its start, then to its end.
    virtual int Time() const = 0;
};

ENUM_NAMES(IQuestRotatingEventAccessUIModel::eState, NOT_STARTED, STARTED);

/// The current one.
class QuestRotatingEventAccessUIModel : public IQuestRotatingEventAccessUIModel, public RotatingEventUIModel {
public:
    eState State() const override { return CurrentEvent().timeToStart() < 1 ? eState::STARTED : eState::NOT_STARTED; }
    Ref<Sprite> EventIconSprite() const override;
    int Time() const override { return CurrentEvent().timestampToShow(); }
};

/// What the HUD needs of a way into an event.
class IQuestRotatingEventEntryWidget : public virtual Object {
public:
    /// Also while it is still appearing.
    virtual bool IsVisible() const = 0;
    virtual void Show() = 0;
    virtual void Hide() = 0;
};

/// The countdown on the HUD that leads to the event's island.
class QuestRotatingEventAccessWidget : public WidgetWithStates<IQuestRotatingEventAccessUIModel>,
                                       public IQuestRotatingEventEntryWidget {
public:
    static void Describe(Type<QuestRotatingEventAccessWidget>& type);

    bool IsVisible() const override { return _isVisible; }
    void Show() override;
    void ShowInstantly();
    void Hide() override;
    void ShowFX();

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override { SetState(_model->State()); }
    void TickInternal(float deltaTime) override;
    void OnEnable() override;

private:
    void OnClicked();

    Inject<IQuestRelatedRotatingEventUIService> _questRelatedRotatingEventUIService;
    Inject<IMessageBus> _messageBus;
    Ref<GalvoraButton> _button;
    Ref<UIVisibilityAnimationBase> _animation;
    Ref<UIParticles> _fx; ///< May be empty.
    bool _isVisible = false;
};

} // namespace game
