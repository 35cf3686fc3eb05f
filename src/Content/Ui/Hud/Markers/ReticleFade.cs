using System.Numerics;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>Lets the ring on the zip point show through in a fight and while it lies on anything else.</summary>
internal sealed class ReticleFade(Element reticle, ElementGroup group) : WorldSign
{
    private const float LeastOpacity = 0.35f;
    private const float Seconds = 0.15f;

    private static readonly Vector2 Size = new(72f);

    public override SignRank Rank => SignRank.Reticle;

    public override void TakePlace()
    {
        var isAlone = !Space.IsFighting && Space.IsFree(Rect.Around(reticle.AnchoredPosition + Space.Screen.Min, Size));
        group.Opacity = Maths.MoveTowards(group.Opacity, isAlone ? 1f : LeastOpacity, Runtime.Clock.UnscaledFrameTime / Seconds);
    }
}
