using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>Keeps markers below the mission's timer, counter and banners while those show.</summary>
public sealed class MarkerCeiling
{
    /// <summary>Beside a plate the ceiling rises over this width, so that a marker doesn't jump.</summary>
    private const float Slope = 100f;

    private readonly List<Plate> _shown = [];

    /// <param name="plate">Pinned to the middle of the screen's upper edge.</param>
    internal void Add(Element plate) => plate.Object.Add(new Plate(this));

    /// <summary>The highest free place, from the screen's centre up.</summary>
    internal float At(float x, Vector2 screen)
    {
        var depth = 0f;
        foreach (var plate in _shown)
        {
            depth = MathF.Max(depth, plate.DepthAt(x));
        }

        return screen.Y / 2f - depth;
    }

    private sealed class Plate(MarkerCeiling ceiling) : Component
    {
        private Element? _element;
        private ElementGroup? _group;

        public float DepthAt(float x) => _group is { Opacity: 0f }
            ? 0f
            : (_element!.Size.Y - _element.AnchoredPosition.Y) * Maths.InverseLerp(Slope, 0f, MathF.Abs(x) - _element.Size.X / 2f);

        protected override void OnCreated() => (_element, _group) = (Object.Require<Element>(), Object.Get<ElementGroup>());

        protected override void OnEnabled() => ceiling._shown.Add(this);

        protected override void OnDisabled() => ceiling._shown.Remove(this);
    }
}
