using Skyline.Configuration.Assets;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Heroes.Velkar;

/// <summary>Velkar's portrait and skill icons.</summary>
internal static class VelkarIcons
{
    private static readonly Color Skin = SkinTones.Bronze;

    public static IEnumerable<SpriteAsset> Create() =>
    [
        new(new("Skin.velkar_default"), Portrait(new VelkarSkin())),
        .. VelkarSkin.All.Select(static suit => new SpriteAsset(new($"Skin.{suit.Name}"), Portrait(suit.Skin))),
        new(new("VelkarGadgetWebShot"), SkillIcons.Shot()),
        new(new("Skill.VelkarAttack"), SkillIcons.Strike()),
        new(new("Skill.VelkarWebSwing"), SkillIcons.Swing()),
        new(new("Skill.VelkarWebZip"), SkillIcons.Zip()),
        new(new("Skill.VelkarWallRun"), SkillIcons.WallRun()),
        new(new("Skill.VelkarEvasion"), SkillIcons.Evasion()),
        new(new("Skill.Velkar_Gadget_WebShot_Shot"), SkillIcons.Shot()),
        new(new("Skill.Velkar_Gadget_WebShot_Charges"), UpgradeIcons.More()),
        new(new("Skill.Velkar_Gadget_WebShot_Duration"), Clock()),
        new(new("Skill.Velkar_Gadget_WebShot_Cooldown"), UpgradeIcons.Recharge()),
        new(new("Skill.Velkar_Gadget_WebShot_Volley"), Volley()),
        new(new("Skill.Velkar_Gadget_StunTurret_Turret"), Turret()),
        new(new("Skill.Velkar_Gadget_StunTurret_Range"), Range()),
        new(new("Skill.Velkar_Gadget_StunTurret_Rate"), UpgradeIcons.Recharge()),
        new(new("Skill.Velkar_Gadget_StunTurret_Charges"), UpgradeIcons.More()),
        new(new("Skill.Velkar_Gadget_StunTurret_Detonation"), ThreadIcons.Finisher()),
        new(new("Skill.Velkar_Gadget_BrassKnuckles_Knuckles"), Knuckles()),
        new(new("Skill.Velkar_Gadget_BrassKnuckles_Damage"), SkillIcons.Strike()),
        new(new("Skill.Velkar_Gadget_BrassKnuckles_Charges"), UpgradeIcons.More()),
        new(new("Skill.Velkar_Gadget_BrassKnuckles_Cooldown"), UpgradeIcons.Recharge()),
        new(new("Skill.Velkar_Gadget_BrassKnuckles_BannedTechnique"), ThreadIcons.ComboFocus()),
        new(new("VelkarGadgetStunTurret"), Turret()),
        new(new("VelkarGadgetBrassKnuckles"), Knuckles()),
        new(new("Skill.WebShot"), ThreadIcons.Dive()),
        new(new("Skill.WeaponInteraction"), SkillIcons.Club()),
        .. ThreadIcons.Create("Velkar", movePrefix: ""),
    ];

    public static VectorSprite Knuckles() => SkillIcons.NewIcon("Knuckles")
        .Stroke(
            "M17 32 A10 10 0 1 0 17.1 32 Z M39 24 A10 10 0 1 0 39.1 24 Z M61 24 A10 10 0 1 0 61.1 24 Z M83 32 A10 10 0 1 0 83.1 32 Z", 6f)
        .Stroke("M18 56 L28 74 Q50 82 72 74 L82 56", 9f);

    private static VectorSprite Turret() => SkillIcons.NewIcon("Turret")
        .Stroke("M40 34 L40 34.1", 40f).Stroke("M56 26 L92 26 M56 42 L92 42 M40 54 L18 92 M40 54 L62 92 M40 54 L40 88", 7f);

    private static VectorSprite Clock() => SkillIcons.NewIcon("Duration").Stroke("M50 10 A40 40 0 1 0 50.1 10 Z M50 26 L50 52 L68 62", 8f);

    private static VectorSprite Range() =>
        SkillIcons.NewIcon("Range").Stroke("M6 50 L94 50 M24 30 L6 50 L24 70 M76 30 L94 50 L76 70", 8f);

    private static VectorSprite Volley() => SkillIcons.NewIcon("Volley")
        .Stroke("M8 50 L66 22 M8 50 L72 50 M8 50 L66 78", SkillIcons.Thread).Stroke("M80 16 L80 16.1 M87 50 L87 50.1 M80 84 L80 84.1", 20f);

    private static VectorSprite Portrait(VelkarSkin suit)
    {
        const string Face = "M30 34 Q30 16 50 16 Q70 16 70 34 L69 52 Q66 70 50 73 Q34 70 31 52 Z";
        const string Hair = "M27 40 L16 20 L28 23 L25 6 L39 15 L46 1 L55 14 L70 4 L68 19 L84 18 L73 40 L69 31 Q50 22 31 31 Z";
        const string Visor = "M26 38 Q50 32 74 38 L72 49 Q62 54 53 48 L47 48 Q38 54 28 49 Z";
        const string Scarf = "M29 68 Q50 80 71 68 L76 79 Q50 95 24 79 Z";
        const string ScarfEnd = "M70 77 L90 66 L94 77 L76 88 Z";
        var (headwear, color) = suit.Headwear switch
        {
            VelkarHeadwear.Mohawk => ("M41 26 L36 8 L45 12 L50 0 L55 12 L64 8 L59 26 Z", suit.Hair),
            VelkarHeadwear.FoxHood => ("M26 58 L22 3 L41 14 L59 14 L78 3 L74 58 L69 31 Q50 22 31 31 Z", suit.Accent),
            VelkarHeadwear.Box => ("M24 12 L76 12 L76 71 L24 71 Z", suit.Main),
            _ => (Hair, suit.Hair),
        };
        return Portraits.Backdrop("Velkar", Palette.Sky, Palette.Steel)
            .Fill(Portraits.Shoulders, suit.Main)
            .Stroke(Portraits.Shoulders, Portraits.Line, Palette.Ink)
            .Fill(Face, Skin).Stroke(Face, Portraits.Line, Palette.Ink)
            .Fill(ScarfEnd, suit.Accent).Stroke(ScarfEnd, Portraits.Line, Palette.Ink)
            .Fill(Scarf, suit.Accent).Stroke(Scarf, Portraits.Line, Palette.Ink)
            .Stroke("M38 78 L44 85 M51 80 L53 87 M64 77 L61 84", 2f, suit.Deep)
            .Fill(headwear, color).Stroke(headwear, Portraits.Line, Palette.Ink)
            .Fill(Visor, Palette.Sun, Palette.SunDeep).Stroke(Visor, Portraits.Line, Palette.Ink)
            .Stroke("M34 41 L44 39", 2.4f, Palette.Paper)
            .Stroke("M44 61 Q51 65 58 60", 2.4f, Palette.Ink);
    }
}
