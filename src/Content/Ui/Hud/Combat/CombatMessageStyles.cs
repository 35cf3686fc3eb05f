using System.Numerics;
using Skyline.Configuration.Settings;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Ui.Hud.Messages;
using Skyline.Units;
using Skyline.Units.Services;

namespace Skyline.Content.Ui.Hud.Combat;

/// <summary>How combat messages look: blows on enemies white, finishers yellow, the hero's losses red, his ally's rose, words calm.</summary>
public static class CombatMessageStyles
{
    private const CombatMessageType AnyDamage = CombatMessageType.Damage | CombatMessageType.CriticalDamage;
    private const CombatMessageType AnyHealing = CombatMessageType.Heal | CombatMessageType.CriticalHeal | CombatMessageType.Vampirism;

    public static CombatMessagesViewSettings Create(CombatMessageTypeDecoder typesDecoder) => new()
    {
        SpawnLabelOnUnitBone = HumanBone.Head,
        TypesDecoder = typesDecoder,
        AvailableTypes = AnyDamage | AnyHealing | CombatMessageType.Evade | CombatMessageType.Block | CombatMessageType.Absorb
            | CombatMessageType.Miss,
        DefaultView = Number(Palette.Paper, 0.6f),
        ViewSettingsMap = new()
        {
            [new(CombatMessageType.CriticalDamage, UnitType.Enemy)] = Number(Palette.Sun, 0.95f) with
            {
                MessageFormat = "{0}!",
                Lifetime = new Vector2(0.95f, 1.05f),
            },
            [new(AnyDamage, UnitType.Player)] = Loss(Palette.Coral),

            // Whom the hero guards.
            [new(AnyDamage, UnitType.Neutral)] = Loss(Palette.Rose),
            [new(AnyHealing, UnitType.Player)] = Rising(Palette.Lime, "+{0}"),
            [new(AnyHealing, UnitType.Enemy)] = Rising(Palette.Lime, "+{0}"),
            [new(CombatMessageType.Evade, UnitType.Player)] = Rising(Palette.Teal, "combat.evade"),
            [new(CombatMessageType.Evade, UnitType.Enemy)] = Rising(Palette.Mist, "combat.evade"),
            [new(CombatMessageType.Block, UnitType.Player)] = Rising(Palette.Sky, "combat.block"),
            [new(CombatMessageType.Block, UnitType.Enemy)] = Rising(Palette.Sky, "combat.block"),
            [new(CombatMessageType.Miss, UnitType.Enemy)] = Miss(Palette.Teal),
            [new(CombatMessageType.Miss, UnitType.Player)] = Miss(Palette.Mist),
            [new(CombatMessageType.Miss, UnitType.Neutral)] = Miss(Palette.Mist),
            [new(CombatMessageType.Absorb, UnitType.Player)] = Number(Palette.Sky, 0.55f),
            [new(CombatMessageType.Absorb, UnitType.Enemy)] = Number(Palette.Sky, 0.55f),
        },
    };

    /// <summary>Pops up at the size that it settles to, as <see cref="MessagePlace"/> measures it.</summary>
    private static MessageViewSettings Number(Color color, float size) => new()
    {
        TextColor = new Gradient((0.72f, color), (1f, color.WithAlpha(0f))),
        Lifetime = new Vector2(0.65f, 0.8f),
        Size = new Vector2(0f, size * 1.3f),
        Rotation = new Vector2(-8f, 8f),
        MoveOffset = new Vector4(0f, 0f, 0.15f, 0.25f),
        SizeCurve = Curve.Smooth((0f, 0.73f), (0.1f, 1f), (0.28f, 0.73f), (1f, 0.66f)),
        MoveCurve = Curve.Smooth((0f, 0f), (1f, 1f)),
        RotateCurve = Curve.Linear((0f, 0f), (0.2f, 1f)),
    };

    private static MessageViewSettings Loss(Color color) => Number(color, 0.65f) with { MessageFormat = "−{0}" };

    private static MessageViewSettings Rising(Color color, string format) => Number(color, 0.55f) with
    {
        MessageFormat = format,
        MoveOffset = new Vector4(0f, 0f, 0.3f, 0.4f),
        Rotation = new Vector2(2f, 6f),
    };

    /// <summary>
    /// Rises over whoever has struck past the others, in the colour of a dodge if that is an enemy. Off somebody who can't be hit it flies
    /// on with the blow.
    /// </summary>
    private static MessageViewSettings Miss(Color color) =>
        Rising(color, "combat.miss") with { MoveOffset = new Vector4(0.8f, 1f, 0.3f, 0.4f) };
}
