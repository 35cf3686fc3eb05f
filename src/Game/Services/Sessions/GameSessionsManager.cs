using System.Globalization;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Services.Reporting;

namespace Skyline.Services.Sessions;

/// <summary>Measures the time the game has focus and persists the total across runs.</summary>
public sealed class GameSessionsManager(Runtime runtime, SignalBus signalBus)
    : ISessionsDetector, ISessionsInfoProvider, IInitialize, IDisposable
{
    private const string TotalPlayTimeKey = "TotalPlayTime";

    private readonly GameSession _currentSession = new(runtime.Clock);

    public event Action? OnSessionStarted;

    public event Action? OnSessionFinished;

    public long TotalGameTime => StoredPlayTime + CurrentSessionLasted;

    public long CurrentSessionLasted => _currentSession.Duration;

    private long StoredPlayTime
    {
        get => long.Parse(runtime.Preferences.GetString(TotalPlayTimeKey, "0"), CultureInfo.InvariantCulture);
        set => runtime.Preferences.SetProtected(TotalPlayTimeKey, value.ToString(CultureInfo.InvariantCulture));
    }

    public void Initialize()
    {
        runtime.FocusChanged += OnFocusChanged;
        runtime.Quitting += OnQuitting;
        if (runtime.HasFocus)
        {
            Start();
        }
    }

    public void Dispose()
    {
        runtime.FocusChanged -= OnFocusChanged;
        runtime.Quitting -= OnQuitting;
    }

    private void OnFocusChanged()
    {
        if (runtime.HasFocus)
        {
            Start();
        }
        else
        {
            StopAndSave();
        }
    }

    private void OnQuitting()
    {
        signalBus.Fire(new AnalyticEventSignal(LevelPlayAction.Fail, "GameClosed"));
        StopAndSave();
    }

    private void Start()
    {
        _currentSession.Start();
        OnSessionStarted?.Invoke();
    }

    private void StopAndSave()
    {
        _currentSession.Stop();
        StoredPlayTime += _currentSession.Duration;
        _currentSession.Reset();
        OnSessionFinished?.Invoke();
    }
}
