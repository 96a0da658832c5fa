#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game::ui {

class IQuestRelatedRotatingEventUIService;

class IQuestRotatingEventBoardWidgetUIModel : public virtual Object {};

/// The picture on the HUD's offer of the event's pass.
class IQuestRotatingEventOfferWidgetUIModel : public virtual Object {
public:
    virtual Ref<Sprite> EventIcon() const = 0;
};

/// The ride that the running event rewards.
class QuestRotatingEventOfferWidgetUIModel : public IQuestRotatingEventOfferWidgetUIModel {
public:
    static void Describe(Type<QuestRotatingEventOfferWidgetUIModel>& type);

    Ref<Sprite> EventIcon() const override;

private:
    Inject<IQuestRelatedRotatingEventUIService> _eventUIService;
};

} // namespace game::ui
