#pragma once

#include "game/Game.h"

namespace game {

/// What a development build reports. A release build reports everything.
class AnalyticsSettings : public virtual Object {
public:
    static void Describe(Type<AnalyticsSettings>& type);

    bool AreAnalyticsEnabled() const;
    bool AreTestPurchaseAnalyticsEnabled() const;

private:
    bool _analyticsInDevelopmentEnabled = false;
    bool _testPurchaseAnalyticsEnabled = false;
};

} // namespace game
