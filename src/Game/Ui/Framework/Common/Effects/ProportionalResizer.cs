using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Makes an element a square that grows with the screen's height.</summary>
public sealed class ProportionalResizer : Component
{
    public required Element Rect { get; init; }

    /// <summary>The height in pixels at which the square has its preferred size.</summary>
    public required float PreferredScreenHeight { get; init; }

    public required float PreferredSize { get; init; }

    protected override void OnEnabled() =>
        Rect.SizeDelta = new Vector2(PreferredSize * Runtime.Ui.ScreenSize.Y / PreferredScreenHeight);
}
