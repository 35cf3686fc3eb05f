using System.Numerics;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>Lets the ring on the zip point show through in a fight and while it lies on anything else.</summary>
internal sealed class ReticleFade(Element reticle, ElementGroup group) : WorldSign
{
    private static readonly Vector2 Size = new(72f);

    public override SignRank Rank => SignRank.Reticle;

    protected override bool StaysBack => Space.IsFighting;

    public override void TakePlace()
    {
        Settle(Rect.Around(reticle.AnchoredPosition + Space.Screen.Min, Size), reach: Vector2.Zero);
        group.Opacity = Opacity;
    }
}
