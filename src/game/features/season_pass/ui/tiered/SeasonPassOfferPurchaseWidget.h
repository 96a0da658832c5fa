#pragma once

#include "game/features/season_pass/ui/tiered/SeasonPassUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class GalvoraButton;
class IInAppsUIService;
class SeasonPassUISettings;

/// The pass's offer that is available now. The rest is to be read only while `ShouldShow`.
class ISeasonPassOfferPurchaseWidgetUIModel : public virtual Object {
public:
    virtual bool ShouldShow() const = 0;
    virtual std::string OfferInAppId() const = 0;
    virtual Ref<Sprite> OfferIcon() const = 0;
    virtual std::string Description() const = 0;
    /// Before the discount, and after it.
    virtual std::string Price() const = 0;
    virtual std::string TimedPrice() const = 0;
    /// The discount, in percent.
    virtual float OffValue() const = 0;
    bool IsDiscountActive() const { return OffValue() > 0; }
    virtual int TimeLeft() const = 0;
};

class SeasonPassOfferPurchaseWidgetUIModel : public ISeasonPassOfferPurchaseWidgetUIModel, public SeasonPassUIModel {
public:
    static void Describe(Type<SeasonPassOfferPurchaseWidgetUIModel>& type);
    using SeasonPassUIModel::SeasonPassUIModel;

    bool ShouldShow() const override { return _pass->HasAnyOfferAvailable(); }
    std::string OfferInAppId() const override;
    Ref<Sprite> OfferIcon() const override;
    std::string Description() const override;
    std::string Price() const override;
    std::string TimedPrice() const override;
    float OffValue() const override;
    int TimeLeft() const override;

private:
    bool IsEndOffer() const;

    Inject<IInAppsUIService> _inAppsUIService;
    Inject<SeasonPassUISettings> _settings;
};

class ISeasonPassOfferPurchaseWidgetEventsListener : public virtual Object {
public:
    virtual void OnPurchaseOfferButtonClicked(const std::string& inAppId) = 0;
};

/// The strip of the pass's menu that sells its offer. It is there only while one is.
class SeasonPassOfferPurchaseWidget
    : public BaseWidgetOf<ISeasonPassOfferPurchaseWidgetUIModel, ISeasonPassOfferPurchaseWidgetEventsListener> {
public:
    static void Describe(Type<SeasonPassOfferPurchaseWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshPrices();
    bool HasOfferChanged() const;

    Ref<Image> _offerImage;
    Ref<Label> _descriptionLabel;
    List<Ref<Label>> _priceLabels;
    Ref<Label> _timedPriceLabel;
    Ref<Label> _offLabel;
    Ref<Label> _timeLeftLabel;
    Ref<GalvoraButton> _buyButton;
    Ref<Node> _normalContent;
    Ref<Node> _timedContent;
    std::string _shownInAppId; ///< Empty while it is hidden.
};

} // namespace game
