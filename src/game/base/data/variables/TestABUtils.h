#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class IGameDynamicModel;
class IJsonSystem;

/// The temporary no-ads offer and its two store packs.
struct NoAdsTemporalConfig {
    static void Describe(Type<NoAdsTemporalConfig>& type);

    bool available = false;
    std::string inAppId1;
    std::string inAppId2;
};

/// What an absence earns up to `time_offline` seconds.
struct GradientEntry {
    static void Describe(Type<GradientEntry>& type);

    int time_offline = 0;
    double income_multiplier = 0;
    double star_multiplier = 0;
};

/// How the earnings change as an absence grows longer. The last entry also holds beyond its time.
struct OfflineIncomeGradient {
    static void Describe(Type<OfflineIncomeGradient>& type);

    /// 1 without entries.
    double GetMultiplier(int secondsOffline) const;

    List<GradientEntry> offline_income_gradient;
};

/// The settings of the switches, of which there are none so far.
class TestABUtilsSettings : public virtual Object {};

/// The switches and tuning values that the server sets for each player. Every read sees the latest variables; before
/// `Initialize`, the defaults.
class TestABUtils {
public:
    static void Initialize(const Ref<IGameDynamicModel>& gameDynamicModel, const Ref<IJsonSystem>& jsonSystem);
    static void BindSettings(const Ref<TestABUtilsSettings>& settings);

    /// True for "true" in any case, and for nothing else.
    static bool ParseStringToBool(std::string_view text) { return EqualsIgnoreCase(text, "true"); }

    static bool GeneratorManagers() { return false; }
    static bool NewNoAds() { return Switch("new_no_ads"); }
    static bool EnableHacks() { return Switch("enable_hacks"); }
    static bool X2MenuRework() { return Switch("x2_menu_rework"); }
    static bool NewWelcomePack() { return Switch("new_welcome_pack"); }
    static bool WelcomePackOverNoAds() { return Switch("welcome_pack_over_no_ads"); }
    static bool NewPermanentPurchases() { return Switch("new_permanent_purchases"); }
    static bool SlotsPremium() { return Switch("slots_premium"); }
    static bool NewGeneratorsMenu() { return Switch("new_generators_menu"); }
    static bool PremiumBonuses() { return Switch("premium_bonuses"); }
    static bool Minigames() { return Switch("minigames"); }
    static bool NewMonetization() { return Switch("new_monetization"); }
    static bool ShouldApplyCostReductionOnLevel0() { return Switch("SHOULD_APPLY_COST_REDUCTION_LEVEL_0"); }
    static bool GoldenGatesPromote() { return Switch("golden_gates_promote"); }
    static bool ExperienceVipNoAds() { return Switch("experience_vip_no_ads"); }
    static bool NewFTUE() { return Switch("new_ftue"); }
    static bool PremiumLevelUp() { return Switch("premium_level_up"); }
    static bool WorldMap() { return Switch("world_map"); }
    static bool ShowSpecialQuests() { return Switch("show_special_quests", true); }
    static bool SeasonPassRevamp() { return Switch("season_pass_revamp"); }
    static bool GeneratorVault() { return Switch("generator_vault"); }
    static bool Orders() { return Switch("orders"); }
    static bool CarnivalRevamp() { return Switch("carnival_revamp"); }
    static bool SuperVideos() { return Switch("super_videos"); }
    static bool TripleOffers() { return Switch("tripple_offers"); }
    static bool Roulette() { return Switch("roulette"); }
    static bool SpeedUpgrade() { return Switch("speed_upgrade"); }
    static bool ConstructionTime() { return Switch("construction_time"); }

    static int MinAdsToShowNoAds();
    static float HacksAndroidVersion() { return Number("hacks_android_version"); }
    static float HacksIOSVersion() { return Number("hacks_ios_version"); }
    static float WelcomeBackMultiplier() { return Number("welcome_back_multiplier"); }

    /// The share of a ride's offline income that it earns even without an automated vault.
    static float AutomationPortion() { return Number("welcome_back_automation_portion", 0.5); }

    static std::string WelcomeBackMultiplierJSON() { return Text("welcome_back_multiplier_dictionary"); }

    /// Without entries when the variable is absent or cannot be read.
    static OfflineIncomeGradient GetOffilineIncomeGradient();

    // These two are read once, by `Initialize`.
    static bool NoAdsTemporalEnabled();
    static List<std::string> GetNoAdsTemporalInApps();

private:
    static std::string Text(const std::string& variable, const std::string& fallback = {});
    static bool Switch(const std::string& variable, bool fallback = false);
    static float Number(const std::string& variable, double fallback = 0);
};

/// Hands the switches their settings.
class TestABUtilsInstaller : public SceneInstaller {
public:
    static void Describe(Type<TestABUtilsInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<TestABUtilsSettings> _settings;
};

} // namespace game
