#pragma once

#include "game/Game.h"

namespace engine {
class Label;
}
namespace game {

class AdsUpgradeLevelsService;
class PremiumMarketTestABButton;

/// Offers levels for a video, with the day's count of videos, or the time until the next.
class ButtonLevelWithAds : public Component {
public:
    static constexpr const char* VideoKind = "UPGRADE_LEVELS";

    static void Describe(Type<ButtonLevelWithAds>& type);

    void Initialize();

    /// The target is the thing to be levelled.
    void Refresh(const std::string& targetId);
    void RefreshDailyWatched(const std::string& targetId, const std::string& cooldownId);

    Ref<PremiumMarketTestABButton> button;

private:
    Inject<AdsUpgradeLevelsService> _adsUpgradeService;
    Ref<Node> _availableGroup;
    Ref<Node> _cooldownGroup;
    Ref<Label> _watchedLabel;
    Ref<Label> _cooldownLabel;
};

} // namespace game
