using System.Numerics;
using Skyline.Combat.Counters;
using Skyline.Presentation.Animation;

namespace Skyline.Skills.Framework.Passive;

/// <summary>What a strong enemy is like within one band of its health.</summary>
public sealed class UnitStage
{
    /// <summary>The upper and the lower share of the health, both included.</summary>
    public Vector2 HealthBorders { get; init; }

    public IdleSettings CustomMovement { get; init; }

    /// <summary>Played at the start of every stage but the first.</summary>
    public AnimatorTriggerInfo EnableStageAnimation { get; init; } = new();

    public bool WithoutAnimation { get; init; }

    /// <summary>Used once, when the stage has begun; the unit has to own it.</summary>
    public ActiveSkillModel? TransitionSkill { get; init; }

    public List<PassiveSkillModel> PassiveSkills { get; init; } = [];

    public UnitCounterReactionsConfig? CounterReactions { get; init; }

    /// <summary>How the unit stands and walks, if not as its preset says.</summary>
    public readonly record struct IdleSettings(bool Enabled, int IdleSpecial, int IdleDefault, int MoveStyle);
}
