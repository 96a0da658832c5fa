/*
 * Decides whether the player has to be asked for consent, asks, and keeps the outcome in the
 * preferences. `UpdateConsentInformation` comes first, since it stores the status that
 * `ShowFormIfRequired` reads. Both answer through a callback, and the stored values carry over to
 * later calls.
 */
#include "platform/kits/ConsentKit.h"

#include "engine/core/Engine.h"
#include "engine/core/Text.h"
#include "platform/device/Preferences.h"
#include "platform/kits/KitLog.h"
#include "platform/kits/KitScreens.h"

namespace platform {

using namespace engine;

namespace {

constexpr const char* StatusKey = "consent_status";
constexpr const char* AnsweredKey = "consent_answered";

/// The European Economic Area, the United Kingdom and Switzerland.
constexpr const char* RegulatedRegions =
    "AT BE BG CH CY CZ DE DK EE ES FI FR GB GR HR HU IE IS IT LI LT LU LV MT NL NO PL PT RO SE SI SK";

// The number of the enumerator is what gets stored, so reordering `Status` would change the
// meaning of answers already saved.
void Store(ConsentKit::Status status) {
    Preferences::SetInt(StatusKey, static_cast<int>(status));
}

} // namespace

ConsentKit& ConsentKit::Default() {
    return PerRun<ConsentKit>();
}

void ConsentKit::UpdateConsentInformation(bool isUnderAgeOfConsent, const Action<Failure>& onUpdated) {
    KitLog::Write("consent.UpdateConsentInformation", {isUnderAgeOfConsent});
    Engine::Current().Post([this, onUpdated] {
        if (isFailing) {
            onUpdated("The consent service cannot be reached");
            return;
        }
        // Consent once obtained is kept; any other status is worked out again from the region.
        // "GB" gives `Required`, while "US" or no region gives `NotRequired`.
        if (GetStatus() != Status::Obtained) {
            Store(IsRegionRegulated() ? Status::Required : Status::NotRequired);
        }
        onUpdated(std::nullopt);
    });
}

void ConsentKit::ShowFormIfRequired(const Action<Failure>& onDismissed) {
    // A refusal leaves the status at `Required`, so the separate answered flag is what stops the
    // form from coming back.
    if (GetStatus() != Status::Required || Preferences::GetBool(AnsweredKey)) {
        Engine::Current().Post([onDismissed] { onDismissed(std::nullopt); });
        return;
    }
    const auto onAnswer = [onDismissed](bool isGranted) {
        KitLog::Write("consent.Answer", {isGranted});
        Preferences::SetBool(AnsweredKey, true);
        Store(isGranted ? Status::Obtained : Status::Required);
        onDismissed(std::nullopt);
    };
    KitDialog::Show("ConsentForm", Unowned(onAnswer));
}

ConsentKit::Status ConsentKit::GetStatus() const {
    return static_cast<Status>(Preferences::GetInt(StatusKey));
}

bool ConsentKit::IsRegionRegulated() const {
    return region && SplitWords(RegulatedRegions).Contains(*region);
}

} // namespace platform
