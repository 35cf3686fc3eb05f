using Skyline.Engine.Core.Time;
using Skyline.Presentation.Input;

namespace Skyline.Guidance.Tutorials.Reporting;

/// <summary>Measures the way from the swing lesson to the first battle, in real seconds.</summary>
public sealed class JourneyToMissionState(Clock clock)
{
    private readonly double _startJourneyTime = clock.RealTime;
    private readonly ButtonUseCounter _button = new();
    private readonly Situation _onGround = new(clock);
    private readonly Situation _onWall = new(clock);
    private readonly Situation _inAir = new(clock);

    public int WebSwingButtonTaps => _button.Taps;

    public int WebSwingButtonHolds => _button.Holds;

    public int WebSwingUsed { get; set; }

    public float TotalDuration { get; private set; }

    public float DurationOnGround => _onGround.Duration;

    public float DurationOnWall => _onWall.Duration;

    public float DurationInAir => _inAir.Duration;

    /// <summary>Durations are in milliseconds.</summary>
    public IReadOnlyDictionary<string, object?> AnalyticArguments => new Dictionary<string, object?>
    {
        ["WebSwingButtonTaps"] = WebSwingButtonTaps,
        ["WebSwingButtonHolds"] = WebSwingButtonHolds,
        ["WebSwingUsed"] = WebSwingUsed,
        ["TotalDuration"] = TotalDuration * 1000f,
        ["DurationOnGround"] = DurationOnGround * 1000f,
        ["DurationOnWall"] = DurationOnWall * 1000f,
        ["DurationInAir"] = DurationInAir * 1000f,
    };

    public void SetOnGround(bool value) => _onGround.Set(value);

    public void SetOnWall(bool value) => _onWall.Set(value);

    public void SetInAir(bool value) => _inAir.Set(value);

    public void SetWebSwingButtonState(ButtonState state) => _button.SetState(state);

    public void Complete()
    {
        SetOnGround(false);
        SetOnWall(false);
        SetInAir(false);
        TotalDuration = (float)(clock.RealTime - _startJourneyTime);
    }

    private sealed class Situation(Clock clock)
    {
        private double? _since;

        public float Duration { get; private set; }

        public void Set(bool isOn)
        {
            if (isOn)
            {
                _since ??= clock.RealTime;
            }
            else if (_since is { } since)
            {
                Duration += (float)(clock.RealTime - since);
                _since = null;
            }
        }
    }
}
