#pragma once

// The calls that earn and spend what the server holds for the player.

#include "game/base/server/calls/CallWithPrizes.h"

namespace game {

/// Adds gems that the player has earned in the park.
class CallAddPremium : public CallBase {
public:
    CallAddPremium() : CallBase("/User/AddPremium", Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}

    void SetCurrency(const std::string& currency) { AddParameter("currency", currency); }
    void SetAmount(int amount) { AddParameter("amount", amount); }
};

/// Spends gems.
class CallUsePremium : public CallBase {
public:
    CallUsePremium() : CallBase("/User/UsePremium", Session::WhenMade, FillsPlayer | MovesValue) {}

    void SetAmount(int amount) { AddParameter("amount", amount); }
};

/// Buys an amount of a resource with gems.
class CallUserConvertResource : public CallBase {
public:
    CallUserConvertResource() : CallBase("User/ConvertResource", Session::WhenSent, FillsPlayer | MovesValue) {}

    void SetResource(const std::string& resource) { AppendParameter("resource", resource); }
    void SetAmount(int amount) { AppendParameter("amount", amount); }
};

/// Fills the store of a resource with gems.
class CallUserFillWarehouse : public CallBase {
public:
    CallUserFillWarehouse() : CallBase("User/FillWarehouse", Session::WhenSent, FillsPlayer | MovesValue) {}

    void SetResource(const std::string& resource) { AppendParameter("resource", resource); }
    void SetPercentage(float percentage) { AppendParameter("percentage", percentage); }
};

/// Buys tokens of a premium research.
class CallGetPremiumResearch : public CallWithPrizes {
public:
    CallGetPremiumResearch()
        : CallWithPrizes("/User/GetPremiumResearch", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetResearchId(const std::string& researchId) { AddParameter("researchId", researchId); }
    void SetResearchAmount(int researchAmount) { AddParameter("researchAmount", researchAmount); }
    void SetCurrencyType(const std::string& currencyType) { AddParameter("currencyType", currencyType); }
    void SetCurrencyAmount(int currencyAmount) { AddParameter("currencyAmount", currencyAmount); }
};

/// Buys draft boosters.
class CallGetDraftBooster : public CallBase {
public:
    CallGetDraftBooster() : CallBase("/User/GetDraftBooster", Session::WhenMade, FillsPlayer | MovesValue) {}

    void SetDraftBoosterId(const std::string& draftBoosterId) { AddParameter("draftBoosterId", draftBoosterId); }
    void SetDraftBoosterAmount(int draftBoosterAmount) { AddParameter("draftBoosterAmount", draftBoosterAmount); }
    void SetCurrencyType(const std::string& currencyType) { AddParameter("currenctyType", currencyType); }
    void SetCurrencyAmount(int currencyAmount) { AddParameter("currencyAmount", currencyAmount); }
};

/// Grants a reward that was drawn on the device, as the roulette's are.
class CallUserGiveReward : public CallWithPrizes {
public:
    static void Describe(Type<CallUserGiveReward>& type);

    CallUserGiveReward() : CallWithPrizes("User/GiveReward", Session::WhenSent, FillsPlayerAndDynamicData) {}

    void SetId(const std::string& id) { AddParameter("id", id); }
    void SetType(const std::string& type) { AddParameter("type", type); }
    void SetAmount(int amount) { AddParameter("amount", amount); }
    void SetVariant(int variant) { AddParameter("variant", variant); }

    std::string rewardId; ///< What was paid.
};

} // namespace game
