using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>Keeps markers below the mission's timer, counter and banners while those show, and clear of each other.</summary>
public sealed class MarkerRoom
{
    /// <summary>Beside a plate the ceiling rises over this width, so that a marker doesn't jump.</summary>
    private const float Slope = 100f;

    /// <summary>The least distance between the icons of two markers, so that both distances can be read, too.</summary>
    private static readonly Vector2 Gap = new(94f, 66f);

    private readonly List<Plate> _shown = [];
    private readonly List<MarkerPin> _markers = [];

    /// <param name="plate">Pinned to the middle of the screen's upper edge.</param>
    internal void Add(Element plate) => plate.Object.Add(new Plate(this));

    internal void Add(MarkerPin marker) => _markers.Add(marker);

    internal void Remove(MarkerPin marker) => _markers.Remove(marker);

    /// <summary>Moves a marker beside those that were there before it, towards the screen's centre.</summary>
    internal Vector2 Clear(MarkerPin marker, Vector2 spot)
    {
        for (var index = 0; _markers[index] != marker; index++)
        {
            var other = _markers[index];
            if (other.IsSeen && MathF.Abs(spot.X - other.Spot.X) < Gap.X && MathF.Abs(spot.Y - other.Spot.Y) < Gap.Y)
            {
                spot.X = other.Spot.X + (other.Spot.X > 0f ? -Gap.X : Gap.X);
            }
        }

        return spot;
    }

    /// <summary>The highest free place, from the screen's centre up.</summary>
    internal float CeilingAt(float x, Vector2 screen)
    {
        var depth = 0f;
        foreach (var plate in _shown)
        {
            depth = MathF.Max(depth, plate.DepthAt(x));
        }

        return screen.Y / 2f - depth;
    }

    private sealed class Plate(MarkerRoom room) : Component
    {
        private Element? _element;
        private ElementGroup? _group;

        public float DepthAt(float x) => _group is { Opacity: 0f }
            ? 0f
            : (_element!.Size.Y - _element.AnchoredPosition.Y) * Maths.InverseLerp(Slope, 0f, MathF.Abs(x) - _element.Size.X / 2f);

        protected override void OnCreated() => (_element, _group) = (Object.Require<Element>(), Object.Get<ElementGroup>());

        protected override void OnEnabled() => room._shown.Add(this);

        protected override void OnDisabled() => room._shown.Remove(this);
    }
}
