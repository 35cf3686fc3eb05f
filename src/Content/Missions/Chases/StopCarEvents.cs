using System.Numerics;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Guidance.QuickTimeEvents;
using Skyline.Guidance.QuickTimeEvents.Steps;
using Skyline.Presentation.Input;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Chases;

/// <summary>The quick-time events that stop a car, from the easiest to the hardest. Three taps a second win each.</summary>
internal sealed class StopCarEvents
{
    private static readonly Vector2 Middle = new(-300f, -250f);
    private static readonly Vector2 Aside = new(150f, 0f);
    private static readonly QteWaitStepConfiguration Breath = new(0.15f);
    private static readonly QteWaitStepConfiguration Watch = new(0.7f);

    private readonly Sprite _haulIcon = ThreadIcons.Yank();
    private readonly Sprite _braceIcon = SkillIcons.Zip();

    public QuickTimeEventConfiguration Haul() => new(Breath, Tap(Middle, taps: 9));

    public QuickTimeEventConfiguration BraceThenHaul() => new(Breath, Hold(Middle - Aside), Jolt(), Tap(Middle + Aside, taps: 8));

    /// <summary>Three grips, with time to see what each tears off.</summary>
    public QuickTimeEventConfiguration GripByGrip() => new(
        Breath, Tap(Middle, taps: 7), Jolt(), Watch, Hold(Middle - Aside), Jolt(), Watch,
        new QteParallelStepsConfiguration(Hold(Middle - Aside), Tap(Middle + Aside, taps: 9)));

    private static QteShowVignetteStepConfig Jolt() => new(new VignetteBlinkConfig
    {
        ShowColor = Palette.Sun with { A = 0.7f },
        HideColor = Palette.Sun with { A = 0f },
        Curve = Curve.Smooth((0f, 0f), (0.2f, 1f), (1f, 0f)),
        Duration = 0.5f,
        InterruptPreviousBlink = true,
    });

    private QteButtonStepConfiguration Tap(Vector2 position, int taps) => new()
    {
        Icon = _haulIcon, InputAction = SkillFamilies.Attack, ScreenSpacePosition = position, MaxDuration = 6f,
        OneTapFillAmount = 1f / taps, DecaySpeed = 0.1f, HideDelay = 0.25f, HideDuration = 0.2f,
    };

    private QteHoldButtonStepConfiguration Hold(Vector2 position) => new()
    {
        Icon = _braceIcon, InputAction = SkillFamilies.WebZip, ScreenSpacePosition = position, MaxDuration = 6f,
        IncreaseSpeed = 0.65f, DecaySpeed = 0.4f, HideDelay = 0.25f, HideDuration = 0.2f,
    };
}
