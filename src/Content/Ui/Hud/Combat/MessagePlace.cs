using System.Numerics;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Hud.Messages;

namespace Skyline.Content.Ui.Hud.Combat;

/// <summary>
/// Shows a combat message beside its unit and everybody else who fights. There it stays, as it wouldn't be read if it dodged whoever comes its
/// way: later only other signs move it.
/// </summary>
internal sealed class MessagePlace(Label label, ElementGroup group) : WorldSign
{
    /// <summary>Metres aside and up within which a number isn't taken for somebody else's.</summary>
    private static readonly Vector2 Reach = new(1.5f, 3f);

    private static readonly Vector2 Gap = new(20f, 0f);

    private Element _element = null!;
    private CombatMessageView _message = null!;

    public override SignRank Rank => SignRank.Number;

    protected override bool IsBesideFighters => !IsPlaced;

    public override void TakePlace()
    {
        var size = label.TextSize * Object.LocalScale.X + Gap;
        var metre = Space.UnitsPerMetre(Space.Project(_message.WorldPosition).Z);
        Settle(Rect.Around(Space.FromPixels(Object.Position.AsVector2()), size), Reach * metre + size / 2f, lean: Offset);
        _element.Shift = Offset;
        group.Opacity = Opacity;
    }

    protected override void OnCreated()
    {
        _element = Object.Require<Element>();
        _message = Object.Require<CombatMessageView>();
    }
}
