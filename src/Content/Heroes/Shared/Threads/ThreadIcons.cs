using Skyline.Configuration.Assets;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>Icons of the thread moves.</summary>
internal static class ThreadIcons
{
    private const float Line = SkillIcons.Thread;

    public static VectorSprite Strike() =>
        StickFigure.Flying.DrawOn(Icon("Thread strike").Stroke("M80 17 L90 44", Line).Fill(Burst(88, 60)), degrees: 8f);

    public static VectorSprite Yank() =>
        Icon("Yank").Stroke("M78 36 A12 12 0 1 0 78.1 36 Z", 8f).Stroke("M64 48 L10 48 M10 48 L32 28 M10 48 L32 68 M78 62 L78 88", 8f);

    public static VectorSprite Throw() =>
        Icon("Throw").Stroke("M50 54 L76 26", Line).Stroke("M78 24 L78 24.1 M50 54 L50 54.1", 22f).Stroke("M90 50 A38 38 0 1 1 50 14", 7f);

    public static VectorSprite YankDown() =>
        Icon("Yank down").Stroke("M50 16 L50 16.1", 24f).Stroke("M50 34 L50 78 M30 58 L50 78 L70 58 M14 92 L86 92", 8f);

    public static VectorSprite Dive() =>
        StickFigure.Flying.DrawOn(Icon("Dive").Stroke("M6 20 L22 36 M24 6 L40 22", Line).Fill(Burst(86, 86)), degrees: 70f);

    public static VectorSprite Launch() =>
        StickFigure.Leaping.DrawOn(Icon("Launch").Stroke("M90 92 L90 44 M80 56 L90 42 L99 56", 6f), degrees: -20f);

    public static VectorSprite LaunchSplash() =>
        Icon("Launch splash").Stroke("M50 70 L50 10 M32 28 L50 10 L68 28", 9f).Stroke("M28 62 Q-8 78 50 88 Q108 78 72 62", 7f);

    public static VectorSprite SwingKick() =>
        StickFigure.Hanging.DrawOn(Icon("Swing kick").Stroke("M28 14 L18 0", Line).Fill(Burst(88, 72)), degrees: -60f);

    public static VectorSprite Finisher() => Icon("Finisher")
        .Fill("M50 2 L60 32 L88 16 L72 44 L98 56 L68 62 L76 94 L50 74 L24 94 L32 62 L2 56 L28 44 L12 16 L40 32 Z");

    public static VectorSprite FarFinisher() =>
        Icon("Far finisher").Stroke("M6 86 Q20 10 52 22 Q66 34 50 42 Q36 36 56 20 Q76 14 82 50", 7f).Fill(Burst(82, 74));

    public static VectorSprite ComboFocus() =>
        Icon("Combo focus").Stroke("M8 30 L26 50 L8 70 M34 30 L52 50 L34 70", 9f).Fill(Burst(80, 50));

    public static VectorSprite LastStand() => Icon("Last stand")
        .Stroke("M50 88 Q4 54 12 28 Q28 4 50 28 Q72 4 88 28 Q96 54 50 88 Z", 7f).Fill("M54 34 L38 58 L49 58 L45 76 L63 50 L52 50 Z");

    /// <summary>The tree's icons, under the ids of <see cref="ThreadMoves.Decode"/>.</summary>
    public static IEnumerable<SpriteAsset> Create(string key, string movePrefix) =>
    [
        new(new($"Skill.{movePrefix}AirCombo"), Launch()),
        new(new($"Skill.{movePrefix}SwingKick"), SwingKick()),
        new(new($"Skill.{movePrefix}WebStrike"), Strike()),
        new(new($"Skill.{movePrefix}YankEnemy"), Yank()),
        new(new($"Skill.{movePrefix}ThrowEnemy"), Throw()),
        new(new($"Skill.{movePrefix}YankDown"), YankDown()),
        new(new($"Skill.{key}FatalityMelee"), Finisher()),
        new(new($"Skill.{key}FatalityRange"), FarFinisher()),
        new(new($"Skill.{key}AirLaunchSplash"), LaunchSplash()),
        new(new($"Skill.{key}ExtraFocusOnFullCombo"), ComboFocus()),
        new(new($"Skill.{key}ExtraFocusOnLowHP"), LastStand()),
    ];

    private static VectorSprite Icon(string name) => SkillIcons.NewIcon(name);

    private static string Burst(int x, int y) =>
        $"M{x} {y - 14} L{x + 4} {y - 4} L{x + 13} {y} L{x + 4} {y + 4} L{x} {y + 14} L{x - 4} {y + 4} L{x - 13} {y} L{x - 4} {y - 4} Z";
}
