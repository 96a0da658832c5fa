#pragma once

#include "engine/core/Callback.h"

#include <optional>

namespace platform {

/// The kit that asks for the player's consent to the use of their data, where the law requires it.
/// The desktop form sends no data anywhere, so it asks only where it is given a region. It keeps the answer with the
/// preferences.
class ConsentKit {
public:
    enum class Status { Unknown, NotRequired, Required, Obtained };

    /// Nothing when all went well.
    using Failure = const std::optional<std::string>&;

    static ConsentKit& Default();

    // Both always call back, in a later frame.
    void UpdateConsentInformation(bool isUnderAgeOfConsent, const engine::Action<Failure>& onUpdated);
    void ShowFormIfRequired(const engine::Action<Failure>& onDismissed);

    Status GetStatus() const;

    std::optional<std::string> region; ///< The country code of a player whom the law may protect.
    bool isFailing = false;

private:
    bool IsRegionRegulated() const;
};

} // namespace platform
