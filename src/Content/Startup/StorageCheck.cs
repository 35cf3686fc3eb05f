using Skyline.App.Startup;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Storage;

namespace Skyline.Content.Startup;

/// <summary>Stops the start when the save data is unreadable or can't be written.</summary>
internal sealed class StorageCheck(Preferences preferences, DataFolder? folder, IGameHost host)
{
    private bool _playsUnsaved;
    private bool _isClaimedElsewhere;

    /// <summary>Whether the game may start; if not, the window says why.</summary>
    public bool Passes(IStartFailureWindow window)
    {
        if (_isClaimedElsewhere)
        {
            window.Show("startup.failed.unopened", new IOException(folder!.ClaimedElsewhere), RestartAfter("startup.failed.again", preferences.Load));
            return false;
        }

        if (_playsUnsaved)
        {
            return true;
        }

        var playUnsaved = RestartAfter("startup.failed.unsaved", () => _playsUnsaved = true);
        if (preferences.LoadFailure is { } unread)
        {
            // A new game would push a whole one aside.
            var (phraseKey, wayOut) = DataFolder.IsRefusal(unread)
                ? ("startup.failed.unopened", playUnsaved)
                : ("startup.failed.unread", RestartAfter("startup.failed.new", preferences.SetAside));
            window.Show(phraseKey, unread, RestartAfter("startup.failed.again", preferences.Load), wayOut);
            return false;
        }

        if (folder?.FindWriteFailure() is { } unwritten)
        {
            Log.Error("The game can't be saved", unwritten);

            // The folder may have been away altogether, with a saved game in it.
            window.Show("startup.failed.unwritten", unwritten, RestartAfter("startup.failed.again", preferences.Load), playUnsaved);
            return false;
        }

        return true;
    }

    /// <summary>A folder that was away has not been claimed yet, and another game may have come first.</summary>
    private StartFailureChoice RestartAfter(string phraseKey, Action mend) => new(phraseKey, () =>
    {
        _isClaimedElsewhere = folder?.TryClaim() == false;
        if (!_isClaimedElsewhere)
        {
            mend();
        }

        host.Restart();
    });
}
