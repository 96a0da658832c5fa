// When the tutorials of what is on offer are due. Only the scene names these classes.

#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/tutorials/conditions/TutorialConditions.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelPremium.h"

namespace game {

// Start and completion exclude each other: the first needs the ride unbuilt, the second needs it
// built.
class TutorialGeneratorPremiumVikingRideConditions : public TutorialConditions {
    bool ShouldStart() const override {
        const Ref<GeneratorModelPremium> ride = VikingRide();
        // The null test on `ride` must stand before the calls made through it, because && stops at
        // the first false operand.
        return CheckBasicTutorialRequirements() && IsOn(MainIsland) && ride && !ride->IsBuilt() && ride->CanBeBuilt();
    }

    bool ShouldBeCompleted() const override { return VikingRide() && VikingRide()->IsBuilt(); }

    // Looks the ride up afresh on each call. When the lookup or the cast yields nothing the result
    // is null, and both answers above are then false.
    Ref<GeneratorModelPremium> VikingRide() const {
        const auto ride = _marketSystem->FindController("VIKING_RIDE").As<GeneratorControllerPremium>();
        return ride ? ride->Model() : nullptr;
    }
};
REGISTER(TutorialGeneratorPremiumVikingRideConditions);

class TutorialGetFirstNoAdsItemConditions : public TutorialConditions {
public:
    static void Describe(Type<TutorialGetFirstNoAdsItemConditions>& type) { INJECT(_noAdsSaleController); }

private:
    bool ShouldStart() const override {
        // While the new monetization test is on, this is never due. Otherwise evolution 1 is too
        // early and 2 is enough, on whichever island the player is.
        return !TestABUtils::NewMonetization() && CheckBasicTutorialRequirements() && Evolution() > 1;
    }

    bool ShouldBeCompleted() const override { return _noAdsSaleController->SkipAds(); }

    Inject<NoAdsSaleController> _noAdsSaleController;
};
REGISTER(TutorialGetFirstNoAdsItemConditions);

class TutorialVipCampaignConditions : public TutorialConditions {
    bool ShouldStart() const override {
        // The threshold is inclusive: a statistic of 299 is too low, 300 is enough.
        return CheckBasicTutorialRequirements() && IsOn(MainIsland) &&
               _marketSystem->GetStatistic("REACHLEVEL_SHOOTING_GALLERY") >= GalleryLevel;
    }

    bool ShouldBeCompleted() const override {
        // A count of 1 leaves the tutorial open, and 2 completes it.
        return _marketSystem->GetStatistic(QuestConstants::VIP_CAMPAIGN_VIDEOS_WATCHED) > 1;
    }

    static constexpr double GalleryLevel = 300;
};
REGISTER(TutorialVipCampaignConditions);

} // namespace game
