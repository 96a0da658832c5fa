/*
 * Declares the HUD widget for the pass's offers and the models behind it. The widget's model
 * supplies a list of offer models, each with an in-app id, an icon and ready-made texts. A click
 * leaves through the listener together with the model of the clicked offer, so the receiver learns
 * from it what to sell.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Sprite;
}

namespace game {

class ISeasonPassEventSystem;
class MainMenuNewSeasonPassOfferWidgetPool;

/// One offer of the pass on the HUD.
class IMainMenuNewSeasonPassOfferWidgetModel : public virtual Object {
public:
    virtual std::string GetInAppId() const = 0;
    virtual Ref<Sprite> GetIcon() const = 0;
    virtual std::string GetOffLabelText() const = 0;
    // Finished text, not a number of seconds, so a countdown on screen moves only when this is
    // read again.
    virtual std::string GetRemainingTimeText() const = 0;
};

class IMainMenuNewSeasonPassOffersWidgetModel : public virtual Object {
public:
    virtual List<Ref<IMainMenuNewSeasonPassOfferWidgetModel>> OfferModels() const = 0;
};

/// The offer that is available now, if one is.
class MainMenuNewSeasonPassOffersWidgetModel : public IMainMenuNewSeasonPassOffersWidgetModel {
public:
    static void Describe(Type<MainMenuNewSeasonPassOffersWidgetModel>& type);

    List<Ref<IMainMenuNewSeasonPassOfferWidgetModel>> OfferModels() const override;

private:
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<Container> _container;
};

class IMainMenuNewSeasonPassOfferWidgetEventsListener : public virtual Object {
public:
    // The offer comes by reference. A handler that finishes later should keep its in-app id, not
    // the reference.
    virtual void OnMainMenuNewSeasonPassOfferClicked(const IMainMenuNewSeasonPassOfferWidgetModel& offer) = 0;
};

/// The HUD's buttons for the pass's offers. It takes no room without one.
class MainMenuNewSeasonPassOffersWidget
    : public BaseWidgetOf<IMainMenuNewSeasonPassOffersWidgetModel, IMainMenuNewSeasonPassOfferWidgetEventsListener> {
public:
    static void Describe(Type<MainMenuNewSeasonPassOffersWidget>& type);

protected:
    void SetListenerInternal(const Ref<IMainMenuNewSeasonPassOfferWidgetEventsListener>& listener) override;
    void TickInternal(float deltaTime) override;

private:
    Ref<MainMenuNewSeasonPassOfferWidgetPool> _offersPool;
};

} // namespace game
