#pragma once

#include "game/features/offers/piggy_bank/ui/PiggyBankInfoWidget.h"

namespace game {

class IInAppsUIService;
class IPiggyBankSystem;
class IResourcesCacheService;

/// The piggy bank as its menu shows it: without the gems that are still to fly in.
class IPiggyBankMenuModel : public PiggyBankInfoWidget::IModel {
public:
    /// The minimum stands at 0.5, the maximum at 1.
    virtual float Progress() const = 0;
    virtual std::string ProgressString() const = 0;
    virtual std::string MinGems() const = 0;
    virtual std::string MaxGems() const = 0;
    virtual std::string TimeLeft() const = 0;
    virtual std::string Level() const = 0;
    /// With the gems that have not landed yet.
    virtual std::string CurrentGemsAmount() const = 0;
    virtual std::string PurchasePrice() const = 0;
    virtual bool HasTimeLeftActive() const = 0;
    virtual bool HasReachedMin() const = 0;
    virtual bool HasReachedMax() const = 0;
    /// What a gem costs less than in the smallest pack.
    virtual std::string Discount() const = 0;
    virtual std::string SaveAtLeastText() const = 0;
    virtual bool HasReachedMaxLevel() const = 0;
};

/// Holds nothing: every answer is the bank's of the moment.
class PiggyBankMenuModel : public IPiggyBankMenuModel {
public:
    static void Describe(Type<PiggyBankMenuModel>& type);

    std::string Info() const override;
    float Progress() const override;
    std::string ProgressString() const override;
    std::string MinGems() const override;
    std::string MaxGems() const override;
    std::string TimeLeft() const override;
    std::string Level() const override;
    std::string CurrentGemsAmount() const override;
    std::string PurchasePrice() const override;
    bool HasTimeLeftActive() const override;
    bool HasReachedMin() const override;
    bool HasReachedMax() const override;
    std::string Discount() const override;
    std::string SaveAtLeastText() const override;
    bool HasReachedMaxLevel() const override;

private:
    int Shown() const;
    int Minimum() const;
    int Maximum() const;
    int DiscountPercent() const;

    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<IResourcesCacheService> _resourcesCache;
};

} // namespace game
