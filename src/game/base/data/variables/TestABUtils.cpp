/*
 * Gives static access to the player's switches and tuning values, whose sources sit in one shared
 * `SwitchSources` record. `Text` and `Number` ask the variables on each call and `Switch` builds
 * on `Text`, while the no-ads offer is read once by `Initialize` and then served from the record.
 * Values that hold JSON pass through `ReadRecord`, which turns absent or malformed text into a
 * default record.
 */
#include "game/base/data/variables/TestABUtils.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/json/IJsonSystem.h"

namespace game {

namespace {

struct SwitchSources {
    Ref<IGameDynamicModel> gameDynamicModel;
    Ref<IJsonSystem> jsonSystem;
    Ref<TestABUtilsSettings> settings;
    NoAdsTemporalConfig noAdsTemporalConfig;
};

SwitchSources& Sources() {
    return PerRun<SwitchSources>();
}

/// A variable that is mistyped on the server must not stop the game, so it reads as if it were absent.
template <class Record>
Record ReadRecord(const std::string& text) {
    // An absent variable is a normal case and is not logged. This also returns before `jsonSystem`
    // is used when `Initialize` has not run yet.
    if (text.empty()) {
        return {};
    }
    try {
        return Sources().jsonSystem->DeserializeObject<Record>(text);
    } catch (const JsonError& error) {
        Debug::LogException(error);
        return {};
    }
}

} // namespace

DESCRIBE(NoAdsTemporalConfig) {
    FIELDS(available, inAppId1, inAppId2);
}

DESCRIBE(GradientEntry) {
    FIELDS(time_offline, income_multiplier, star_multiplier);
}

DESCRIBE(OfflineIncomeGradient) {
    FIELDS(offline_income_gradient);
}

double OfflineIncomeGradient::GetMultiplier(int secondsOffline) const {
    // Takes the first entry whose time lies above the absence, so the entries must be in rising
    // order of time. With a multiplier of 2 up to 60 seconds and 3 up to 120, an absence of 30
    // gives 2, exactly 60 already gives 3, and 500 gives 3 from the last entry.
    for (const GradientEntry& entry : offline_income_gradient) {
        if (entry.time_offline > secondsOffline) {
            return entry.income_multiplier;
        }
    }
    return offline_income_gradient.IsEmpty() ? 1 : offline_income_gradient.Last().income_multiplier;
}

REGISTER(TestABUtilsSettings);

void TestABUtils::Initialize(const Ref<IGameDynamicModel>& gameDynamicModel, const Ref<IJsonSystem>& jsonSystem) {
    // Both sources must be set before the offer is read, since `Text` and `ReadRecord` use them.
    Sources().gameDynamicModel = gameDynamicModel;
    Sources().jsonSystem = jsonSystem;
    Sources().noAdsTemporalConfig = ReadRecord<NoAdsTemporalConfig>(Text("no_ads_temporal"));
}

void TestABUtils::BindSettings(const Ref<TestABUtilsSettings>& settings) {
    Sources().settings = settings;
}

int TestABUtils::MinAdsToShowNoAds() {
    const Ref<IGameDynamicModel>& variables = Sources().gameDynamicModel;
    return variables ? ToInt(static_cast<double>(variables->GetVariableLong("min_ads_to_show_noads"))) : 0;
}

OfflineIncomeGradient TestABUtils::GetOffilineIncomeGradient() {
    return ReadRecord<OfflineIncomeGradient>(WelcomeBackMultiplierJSON());
}

bool TestABUtils::NoAdsTemporalEnabled() {
    return Sources().noAdsTemporalConfig.available;
}

List<std::string> TestABUtils::GetNoAdsTemporalInApps() {
    const NoAdsTemporalConfig& config = Sources().noAdsTemporalConfig;
    // The list has two entries even without an offer; the ids are then empty.
    return {config.inAppId1, config.inAppId2};
}

std::string TestABUtils::Text(const std::string& variable, const std::string& fallback) {
    const Ref<IGameDynamicModel>& variables = Sources().gameDynamicModel;
    return variables ? variables->GetVariableString(variable, fallback) : fallback;
}

bool TestABUtils::Switch(const std::string& variable, bool fallback) {
    // The fallback travels as text, so one parser decides both cases. It applies only when the
    // variables supply no value: a "1" reads as false even if the fallback is true.
    return ParseStringToBool(Text(variable, fallback ? "True" : "False"));
}

float TestABUtils::Number(const std::string& variable, double fallback) {
    const Ref<IGameDynamicModel>& variables = Sources().gameDynamicModel;
    return static_cast<float>(variables ? variables->GetVariableDouble(variable, fallback) : fallback);
}

DESCRIBE(TestABUtilsInstaller) {
    FIELDS(_settings);
}

void TestABUtilsInstaller::InstallBindings(Container& container) {
    // Nothing is bound in the container; the settings go straight to the shared record.
    TestABUtils::BindSettings(_settings);
}

} // namespace game
