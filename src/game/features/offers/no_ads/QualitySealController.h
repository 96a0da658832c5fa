#pragma once

#include "game/features/offers/no_ads/TimedOfferController.h"

namespace game {

class GalvoraUISystem;
class NoAdsSaleController;
class TutorialSystem;

/// The offer of the quality seal, whose golden gates double an island's income. It can be pushed to a player without
/// ads, after every tenth investor.
class QualitySealController : public TimedOfferController {
public:
    static void Describe(Type<QualitySealController>& type);

    bool HasCurrentIslandQualitySeal() const;
    std::string RegularInAppId() const override;

    void OnVideoShownSuccess(const std::string& context);
    bool CanShowSale() const;
    /// The investors since it was last pushed.
    int AdsSeen() const;
    void SetAdsSeen(int count);

private:
    TimedOfferConfig ReadConfig() const override;
    bool IsOwned() const override { return HasCurrentIslandQualitySeal(); }

    Inject<NoAdsSaleController> _noAdsSale;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
