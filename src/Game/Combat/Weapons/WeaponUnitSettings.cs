using Skyline.Combat.Counters;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework.Passive;

namespace Skyline.Combat.Weapons;

/// <summary>What a weapon gives to its holder.</summary>
public sealed class WeaponUnitSettings
{
    public int IdleSpecial { get; init; }

    public int IdleDefault { get; init; }

    public int MoveStyle { get; init; }

    public bool EnableRelaxStyle { get; init; }

    public int IdleRelaxStyle { get; init; }

    public int IdleRelaxSpecial { get; init; }

    public int MoveRelaxStyle { get; init; }

    public List<PassiveSkillModel> PassiveSkills { get; init; } = [];

    public UnitCounterReactionsConfig? CounterReactions { get; init; }

    public UnitAnimationsStyle BattleStyle => new(IdleDefault, IdleSpecial, MoveStyle, UnitAnimationStyleType.Battle);

    public UnitAnimationsStyle RelaxStyle =>
        EnableRelaxStyle ? new(IdleRelaxStyle, IdleRelaxSpecial, MoveRelaxStyle, UnitAnimationStyleType.Relax) : BattleStyle;
}
