using System.Collections;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Screens;

/// <summary>Changes to windows, and the game seconds to wait after them.</summary>
public sealed record SetActiveScreenPhaseConfig(IReadOnlyList<SetScreenConfig> Screens, float CompleteDelay) : IPhaseConfig;

/// <summary>Shows or hides windows. It never completes inside <see cref="IPhase.Enter"/>, even without a delay.</summary>
public sealed class SetActiveScreenPhase(SetActiveScreenPhaseConfig config, IWindowProvider windowProvider)
    : FunctionPhase<SetActiveScreenPhaseConfig>(config)
{
    private readonly CoroutineContainer _delay = new();

    public override IEnumerator Clear()
    {
        _delay.Stop();
        return base.Clear();
    }

    protected override IEnumerator OnPrepare()
    {
        ScreenHelper.SetActiveScreensOnPrepare(windowProvider, Config.Screens);
        return base.OnPrepare();
    }

    protected override void OnEnter()
    {
        ScreenHelper.SetActiveScreens(windowProvider, Config.Screens);
        _delay.Start(CoroutineExtention.WaitAndStart(Config.CompleteDelay, CompletePhase));
    }
}
