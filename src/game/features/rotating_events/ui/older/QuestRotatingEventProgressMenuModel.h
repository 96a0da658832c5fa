/*
 * Separates what the menu reads from where it comes from: the menu knows only the interface, and
 * the class below fills it from the running event.
 */
#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IRideBannerInfoUIModel;
class ITokenEntitySystem;

/// What the progress menu shows above its pages.
class IQuestRotatingEventProgressMenuModel : public virtual Object {
public:
    virtual std::string Title() const = 0;
    virtual Ref<Sprite> HeaderIllustration() const = 0;
    virtual Ref<IRideBannerInfoUIModel> RideBannerModel() const = 0;
    virtual bool HasVipPass() const = 0;
    virtual bool IsRideUnlocked() const = 0;
    // Text for one moment only; it has to be asked for again to follow the clock.
    virtual std::string TimeLeft() const = 0;
};

/// That of the running event.
class QuestRotatingEventProgressMenuModel : public IQuestRotatingEventProgressMenuModel, public RotatingEventUIModel {
public:
    static void Describe(Type<QuestRotatingEventProgressMenuModel>& type);

    std::string Title() const override;
    Ref<Sprite> HeaderIllustration() const override;
    Ref<IRideBannerInfoUIModel> RideBannerModel() const override;
    bool HasVipPass() const override;
    bool IsRideUnlocked() const override;
    std::string TimeLeft() const override;

private:
    // The only dependency added here. The container, the UI service and the quests system that the
    // getters use come from RotatingEventUIModel.
    Inject<ITokenEntitySystem> _tokenEntitySystem;
};

} // namespace game
