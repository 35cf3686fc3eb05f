using Skyline.Configuration.Assets;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Shapes;
using static Skyline.Content.Ui.Kit.Icons.SkillIcons;

namespace Skyline.Content.Heroes.Tolvark;

/// <summary>Tolvark's portraits and skill icons.</summary>
internal static class TolvarkIcons
{
    private const string Shield = "Skill.Tolvark_Gadget_EnergeticShield_";
    private const string Drone = "Skill.Tolvark_Gadget_FireflyDrone_";

    public static IEnumerable<SpriteAsset> Create() =>
    [
        new(new("Skin.tolvark_default"), Portrait(Color.Hex(0xF8FAF6), Color.Hex(0xFF7426), Color.Hex(0xF8FAF6))),
        new(new("Skin.tolvark_gold"), Portrait(Color.Hex(0xE0A440), Color.Hex(0xB8683A), Color.Hex(0x8CBCA4))),
        new(new("Skill.TolvarkAttack"), Strike()),
        new(new("Skill.TolvarkJump"), Jets()),
        new(new("Skill.TolvarkEvasion"), Evasion()),
        new(new("Skill.TolvarkPunchHard"), ThreadIcons.Launch()),
        new(new("Skill.TolvarkAirPunchHard"), ThreadIcons.Dive()),
        new(new("Skill.TolvarkOneRocket"), Torpedoes(1)),
        new(new("Skill.TolvarkFourRockets"), Torpedoes(4)),
        new(new("Skill.TolvarkSixRockets"), Torpedoes(6)),
        new(new("Skill.TolvarkWave"), Wave()),
        new(new("Skill.TolvarkEnergyBlade"), NewIcon("Torch").Stroke("M12 88 L34 66", 18f).Fill("M38 62 Q40 24 96 4 Q76 60 38 62 Z")),
        new(new("Skill.TolvarkLaser"), Beam()),
        new(new("Skill.TolvarkFatalityBase"), Maelstrom()),
        new(new("Skill.TolvarkFatalityImproved"), DepthCharge()),
        new(new("Skill.TolvarkEnergyRecharger"), UpgradeIcons.Recharge()),
        new(new("Skill.TolvarkExtraFocusOnFullCombo"), ThreadIcons.ComboFocus()),
        new(new("TolvarkGadgetEnergeticShield"), Bubble()),
        new(new(Shield + "Shield"), Bubble()),
        new(new(Shield + "Strength"), UpgradeIcons.More()),
        new(new(Shield + "Cooldown"), UpgradeIcons.Recharge()),
        new(
            new(Shield + "Reflection"),
            NewIcon("Reflection").Stroke("M26 8 Q2 50 26 92 M90 18 L32 50 L90 82 M90 82 L68 86 M90 82 L82 60", 8f)),
        new(new("TolvarkGadgetFireflyDrone"), Fish()),
        new(new(Drone + "Drone"), Fish()),
        new(new(Drone + "Second"), UpgradeIcons.More()),
        new(new(Drone + "Third"), UpgradeIcons.More()),
        new(new(Drone + "Strength"), ThreadIcons.Finisher()),
        new(new(Drone + "Rocket"), Torpedoes(1)),
    ];

    public static VectorSprite Jets() => NewIcon("Jets")
        .Stroke("M50 13 L50 13.1", 22f).Stroke("M50 30 L50 52 M48 32 L26 46 M52 32 L74 46 M48 52 L42 72 M52 52 L58 72", 10f)
        .Stroke("M20 58 L16 76 M80 58 L84 76 M40 84 L38 98 M60 84 L62 98", SkillIcons.Thread);

    public static VectorSprite Sink() => NewIcon("Sink").Stroke("M50 10 L50 70 M26 46 L50 70 L74 46 M16 90 L84 90", 10f);

    public static VectorSprite Wave() => NewIcon("Wave")
        .Stroke("M50 50 L50 50.1", 22f).Stroke("M30 28 Q14 50 30 72 M70 28 Q86 50 70 72 M18 14 Q-8 50 18 86 M82 14 Q108 50 82 86", 7f);

    public static VectorSprite Beam() =>
        NewIcon("Beam").Stroke("M16 60 A13 13 0 1 0 16.1 60 Z", 7f).Stroke("M32 64 L80 32", 9f)
            .Stroke("M82 18 L82 6 M90 24 L98 16 M92 36 L99 40", SkillIcons.Thread);

    public static VectorSprite Maelstrom() => NewIcon("Maelstrom")
        .Stroke("M50 50 Q64 44 62 58 Q56 72 40 64 Q26 50 40 34 Q60 20 76 40 Q88 66 62 84 Q30 96 14 64 Q4 30 36 10", 8f);

    public static VectorSprite Torpedoes(int count)
    {
        if (count == 1)
        {
            return NewIcon("Torpedo").Stroke("M42 58 L78 22", 26f).Stroke("M20 62 L38 80 M42 58 L24 76", 9f).Stroke("M10 90 L10 90.1", 10f);
        }

        var icon = NewIcon($"{count} torpedoes");
        for (var i = 0; i < count; i++)
        {
            var (x, y) = (100 * (i / 2 + 1) / (count / 2 + 1), 12 + i % 2 * 50);
            icon.Stroke($"M{x} {y} L{x} {y + 18}", 15f).Stroke($"M{x - 8} {y + 32} L{x} {y + 24} L{x + 8} {y + 32}", SkillIcons.Thread);
        }

        return icon;
    }

    private static VectorSprite DepthCharge() => NewIcon("Depth charge")
        .Stroke("M50 30 L50 30.1", 36f)
        .Stroke("M8 86 Q22 72 36 86 Q50 98 64 86 Q78 72 92 86 M30 68 L14 46 M70 68 L86 46 M50 58 L50 74", 7f);

    private static VectorSprite Bubble() =>
        NewIcon("Bubble").Stroke("M50 8 A42 42 0 1 0 50.1 8 Z M26 44 Q30 28 46 24", 8f).Stroke("M54 56 L54 56.1", 26f);

    private static VectorSprite Fish() => NewIcon("Drone")
        .Fill("M22 62 Q44 28 80 50 L60 64 L82 72 Q50 96 22 68 L4 84 L4 46 Z").Stroke("M52 42 Q60 6 86 20", SkillIcons.Thread)
        .Stroke("M87 26 L87 26.1", 16f);

    private static VectorSprite Portrait(Color shell, Color trim, Color suit)
    {
        const string Helmet = "M50 8 A35 35 0 1 0 50.1 8 Z";
        const string Window = "M50 21 A23 23 0 1 0 50.1 21 Z";
        const string Face = "M35 38 Q50 22 65 38 L64 53 Q60 65 50 65 Q40 65 36 53 Z";
        const string Valves = "M9 35 L18 33 L18 55 L9 53 Z M91 35 L82 33 L82 55 L91 53 Z";
        return Portraits.Backdrop("Tolvark", Palette.Teal, Palette.Dusk)
            .Fill(Portraits.Shoulders, suit).Stroke(Portraits.Shoulders, Portraits.Line, Palette.Ink)
            .Stroke("M30 78 Q50 90 70 78", 8f, trim)
            .Fill(Valves, trim).Stroke(Valves, Portraits.Line, Palette.Ink)
            .Fill(Helmet, shell, shell * 0.82f).Stroke(Helmet, Portraits.Line, Palette.Ink)
            .Fill(Window, Color.Hex(0x48C8E8)).Fill(Face, SkinTones.Dark * 1.2f)
            .Stroke(Window, 8f, Palette.Ink).Stroke(Window, 4.5f, trim)
            .Stroke("M43 46 L43 47 M57 46 L57 47", 4f, Palette.Ink)
            .Stroke("M39 40 L47 41 M53 41 L61 40 M44 56 Q50 60 56 56", 2.4f, Palette.Paper);
    }
}
