using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>Lets a marker float over its place, as a goal ahead would otherwise lie on the hero's head, but keeps it in view.</summary>
internal sealed class MarkerRise(Element place) : Component
{
    public const float Most = 110f;

    /// <summary>From the icon's centre up to that of the distance.</summary>
    public const float DistanceGap = 80f;

    private const float Reach = DistanceGap + 20f;

    private Element? _face;

    protected override void OnAfterCameras()
    {
        _face ??= Object.Require<Element>();
        if (place.Canvas is { } canvas)
        {
            _face.AnchoredPosition = new Vector2(0f, MathF.Min(Most, canvas.Size.Y / 2f - Reach - place.AnchoredPosition.Y));
        }
    }
}
