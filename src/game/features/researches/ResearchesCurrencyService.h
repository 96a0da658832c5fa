/*
 * Reads how many gems the player has, and asks for some to be spent on a research. SpendGems
 * returns nothing: the outcome comes through the two callbacks alone, so a caller must not take
 * the gems as spent, or raise a level, when the call returns.
 */
#pragma once

#include "game/Game.h"

namespace game {

class SpendPremiumResourceAdapter;
class UserController;

/// The gems that researches are paid with.
class IResearchesCurrencyService : public virtual Object {
public:
    virtual int GetGemsAmount() const = 0;
    virtual void SpendGems(int amount, const Action<>& onSuccess, const Action<>& onFail, const std::string& researchId,
                           const List<std::string>& context) = 0;
};

/// Spends the gems on the server.
class ResearchesCurrencyService : public IResearchesCurrencyService {
public:
    static constexpr const char* RESOURCE = "gems";

    static void Describe(Type<ResearchesCurrencyService>& type);

    int GetGemsAmount() const override;
    void SpendGems(int amount, const Action<>& onSuccess, const Action<>& onFail, const std::string& researchId,
                   const List<std::string>& context) override;

private:
    Inject<UserController> _userController;
    Inject<SpendPremiumResourceAdapter> _spendAdapter;
};

} // namespace game
