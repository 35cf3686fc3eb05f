using Skyline.Engine.Core.Time;
using Skyline.Presentation.Input;

namespace Skyline.Guidance.Tutorials.Reporting;

/// <summary>Measures how the player gets through the swing lesson, in real seconds.</summary>
public sealed class BlockingTutorialMissionState(int number, Clock clock)
{
    private readonly double _startTutorialTime = clock.RealTime;
    private readonly ButtonUseCounter _button = new();
    private double _startHoldTutorialTime;
    private double _startReleaseTutorialTime;

    /// <summary>The campaign level.</summary>
    public int Number { get; } = number;

    public int WebSwingTaps => _button.Taps;

    public int WebSwingHolds => _button.Holds;

    public float Duration { get; private set; }

    public float BeforeHoldDuration { get; private set; }

    public float BeforeReleaseDuration { get; private set; }

    /// <summary>Durations are in milliseconds.</summary>
    public IReadOnlyDictionary<string, object?> AnalyticArguments => new Dictionary<string, object?>
    {
        ["Number"] = Number,
        ["WebSwingTaps"] = WebSwingTaps,
        ["WebSwingHolds"] = WebSwingHolds,
        ["Duration"] = Duration * 1000f,
        ["BeforeHoldDuration"] = BeforeHoldDuration * 1000f,
        ["BeforeReleaseDuration"] = BeforeReleaseDuration * 1000f,
    };

    public void StartHold() => _startHoldTutorialTime = clock.RealTime;

    public void CompleteHold() => BeforeHoldDuration = Since(_startHoldTutorialTime);

    public void StartRelease() => _startReleaseTutorialTime = clock.RealTime;

    public void CompleteRelease() => BeforeReleaseDuration = Since(_startReleaseTutorialTime);

    public void Complete() => Duration = Since(_startTutorialTime);

    public void SetWebSwingButtonState(ButtonState state) => _button.SetState(state);

    private float Since(double time) => (float)(clock.RealTime - time);
}
