/*
 * Holds one link's fixed parts and its changing growth state; the latter isn't on IVisualLinkData,
 * so callers with only the interface can't see it.
 */
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Links;

/// <inheritdoc cref="IVisualLinkData"/>
internal sealed class VisualLinkData : IVisualLinkData
{
    public required Line Line { get; init; }

    public required VisualLinkConfig Config { get; init; }

    public required SceneObject From { get; init; }

    public required SceneObject To { get; init; }

    /// <summary>From 0, not yet grown, to 1, at full length.</summary>
    public float Progress { get; set; }

    public bool IsShrinking { get; set; }
}
