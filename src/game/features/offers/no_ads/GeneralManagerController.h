#pragma once

#include "game/features/offers/no_ads/TimedOfferController.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IAssetProvider;

/// The offer of the general manager, who keeps an island earning for longer while the player is away.
class GeneralManagerController : public TimedOfferController {
public:
    /// What the analytics call its purchase.
    static constexpr const char* INAPP_CONTEXT = "GENERAL_MANAGER";

    static void Describe(Type<GeneralManagerController>& type);

    bool HasCurrentIslandGeneralManager() const;
    std::string RegularInAppId() const override;
    Ref<Sprite> GetManagerFaceSprite() const;

private:
    TimedOfferConfig ReadConfig() const override;
    bool IsOwned() const override { return HasCurrentIslandGeneralManager(); }

    Inject<IAssetProvider> _assetProvider;
};

} // namespace game
