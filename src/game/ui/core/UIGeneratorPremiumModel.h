/*
 * Joins a premium generator's static record, given at construction, with an in-app record that is
 * attached afterwards.
 */
#pragma once

#include "game/Game.h"

namespace game::data {
class InAppStaticModel;
}

namespace game::park {
class GeneratorStaticModelPremium;
}

namespace game::ui {

/// What the menus show of a premium ride's offer.
class UIGeneratorPremiumModel : public virtual Object {
public:
    explicit UIGeneratorPremiumModel(const Ref<GeneratorStaticModelPremium>& record) : generatorStaticModel(record) {}

    // Until this is called `InApp()` returns an empty reference; a second call replaces the
    // earlier record.
    void AssociateInApp(const Ref<InAppStaticModel>& record) { inApp = record; }
    const Ref<InAppStaticModel>& InApp() const { return inApp; }

private:
    Ref<GeneratorStaticModelPremium> generatorStaticModel;
    Ref<InAppStaticModel> inApp;
};

} // namespace game::ui
