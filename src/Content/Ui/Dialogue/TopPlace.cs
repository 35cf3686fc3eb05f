using System.Numerics;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Ui;

namespace Skyline.Content.Ui.Dialogue;

/// <summary>Keeps a text at the top of the screen, above fighters and warnings, but under a timer or whatever else is there.</summary>
internal sealed class TopPlace(Element text) : WorldSign
{
    private const float Margin = 36f;

    public override SignRank Rank => SignRank.Title;

    public override void TakePlace()
    {
        var (screen, size) = (Space.Screen, text.Size);
        Settle(new Rect(-size.X / 2f, screen.Top - Margin - size.Y, size.X, size.Y), new Vector2(0f, screen.Height));
        text.AnchoredPosition = Offset - new Vector2(0f, Margin);
    }
}
