using Skyline.Configuration.Assets;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Ui.Kit.Icons;

/// <summary>Icons of the moves that heroes share, and of the skill buttons: a white stick figure performing the move.</summary>
internal static class SkillIcons
{
    public const float Thread = 4.5f;

    public static IEnumerable<SpriteAsset> Create() =>
    [
        new(new("Button.Attack"), Strike()),
        new(new("Button.WebSwing"), Swing()),
        new(new("Button.WebZip"), Zip()),
        new(new("Button.Evade"), Evasion()),
        new(new("Button.Gadget"), Gadget()),
        new(new("Button.Special"), ThreadIcons.Strike()),
        new(new("Button.Ultimate"), ThreadIcons.Finisher()),
        new(new("Button.Interaction"), Club()),
        new(new("Button.Shoot"), Crosshair()),
        new(new("Button.Sprint"), Sprint()),
        new(new("Button.Jump"), Leap()),
    ];

    public static VectorSprite Strike() =>
        StickFigure.Striking.DrawOn(NewIcon("Strike").Stroke("M88 12 L84 20 M97 30 L90 31 M88 51 L84 43", 5f));

    public static VectorSprite Swing() =>
        StickFigure.Hanging.DrawOn(NewIcon("Swing").Stroke("M66 18 L80 0", Thread).Stroke("M58 94 Q84 84 92 58", Thread));

    /// <summary>An arrow to a point: a flying figure already stands for the thread strike.</summary>
    public static VectorSprite Zip() =>
        NewIcon("Zip").Stroke("M4 50 L58 50 M36 24 L62 50 L36 76", 11f).Stroke("M85 50 L85 50.1", 25f);

    public static VectorSprite WallRun() =>
        StickFigure.Running.DrawOn(NewIcon("Wall run").Fill("M90 2 L98 2 L98 98 L90 98 Z"), degrees: -90f);

    public static VectorSprite Evasion() =>
        StickFigure.Ducking.DrawOn(NewIcon("Evasion").Stroke("M12 22 Q50 4 84 26 M84 26 L83 9 M84 26 L67 29", 6f));

    public static VectorSprite Sprint() =>
        StickFigure.Running.DrawOn(NewIcon("Sprint").Stroke("M2 22 L30 22 M0 38 L18 38 M4 90 L34 90", Thread));

    public static VectorSprite Leap() =>
        StickFigure.Leaping.DrawOn(NewIcon("Leap").Fill("M4 88 L30 88 L30 98 L4 98 Z M72 88 L98 88 L98 98 L72 98 Z"));

    public static VectorSprite Shot() =>
        NewIcon("Thread shot")
            .Stroke("M66 20 A30 30 0 1 0 66.1 20 Z", 7f)
            .Stroke("M42 36 Q66 30 88 64 M38 50 Q62 44 78 74 M38 64 Q54 60 62 78 M56 26 Q78 28 92 50", Thread)
            .Stroke("M38 66 Q24 84 2 74 M4 36 L28 40 M0 54 L22 54", Thread);

    /// <summary>A spanner, for a button that uses one gadget or another.</summary>
    public static VectorSprite Gadget() =>
        NewIcon("Gadget").Stroke("M32 10 A21 21 0 1 1 10 32", 13f).Stroke("M48 48 L84 84", 18f);

    public static VectorSprite Crosshair() =>
        NewIcon("Crosshair").Stroke("M50 18 A32 32 0 1 0 50.1 18 Z M50 4 L50 34 M50 66 L50 96 M4 50 L34 50 M66 50 L96 50", 8f);

    public static VectorSprite Club() => NewIcon("Club").Stroke("M16 86 L44 58 M24 58 L44 78", 9f).Stroke("M46 56 L82 20", 18f);

    public static VectorSprite NewIcon(string name) => new(name, 100f, 100f);
}
