#pragma once

#include "game/Game.h"

namespace game {

/// What a track's ticket offers now.
class IPassTicketTagWidgetUIModel : public virtual Object {
public:
    enum class eState { NONE, CLAIM, PURCHASE };

    virtual std::string TierId() const = 0;
    virtual eState State() const = 0;
    virtual std::string Price() const = 0;
    /// The track's prizes that wait to be claimed.
    virtual int AlertAmount() const = 0;
};

ENUM_NAMES(IPassTicketTagWidgetUIModel::eState, NONE, CLAIM, PURCHASE);

class IPassTicketWidgetUIModel : public virtual Object {
public:
    virtual std::string TierId() const = 0;
    virtual Ref<IPassTicketTagWidgetUIModel> TicketTagModel() const = 0;
};

/// What an event knows of one of its tracks.
class IPassTicketData : public virtual Object {
public:
    virtual std::string TierId() const = 0;
    /// The product that buys the track; empty when none does.
    virtual std::string InAppId() const = 0;
    virtual bool CanBeBought() const = 0;
    virtual int AlertAmount() const = 0;
    IPassTicketTagWidgetUIModel::eState TagState() const;
};

/// Made with `Create<PassTicketWidgetUIModel>(ticketData)`.
class PassTicketWidgetUIModel : public IPassTicketWidgetUIModel {
public:
    static void Describe(Type<PassTicketWidgetUIModel>& type);
    explicit PassTicketWidgetUIModel(const Ref<IPassTicketData>& data) : _data(data) {}

    std::string TierId() const override { return _data->TierId(); }
    Ref<IPassTicketTagWidgetUIModel> TicketTagModel() const override;

private:
    Inject<Container> _container;
    Ref<IPassTicketData> _data;
};

} // namespace game
