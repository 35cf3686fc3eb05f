using Skyline.Ui.Framework.Windows;
using Skyline.Utilities;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Signals;

namespace Skyline.Ui.Hud.Missions;

/// <summary>Runs the countdown that a phase asks for.</summary>
public sealed class TimerPopupViewMediator(IWindowModelsFactory windowModelsFactory, ISignalObservable signalBus)
    : IViewMediator, INeedInitialize, IDisposable
{
    private readonly CoroutineContainer _timerCoroutine = new();
    private TimerPopupViewModel _timerViewModel = null!;

    public void Initialize()
    {
        _timerViewModel = windowModelsFactory.Build<TimerPopupViewModel>(asSingle: true);
        _timerViewModel.TryShow.AddListener(_ => Enable());
        signalBus.Subscribe<SetActiveTimerPopupSignal>(SetActive);
    }

    /// <summary>Also called when the HUD returns, by which time the countdown may be over.</summary>
    public void Enable()
    {
        if (_timerCoroutine.IsPlaying)
        {
            _timerViewModel.Show.Execute(null);
        }
    }

    /// <summary>A running countdown goes on unseen.</summary>
    public void Disable()
    {
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<SetActiveTimerPopupSignal>(SetActive);
        _timerCoroutine.Stop();
    }

    private void SetActive(SetActiveTimerPopupSignal signal)
    {
        if (signal.State)
        {
            _timerCoroutine.Start(
                CoroutineExtention.StartLerp(signal.Duration, t => _timerViewModel.Time.Value = signal.Duration * (1f - t)));
            _timerViewModel.TryShow.Execute(null);
        }
        else
        {
            _timerCoroutine.Stop();
            _timerViewModel.Hide.Execute(null);
        }
    }
}
