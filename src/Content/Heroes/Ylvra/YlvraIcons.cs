using Skyline.Configuration.Assets;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Heroes.Ylvra;

/// <summary>Ylvra's portrait and skill icons.</summary>
internal static class YlvraIcons
{
    private static readonly Color Hair = Color.Hex(0x242040);

    public static IEnumerable<SpriteAsset> Create() =>
    [
        new(new("Skin.ylvra_default"), Portrait()),
        new(new("Skill.YlvraAttack"), SkillIcons.Strike()),
        new(new("Skill.YlvraWebSwing"), SkillIcons.Swing()),
        new(new("Skill.YlvraWebZip"), SkillIcons.Zip()),
        new(new("Skill.YlvraWallRun"), SkillIcons.WallRun()),
        new(new("Skill.YlvraEvasion"), SkillIcons.Evasion()),
        new(new("Skill.YlvraAirStrike"), ThreadIcons.Dive()),
        new(new("Skill.YlvraWebShot"), SkillIcons.Shot()),
        new(new("Skill.YlvraTeleportation"), Teleport()),
        .. ThreadIcons.Create("Ylvra", movePrefix: "Ylvra"),
    ];

    private static VectorSprite Teleport() => SkillIcons.NewIcon("Teleport")
        .Stroke("M22 60 L22 60.1 M30 36 L30 36.1 M48 24 L48 24.1", 11f).Stroke("M8 86 L36 86", 7f)
        .Fill("M74 24 L81 47 L99 55 L81 63 L74 88 L67 63 L49 55 L67 47 Z");

    private static VectorSprite Portrait()
    {
        const string Cards = "M36 78 L8 50 L18 41 L40 70 Z M64 78 L92 50 L82 41 L60 70 Z";
        const string Bob = "M22 64 Q16 10 50 10 Q84 10 78 64 Q64 70 50 64 Q36 70 22 64 Z";
        const string Face = "M33 36 L67 33 L67 54 Q62 71 50 74 Q38 71 33 54 Z";
        const string Bow = "M50 83 L38 77 L38 89 Z M50 83 L62 77 L62 89 Z";
        return Portraits.Backdrop("Ylvra", Palette.Sun, Palette.Violet)
            .Fill(Cards, Palette.Paper).Stroke(Cards, Portraits.Line, Palette.Ink)
            .Fill(Portraits.Shoulders, YlvraEffects.Coral).Stroke(Portraits.Shoulders, Portraits.Line, Palette.Ink)
            .Fill("M40 72 L60 72 L50 97 Z", Palette.Paper).Fill(Bow, Hair)
            .Fill(Bob, Hair).Stroke(Bob, Portraits.Line, Palette.Ink).Stroke("M32 25 Q44 16 60 19", 3f, Palette.Steel)
            .Fill(Face, SkinTones.Light).Stroke(Face, Portraits.Line, Palette.Ink)
            .Stroke("M42 48 L42 50 M58 48 L58 50", 5f, Palette.Ink)
            .Stroke("M35 44 Q41 44 46 46 M54 46 Q59 43 65 43", 2.2f, Palette.Ink)
            .Stroke("M44 63 Q51 67 58 61", 3.2f, Palette.CoralDeep);
    }
}
