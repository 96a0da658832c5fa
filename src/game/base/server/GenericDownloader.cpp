/*
 * Fetches texts over HTTP, each in a routine of the component, and reports through callbacks.
 */
#include "game/base/server/GenericDownloader.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "platform/device/Http.h"

namespace game {

REGISTER(GenericDownloader);

void GenericDownloader::DownloadText(const std::string& url, int retries, float seconds,
                                     Action<const std::string&> onOk, Action<int> onFail) {
    StartLastingRoutine(Download(url, retries, std::move(onOk), std::move(onFail)));
}

// Takes its arguments by value, since the routine outlives the call that started it.
Routine GenericDownloader::Download(std::string url, int retries, Action<const std::string&> onOk, Action<int> onFail) {
    for (; retries > 0; --retries) {
        const platform::HttpResponse response = co_await platform::Http::Get(url);
        if (!response.HasFailed()) {
            onOk(response.body);
            co_return;
        }
        Debug::LogError(fmt::format("ERROR DOWNLOADING {} Pending retries: {}", url, retries));
        // With 3 retries and no connection, the loop asks at 3, 2 and 1, and the last failure
        // reports.
        if (!response.IsConnectionError() || retries == 1) {
            onFail(response.status);
            co_return;
        }
    }
}

} // namespace game
