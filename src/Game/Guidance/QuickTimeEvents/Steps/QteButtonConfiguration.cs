using System.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>The settings that tap and hold buttons share.</summary>
public abstract record QteButtonConfiguration : IQuickTimeEventStepConfiguration
{
    public Sprite? Icon { get; init; }

    /// <summary>The input action whose keys press the button.</summary>
    public string InputAction { get; init; } = "";

    /// <summary>Canvas units from the middle of the screen.</summary>
    public Vector2 ScreenSpacePosition { get; init; }

    /// <summary>Real seconds until the step fails.</summary>
    public float MaxDuration { get; init; }

    /// <summary>Fill lost in a real second.</summary>
    public float DecaySpeed { get; init; }

    /// <summary>Seconds for which the finished button stays.</summary>
    public float HideDelay { get; init; }

    /// <summary>Seconds in which it then fades.</summary>
    public float HideDuration { get; init; }
}
