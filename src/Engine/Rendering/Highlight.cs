using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Rendering;

/// <summary>Highlights an object and its children: an outline visible through walls, or a tinted silhouette where it is occluded.</summary>
public sealed class Highlight : Component
{
    private readonly List<Renderer> _renderers = [];

    /// <summary>Draws an outline on top of everything.</summary>
    public bool IsOutlined { get; set; }

    public Color OutlineColor { get; set; } = Color.White;

    /// <summary>The line's thickness in metres.</summary>
    public float OutlineWidth { get; set; } = 0.04f;

    /// <summary>The outline's opacity where something stands in front of it.</summary>
    public float OccludedOutlineOpacity { get; set; } = 1f;

    /// <summary>Draws the silhouette where the object is occluded.</summary>
    public bool ShowsWhenOccluded { get; set; }

    public Color OccludedColor { get; set; } = new(1f, 0.3f, 0.2f, 0.6f);

    /// <summary>Whether there is anything to draw.</summary>
    public bool IsOn => IsRunning && (IsOutlined || ShowsWhenOccluded);

    protected override void OnEnabled()
    {
        Object.CollectInChildren(_renderers, includeInactive: true);
        _renderers.ForEach(r => r.Highlight = this);
    }

    protected override void OnDisabled()
    {
        _renderers.ForEach(static r => r.Highlight = null);
        _renderers.Clear();
    }
}
