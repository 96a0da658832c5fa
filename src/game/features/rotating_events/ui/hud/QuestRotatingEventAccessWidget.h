#pragma once

#include "engine/ui/graphics/UIParticles.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class GalvoraButton;
class IMessageBus;
class UIVisibilityAnimationBase;

class IQuestRotatingEventAccessUIModel : public virtual Object {
public:
    enum class eState { NOT_STARTED, STARTED };

    virtual eState State() const = 0;
    virtual Ref<Sprite> EventIconSprite() const = 0;

    /// The seconds to its start, then to its end.
    virtual int Time() const = 0;
};

ENUM_NAMES(IQuestRotatingEventAccessUIModel::eState, NOT_STARTED, STARTED);

class QuestRotatingEventAccessUIModel : public IQuestRotatingEventAccessUIModel, public RotatingEventUIModel {
public:
    eState State() const override { return CurrentEvent().timeToStart() < 1 ? eState::STARTED : eState::NOT_STARTED; }
    Ref<Sprite> EventIconSprite() const override;
    int Time() const override { return CurrentEvent().timestampToShow(); }
};

/// The countdown on the HUD that leads to the event's island.
class QuestRotatingEventAccessWidget : public WidgetWithStates<IQuestRotatingEventAccessUIModel> {
public:
    static void Describe(Type<QuestRotatingEventAccessWidget>& type);

    bool IsVisible() const { return _isVisible; }
    void Show();
    void ShowInstantly();
    void Hide();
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
