/*
 * Declares the card for the next minigame and the model it reads. Unlike the card of a running
 * minigame, it has no listener and no play button, as there is nothing to start yet. The id is
 * fixed when the model is created, so another minigame needs a new model.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
}

namespace game {

class IMinigamesUIService;
class ITicketsTrackerWidgetUIModel;
class TicketsTrackerWidget;

/// The minigame that starts next.
class IComingSoonMinigameWidgetUIModel : public virtual Object {
public:
    // May be the general id instead of a real minigame's, when the schedule names no next one.
    virtual std::string MinigameId() const = 0;
    virtual Ref<Sprite> Illustration() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string Description() const = 0;
    virtual Ref<ITicketsTrackerWidgetUIModel> TicketsTracker() const = 0;
};

class ComingSoonMinigameWidgetUIModel : public IComingSoonMinigameWidgetUIModel {
public:
    static void Describe(Type<ComingSoonMinigameWidgetUIModel>& type);

    // Takes the id by value and moves it into the member, so the model doesn't depend on the
    // caller's string.
    explicit ComingSoonMinigameWidgetUIModel(std::string minigameId);

    std::string MinigameId() const override { return _minigameId; }
    Ref<Sprite> Illustration() const override;
    std::string Name() const override;
    std::string Description() const override;
    Ref<ITicketsTrackerWidgetUIModel> TicketsTracker() const override;

private:
    Inject<Container> _container;
    Inject<IMinigamesUIService> _uiService;
    std::string _minigameId;
};

/// The card that the arcade shows while no minigame runs.
class ComingSoonMinigameWidget : public BaseWidgetOf<IComingSoonMinigameWidgetUIModel> {
public:
    static void Describe(Type<ComingSoonMinigameWidget>& type);

protected:
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    Ref<Image> _illustrationImage;
    Ref<Label> _nameLabel;
    Ref<Label> _descLabel;
    Ref<TicketsTrackerWidget> _ticketsTrackerWidget;
};

} // namespace game
