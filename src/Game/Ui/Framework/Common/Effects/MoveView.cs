/*
 * Adds a move sequence to TweenView and remembers where the element stood at enable.
 */
using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Ui;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Moves its element back and forth, and puts it back when disabled.</summary>
public class MoveView : TweenView
{
    private Vector2 _startPosition;

    public required MoveAnimationConfig Config { get; init; }

    protected Element Rect => Object.Require<Element>();

    protected override TweenSequence StartSequence() => TweenPresets.StartMove(Rect, Config);

    protected override void OnEnabled()
    {
        // Must be read before the base starts the sequence that moves the element.
        _startPosition = Rect.AnchoredPosition;
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        // Kill the sequence first, so it can't move the element after the reset.
        base.OnDisabled();
        Rect.AnchoredPosition = _startPosition;
    }
}
