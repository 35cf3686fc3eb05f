using System.Numerics;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Hud.Bars;

/// <summary>Fades a floating bar out where it would cover the player's own, which lies in a window below.</summary>
internal sealed class PlayerBarClearance(Element face, ElementGroup group) : Component
{
    private const float FadeDistance = 40f;

    /// <summary>How far the attack icon and the shield stand out from the floating bar.</summary>
    private static readonly Vector2 Fringe = new(42f, 24.5f);

    private Canvas? _canvas;

    protected override void OnAfterCameras()
    {
        _canvas ??= Object.GetInParents<Canvas>()!;
        var position = Object.Position.AsVector2() / _canvas.PixelsPerUnit;
        var reach = (face.Size / 2f + Fringe) * face.Object.LocalScale.X;
        var gap = new Vector2(position.X, _canvas.Size.Y - position.Y)
            - BattleScreenWindow.PlayerBarCorner - BarWidgets.PlayerBarSize - reach;
        group.Opacity = MathF.Max(gap.X, gap.Y) / FadeDistance;
    }
}
