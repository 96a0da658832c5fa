/*
 * Declares what the manager popup needs from outside: a model, a service that makes it, and a
 * listener for its closing.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IGeneratorManagerWidgetModel;

class IGeneratorManagerInfoPopupUIModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual Ref<IGeneratorManagerWidgetModel> GeneratorManagerWidgetModel() const = 0;
};

/// What the popup of one manager shows.
class IGeneratorManagerInfoPopupUIService : public virtual Object {
public:
    virtual Ref<IGeneratorManagerInfoPopupUIModel> GetInfoPopupUIModel(const std::string& managerId) = 0;
    virtual bool ShouldShowNextLevelAutomatizationPanel(const std::string& managerId) const = 0;
};

class IGeneratorManagerInfoPopupEventsListener : public virtual Object {
public:
    // The popup calls this from PreHide, so it comes before the popup is hidden, whatever caused
    // that.
    virtual void OnCloseButtonClicked() = 0;
};

} // namespace game
