/*
 * Keeps a set of debug panel buttons in step with the stored snapshots: one to start or stop
 * recording, then one for each snapshot key. ReGenerateOptions rebuilds the whole set and runs at
 * construction, on refresh, after a save and after recording is toggled. The mediator does the
 * saving, recording and restoring, while the provider lists and fetches snapshots.
 */
using Skyline.Configuration;
using Skyline.Debugging.Snapshots;
using Skyline.Engine.Debugging;

namespace Skyline.Debugging.Options;

/// <summary>Saves, records and loads snapshots.</summary>
[DebugCategory(Title, Order)]
public sealed class GameSnapshotsCheatOptions : ICheatOptions
{
    private const string Title = "Y Snapshot";
    private const int Order = 14;
    private const int RecordingOrder = 3;

    private readonly List<DebugOption> _buttons = [];
    private readonly DebugPanel _panel;
    private readonly IGameSnapshotsProvider _snapshots;
    private readonly IGameSnapshotMediator _mediator;

    public GameSnapshotsCheatOptions(DebugPanel panel, IGameSnapshotsProvider snapshots, IGameSnapshotMediator mediator)
    {
        _panel = panel;
        _snapshots = snapshots;
        _mediator = mediator;
        ReGenerateOptions();
    }

    [DebugOption("Save whole state")]
    public void SaveWholeState()
    {
        _mediator.SaveCurrentGameState();
        ReGenerateOptions();
    }

    [DebugOption("Refresh")]
    public void ReGenerateOptions()
    {
        // Has to come before Clear, because the list is the only record of which buttons to take
        // off the panel.
        _buttons.ForEach(_panel.Remove);
        _buttons.Clear();
        _snapshots.Refresh();
        AddButton(_mediator.IsRecording ? "Stop Recording" : "Start Recording", ToggleRecording);
        foreach (var key in _snapshots.Keys)
        {
            AddButton(key, () => Load(key));
        }
    }

    /// <summary>
    /// The count is read before the new button joins the list, so the recording button gets order 3
    /// + 0 = 3 and the first two snapshots get 4 and 5.
    /// </summary>
    private void AddButton(string label, Action press) =>
        _buttons.Add(_panel.Add(new DebugOption(label, new(Title, Order), RecordingOrder + _buttons.Count) { Press = press }));

    private void ToggleRecording()
    {
        if (_mediator.IsRecording)
        {
            _mediator.StopRecording();
        }
        else
        {
            _mediator.StartRecording();
        }

        // Rebuilt so that the label matches the new recording state.
        ReGenerateOptions();
    }

    private void Load(string key)
    {
        // A key that yields no snapshot leaves the game state as it is.
        if (_snapshots.Get(key) is { } snapshot)
        {
            _mediator.SetState(snapshot);
        }
    }
}
