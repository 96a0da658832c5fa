#pragma once

#include "game/Game.h"

namespace game {

class BoosterStaticModel;
class GalvoraInGameStaticModel;
class GalvoraItemStaticModel;
class InAppStaticModel;
class TimeWarpService;

/// What the shop and the inventory show of an item.
class UIItemModel : public virtual Object {
public:
    explicit UIItemModel(const Ref<GalvoraItemStaticModel>& item) : itemStaticModel(item) {}

    std::string Id() const;
    std::string Type() const;
    std::string Icon() const;
    /// In seconds, for an item that lasts.
    int Duration() const;
    std::string DurationText() const;

private:
    Ref<GalvoraItemStaticModel> itemStaticModel;
};

/// An item that is bought inside the game.
class UIIngameItemModel : public UIItemModel {
public:
    using UIItemModel::UIItemModel;

    void AssociateIngame(const Ref<GalvoraInGameStaticModel>& record) { ingame = record; }
    const Ref<GalvoraInGameStaticModel>& AssociatedIngame() const { return ingame; }
    /// 0 while it is not for sale.
    int IngamePrice() const;

private:
    Ref<GalvoraInGameStaticModel> ingame;
};

/// A booster of the drafts.
class UIDraftBoosterModel : public UIIngameItemModel {
public:
    using UIIngameItemModel::UIIngameItemModel;
};

/// A booster of the park, with the range of its bonus.
class UIGalvoraBoosterModel : public UIIngameItemModel {
public:
    static constexpr const char* QUANTITY_FORMAT_TEMPLATE = "+{0}~{1}";

    UIGalvoraBoosterModel(const Ref<GalvoraItemStaticModel>& item, const Ref<BoosterStaticModel>& booster)
        : UIIngameItemModel(item), _boosterStaticModel(booster) {}

    int BonusMinValue() const;
    int BonusMaxValue() const;
    std::string BonusRangeText() const;

private:
    Ref<BoosterStaticModel> _boosterStaticModel;
};

/// A time warp, with the money that it would bring.
class UITimeWarpModel : public UIIngameItemModel {
public:
    static void Describe(engine::Type<UITimeWarpModel>& type);

    using UIIngameItemModel::UIIngameItemModel;

    void RefreshMoneyGenerated();
    double MoneyGenerated() const { return moneyGenerated; }
    std::string MoneyText() const;

private:
    Inject<TimeWarpService> _timeWarpService;
    double moneyGenerated = 0;
};

/// A time without ads, which is bought in the store.
class UINoAdsItemModel : public UIItemModel {
public:
    using UIItemModel::UIItemModel;

    void AssociateInApp(const Ref<InAppStaticModel>& record) { inapp = record; }
    const Ref<InAppStaticModel>& AssociatedInApp() const { return inapp; }
    /// 0 while it is not for sale.
    int InAppPrice() const;

private:
    Ref<InAppStaticModel> inapp;
};

} // namespace game
