using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Services;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Settings of a <see cref="ChainStrikesSkill"/>.</summary>
public sealed class ChainStrikesSkillModel : ActiveSkillModel
{
    /// <summary>The share of a leap after which a press continues the chain.</summary>
    public float AllowContinueAfter { get; init; }

    /// <summary>The most leaps in one use.</summary>
    public int JumpsCount { get; init; } = 3;

    /// <summary>The animations to choose from; only their triggers are read.</summary>
    public required List<JumpData> Jumps { get; init; }

    /// <summary>The damage of each leap's strike; later leaps repeat the last.</summary>
    public required List<int> JumpDamages { get; init; }

    /// <summary>Orders of indexes into <see cref="Jumps"/>; each use draws one.</summary>
    public required List<List<int>> AnimationsPatterns { get; init; }

    /// <summary>The longest leap that moves by <see cref="ShortJump"/>.</summary>
    public float ShortJumpDistance { get; init; }

    /// <summary>By how much each leap raises the multiplier on the hit counter.</summary>
    public float DamageMultiplierStep { get; init; } = 0.65f;

    /// <summary>The movement of long leaps, and the damage of all strikes.</summary>
    public JumpData Jump { get; init; } = new();

    public JumpData ShortJump { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new ChainStrikesSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<ICombatMessagesReceiver>(),
        container.Resolve<SignalBus>());
}
