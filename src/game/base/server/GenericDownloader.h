#pragma once

#include "game/Game.h"

namespace game {

/// Fetches texts from the web.
class IGenericDownloader : public virtual Object {
public:
    virtual void InitEngine() = 0;
    /// Stops every download; none calls back.
    virtual void StopEngine() = 0;

    /// Tries up to `retries` times to connect, without a pause. An error status fails at once.
    /// `onFail` gets the HTTP status, which is 0 when nobody answered.
    virtual void DownloadText(const std::string& url, int retries, float seconds, Action<const std::string&> onOk,
                              Action<int> onFail) = 0;
};

/// Runs each download as a routine of its own.
class GenericDownloader : public Component, public IGenericDownloader {
public:
    void InitEngine() override {}
    void StopEngine() override { StopAllRoutines(); }
    void DownloadText(const std::string& url, int retries, float seconds, Action<const std::string&> onOk,
                      Action<int> onFail) override;

private:
    Routine Download(std::string url, int retries, Action<const std::string&> onOk, Action<int> onFail);
};

} // namespace game
