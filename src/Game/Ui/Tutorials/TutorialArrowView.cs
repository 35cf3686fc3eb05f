using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Guidance.Tutorials;
using Skyline.Localization;
using Skyline.Ui.Hud.Input;

namespace Skyline.Ui.Tutorials;

/// <summary>An arrow on one side of the target, with the target's caption at its tail, or beside an upright arrow.</summary>
public sealed class TutorialArrowView : TutorialPointerView<TutorialArrowViewModel>
{
    private const float Length = 130f;
    private const float Breadth = 100f;
    private const float ScreenMargin = 24f;

    private TutorialArrowPosition _position;
    private TutorialCaption? _caption;
    private string? _shownPhraseKey;

    /// <summary>Points to the right, with its tip at its pivot.</summary>
    public required Element Arrow { get; init; }

    public required Element Picture { get; init; }

    public required Element Caption { get; init; }

    public required LocalizedCanvasTextController CaptionText { get; init; }

    public required InputGlyph CaptionKey { get; init; }

    public void SnapToObject(SceneObject target, TutorialArrowPosition position)
    {
        Target = target.Require<Control>();
        _position = position;
        _caption = target.Get<TutorialCaption>();
        Caption.Object.IsActive = _caption is not null;
        CaptionKey.Actions = _caption?.Actions ?? [];
    }

    protected override void Place(Rect target)
    {
        var phraseKey = _caption?.GetPhraseKey(Runtime.Input.LastDevice);
        if (phraseKey != _shownPhraseKey)
        {
            CaptionText.SetKey(_shownPhraseKey = phraseKey);
        }

        // Without the focus, the key that presses any button would press another one.
        CaptionKey.Object.IsActive = _caption?.HasOwnKey == true || Runtime.Ui.Focus == Target;

        var (degrees, side) = _position switch
        {
            TutorialArrowPosition.Top => (-90f, Vector2.UnitY),
            TutorialArrowPosition.Bottom => (90f, -Vector2.UnitY),
            TutorialArrowPosition.Left => (0f, -Vector2.UnitX),
            TutorialArrowPosition.Right => (180f, Vector2.UnitX),
            TutorialArrowPosition.TopLeft => (-45f, Vector2.UnitY),
            TutorialArrowPosition.TopRight => (-135f, Vector2.UnitY),
            TutorialArrowPosition.BottomLeft => (45f, -Vector2.UnitY),
            _ => (135f, -Vector2.UnitY),
        };
        var tip = Arrow.AnchoredPosition = target.Center + side * target.Size / 2f;
        Arrow.Object.LocalRotation = Maths.Euler(0f, 0f, degrees);

        // Keeps the picture's lit side up.
        Picture.Object.LocalScale = new Vector3(1f, MathF.Abs(degrees) > 90f ? -1f : 1f, 1f);

        // In its first frame, the content has no size yet, and the caption would flash in the middle of the screen.
        var room = Vector2.Max((Object.Require<Element>().Rect.Size - Caption.Size) / 2f - new Vector2(ScreenMargin), Vector2.Zero);
        Caption.AnchoredPosition = Vector2.Clamp(tip + PlaceCaption(degrees, side), -room, room);
    }

    /// <summary>From the arrow's tip. There is little room between two rows of buttons, but some toward the screen's middle.</summary>
    private Vector2 PlaceCaption(float degrees, Vector2 side)
    {
        if (MathF.Abs(degrees) == 90f)
        {
            return new Vector2(-MathF.Sign(Arrow.AnchoredPosition.X) * (Breadth + Caption.Size.X) / 2f, side.Y * Length / 2f);
        }

        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return side * Caption.Size / 2f - new Vector2(cos, sin) * Length;
    }
}
