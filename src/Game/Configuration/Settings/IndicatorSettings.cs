using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Ui.Hud;

namespace Skyline.Configuration.Settings;

/// <summary>The appearance of one type of marker.</summary>
public sealed record IndicatorSettings
{
    public required IndicatorType Type { get; init; }

    public required Sprite Icon { get; init; }

    public required Sprite HighlightIcon { get; init; }

    /// <summary>Metres from the marked thing.</summary>
    public Vector2 Offset { get; init; }

    /// <summary>Seconds until an alert goes by itself.</summary>
    public float Lifetime { get; init; }

    /// <summary>Nearer than these metres the marker is hidden.</summary>
    public float MinIndicatorShowDistance { get; init; }

    public bool ShowArrow { get; init; }

    public UiClip? HighlighAnimation { get; init; }

    public bool PlayHighlightAnimation { get; init; }

    public bool PlayAppearAnimation { get; init; }

    public bool PlayIconAnimation { get; init; }

    public Color IconColor { get; init; }

    public Color HighlightColor { get; init; }

    public Color ArrowColor { get; init; }

    /// <summary>Where the distance is written, from the icon's middle.</summary>
    public Vector2 DistancePosition { get; init; }

    public bool ShowDistanceOffScreen { get; init; }

    public bool ShowIconOffScreen { get; init; }

    /// <summary>Nearer than these metres the distance is not written.</summary>
    public float MinDistanceShowDistance { get; init; }
}
