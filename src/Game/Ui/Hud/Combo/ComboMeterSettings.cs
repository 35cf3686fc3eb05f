using Skyline.Engine.Core.Numerics;

namespace Skyline.Ui.Hud.Combo;

/// <summary>Timing, sizes, colours and quality words of the combo meter. All times are seconds.</summary>
public sealed record ComboMeterSettings
{
    /// <summary>Taking damage resets the combo.</summary>
    public bool IsComboBreakingEnabled { get; init; } = true;

    /// <summary>From the last hit to the completed display; the decrease animation plays at its end.</summary>
    public float DelayBeforeCompleteState { get; init; } = 4f;

    public float CompleteStateDuration { get; init; } = 2f;

    public IReadOnlyList<ValueColor> ValueColors { get; init; } = [];

    public required LabelSettings CountLabelSettings { get; init; }

    public required LabelSettings HitsLabelSettings { get; init; }

    public required LabelSettings QualityLabelSettings { get; init; }

    public IReadOnlyList<Quality> Qualities { get; init; } = [];

    /// <summary>The number's size factor after a hit.</summary>
    public required Curve IncreaseCurve { get; init; }

    /// <summary>The number's blend toward white after a hit.</summary>
    public required Curve IncreaseColorCurve { get; init; }

    public float IncreaseDuration { get; init; }

    /// <summary>The size factor of number and word while the combo runs out.</summary>
    public required Curve DecreaseCurve { get; init; }

    public float DecreaseDuration { get; init; }

    /// <summary>Blinks while the combo runs out.</summary>
    public float BlinksCount { get; init; } = 10f;

    public float BlinkStrength { get; init; } = 0.5f;

    /// <summary>The meter's scale while the completed display appears.</summary>
    public required Curve CompleteCurve { get; init; }

    public float CompleteDuration { get; init; }

    public float GetCountTextSize(int hits) => CountLabelSettings.GetSize(hits);

    public float GetHitsTextSize(int hits) => HitsLabelSettings.GetSize(hits);

    public float GetQualityTextSize(int hits) => QualityLabelSettings.GetSize(hits);

    /// <summary>A phrase key; empty for too few hits.</summary>
    public string GetQuality(int hits) => Qualities.LastOrDefault(quality => quality.Value < hits)?.Key ?? "";

    public Color GetTextColor(int hits) => ValueColors.LastOrDefault(color => color.Value < hits)?.Color ?? Color.White;

    /// <summary>The text colour above a number of hits.</summary>
    public sealed record ValueColor(int Value, Color Color);

    /// <summary>The key of the quality word above a number of hits.</summary>
    public sealed record Quality(int Value, string Key);

    /// <summary>A font size that grows with the hits.</summary>
    public sealed record LabelSettings(float MinSize, float MaxSize, float IncrementPerHit)
    {
        public float GetSize(int hits) => Math.Clamp(MinSize + IncrementPerHit * hits, MinSize, MaxSize);
    }
}
