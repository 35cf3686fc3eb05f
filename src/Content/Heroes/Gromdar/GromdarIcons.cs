using Skyline.Configuration.Assets;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Shapes;
using static Skyline.Content.Ui.Kit.Icons.SkillIcons;

namespace Skyline.Content.Heroes.Gromdar;

/// <summary>Gromdar's portraits and skill icons.</summary>
internal static class GromdarIcons
{
    private static readonly Color Skin = Color.Hex(0xF4B698);
    private static readonly Color Wool = Color.Hex(0xF4ECD8);
    private static readonly Color Navy = Color.Hex(0x2E4C8A);
    private static readonly Color Orange = Color.Hex(0xFF7418);
    private static readonly Color Ginger = Color.Hex(0xC8441C);

    public static IEnumerable<SpriteAsset> Create() =>
    [
        new(new("Skin.gromdar_default"), Portrait("M25 80 L28 88 M75 80 L72 88", Palette.Sky)),
        new(new("Skin.gromdar_football"), Portrait("M22 81 L78 81 M32 89 L68 89", Palette.Lime)),
        new(new("Skill.Gromdar_Attack"), Strike()),
        new(new("Skill.GromdarJump"), Leap()),
        new(new("Skill.Gromdar_Evasion"), Evasion()),
        new(new("Skill.RammingGromdar"), Ramming()),
        new(new("Skill.Gromdar_RageRun"), Charge()),
        new(new("Skill.Gromdar_JumpStrike"), ThreadIcons.FarFinisher()),
        new(new("Skill.Gromdar_ThrowStone"), Stone()),
        new(new("Skill.Gromdar_ThrowBigStone"), Boulder()),
        new(new("Skill.Gromdar_ThrowGroundDust"), Gravel()),
        new(new("Skill.Gromdar_HandsClap"), Clap()),
        new(new("Skill.Gromdar_FeetClapWaveEmitter"), Stamp()),
        new(new("Skill.Gromdar_FastBlood"), ThreadIcons.LastStand()),
        new(new("Skill.Gromdar_Earthquake"), Earthquake()),
        new(new("Skill.Gromdar_ExtraRageOnHitting"), ThreadIcons.ComboFocus()),
        new(new("Skill.Gromdar_ExtraRageOnTakingDamage"), Kettle()),
    ];

    public static VectorSprite Charge() => StickFigure.Running.DrawOn(NewIcon("Charge").Stroke("M86 14 Q108 50 86 86", 7f), degrees: 20f);

    public static VectorSprite Stone() =>
        NewIcon("Stone").Fill("M52 22 L76 12 L94 30 L88 56 L62 62 L46 46 Z").Stroke("M6 66 L34 46 M14 88 L48 66", 7f);

    public static VectorSprite Gravel() => NewIcon("Gravel")
        .Stroke("M6 88 Q34 92 44 66", 10f)
        .Stroke("M48 44 L48 44.1 M66 56 L66 56.1 M66 30 L66 30.1 M86 44 L86 44.1 M52 16 L52 16.1 M86 16 L86 16.1 M88 70 L88 70.1", 13f);

    public static VectorSprite Stamp() => NewIcon("Stamp")
        .Fill("M14 8 L42 8 L42 44 L66 54 L66 70 L14 70 Z").Stroke("M6 86 L30 86 L40 78 L52 94 L66 80 L76 90 L94 72", 7f);

    public static VectorSprite Earthquake() => NewIcon("Earthquake")
        .Fill("M2 56 L44 50 L34 68 L48 78 L42 96 L2 96 Z M56 50 L98 56 L98 96 L54 96 L62 76 L48 66 Z")
        .Stroke("M50 36 L50 6 M30 38 L16 16 M70 38 L84 16", 8f);

    private static VectorSprite Boulder() =>
        NewIcon("Boulder").Fill("M32 16 L68 4 L96 28 L92 68 L56 82 L24 56 Z").Stroke("M4 72 L16 64 M14 94 L36 80", 7f);

    private static VectorSprite Clap() =>
        NewIcon("Clap").Stroke("M42 36 L42 68 L26 90 M58 36 L58 68 L74 90", 13f)
            .Stroke("M50 18 L50 4 M28 24 L14 12 M72 24 L86 12 M22 48 L4 48 M78 48 L96 48", 6f);

    private static VectorSprite Ramming() => NewIcon("Ramming")
        .Fill("M30 56 L42 52 L52 34 L82 34 L90 52 L98 56 L98 74 L30 74 L38 65 Z")
        .Stroke("M48 78 L48 78.1 M84 78 L84 78.1", 18f).Stroke("M22 46 L10 30 M18 62 L2 60 M22 78 L10 90", 6f);

    private static VectorSprite Kettle() => NewIcon("Kettle")
        .Fill("M14 92 Q10 44 44 44 Q66 44 72 64 L88 50 L94 56 L76 92 Z").Stroke("M22 48 Q44 8 64 48 M88 38 Q80 26 90 20 Q98 14 92 4", 6f);

    private static VectorSprite Portrait(string stripes, Color sky)
    {
        const string Face = "M26 34 L74 34 L75 58 Q50 80 25 58 Z";
        const string Cap = "M25 36 Q24 10 50 10 Q76 10 75 36 Q50 28 25 36 Z";
        const string Beard = "M24 48 Q32 60 40 55 Q50 51 60 55 Q68 60 76 48 Q80 74 62 80 L60 95 L52 82 L48 82 L40 95 L38 80 Q20 74 24 48 Z";
        return Portraits.Backdrop("Gromdar", sky, Palette.Steel)
            .Fill(Portraits.Shoulders, Orange).Stroke(stripes, 4f, Wool).Stroke(Portraits.Shoulders, Portraits.Line, Palette.Ink)
            .Fill(Face, Skin).Stroke(Face, Portraits.Line, Palette.Ink)
            .Fill(Beard, Ginger).Stroke(Beard, Portraits.Line, Palette.Ink)
            .Stroke("M42 63 Q50 69 58 63", 3.4f, Wool).Stroke("M50 50 L50 51", 10f, Color.Hex(0xE88A70))
            .Stroke("M39 45 L39 46 M61 45 L61 46", 4.4f, Palette.Ink).Stroke("M33 40 L44 39 M56 39 L67 40", 3.6f, Ginger)
            .Stroke("M50 9 L50 9.1", 11f, Orange)
            .Fill(Cap, Navy * 1.25f, Navy).Stroke(Cap, Portraits.Line, Palette.Ink);
    }
}
