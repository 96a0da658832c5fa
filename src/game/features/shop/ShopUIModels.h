/*
 * Declares the models that the shop's widgets read through the interfaces of IShopUIService.h. The
 * models for real data hold a reference to one static row and look values up when asked. Those
 * with injected services are made through the container by ShopUIService, while InGameUIModel
 * needs no services and is made directly. The manager spin model calls back into the shop service
 * to learn whether a spin is owed.
 */
#pragma once

#include "game/features/shop/IShopUIService.h"

namespace engine {
class Sprite;
}

namespace game {

class GachaSpinStaticModel;
class GalvoraInGameStaticModel;
class InAppSystem;
class InAppStaticModel;
class IResourceUIModel;
class MarketGameStaticModel;
class VideoDailyCounterSpinUseCases;

class InAppUIModel : public virtual IInAppUIModel {
public:
    static void Describe(Type<InAppUIModel>& type);
    // The accessors read the row without a null check, so a valid row must be passed.
    // ShopUIService checks the id against the catalogue before it creates one.
    explicit InAppUIModel(Ref<InAppStaticModel> inApp) : _inApp(std::move(inApp)) {}

    std::string Id() const override;
    std::string Sku() const override;
    std::string Price() const override;
    Ref<Sprite> Icon() const override;
    std::string Featured() const override;

protected:
    Ref<InAppStaticModel> _inApp;

private:
    Inject<InAppSystem> _inAppSystem;
};

// Needs nothing but its article, which it shares by reference and must not be given as null.
class InGameUIModel : public IInGameUIModel {
public:
    explicit InGameUIModel(Ref<GalvoraInGameStaticModel> article) : _article(std::move(article)) {}

    std::string Id() const override;
    Ref<Sprite> Icon() const override;
    std::string Amount() const override;
    std::string Price() const override;
    std::string Item() const override;
    int PriceAmount() const override;

private:
    Ref<GalvoraInGameStaticModel> _article;
};

/// For previews.
class TestInGameUIModel : public IInGameUIModel {
public:
    // Every getter returns the public field of the same name, so a preview sets up its case by
    // plain assignment.
    std::string Id() const override { return id; }
    Ref<Sprite> Icon() const override { return icon; }
    std::string Amount() const override { return amount; }
    std::string Price() const override { return price; }
    std::string Item() const override { return item; }
    int PriceAmount() const override { return priceAmount; }

    std::string id;
    Ref<Sprite> icon;
    std::string amount;
    std::string price;
    std::string item;
    int priceAmount = 0;
};

class SpinUIModel : public ISpinUIModel {
public:
    static void Describe(Type<SpinUIModel>& type);
    explicit SpinUIModel(Ref<GachaSpinStaticModel> spin) : _spin(std::move(spin)) {}

    std::string Id() const override;
    Ref<Sprite> Icon() const override;
    Ref<IResourceUIModel> Cost() const override;

private:
    Inject<MarketGameStaticModel> _gameStaticModel;
    Ref<GachaSpinStaticModel> _spin;
};

/// A pack of managers' cards, which may be had for a video a few times a day.
class ManagerSpinUIModel : public SpinUIModel {
public:
    // VIDEO covers both a video ready to play and a spin already owed. VIDEO_COOLDOWN is a spin
    // that has a video, but none to claim now. BUY is a spin without any video.
    enum class eState { BUY, VIDEO, VIDEO_COOLDOWN };

    static void Describe(Type<ManagerSpinUIModel>& type);
    using SpinUIModel::SpinUIModel;

    eState State() const;
    bool IsVideoAvailable() const;
    bool IsVideoSpin() const;
    int TimeRemainingToNextVideo() const;
    int MaxCounter() const;
    /// The videos that are left today.
    int CurrentCounter() const;

private:
    Inject<IShopUIService> _shopUIService;
    Inject<VideoDailyCounterSpinUseCases> _videoSpins;
};

} // namespace game
