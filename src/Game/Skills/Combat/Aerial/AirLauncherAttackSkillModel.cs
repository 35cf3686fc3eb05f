using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Aerial;

/// <summary>Settings of an <see cref="AirLauncherAttackSkill"/>. Its three lists of animations and hits must not be empty.</summary>
public sealed class AirLauncherAttackSkillModel : ActiveSkillModel
{
    /// <summary>The victim's hit and knockdown variants when the attack with this index is the final one.</summary>
    public sealed record ContinueAirLauncherHit(int AttackIndex, int HitIndex, int KnockDownIndex);

    public AnimatorTriggerInfo JumpPrepareAnimation { get; init; } = new();

    /// <summary>The rise lasts as long as this.</summary>
    public AnimatorTriggerInfo JumpAnimation { get; init; } = new();

    /// <summary>From the rise's normalized time to its progress.</summary>
    public Curve JumpCurve { get; init; } = new();

    /// <summary>The enemy floats so far ahead of the hero.</summary>
    public float DistanceBetweenUnits { get; init; }

    public AnimatorTriggerInfo[] AttackAnimations { get; init; } = [];

    /// <summary>Chosen by the number of attacks played.</summary>
    public AnimatorTriggerInfo[] LandAnimations { get; init; } = [];

    /// <summary>The damage of each hit event.</summary>
    public ComboModel AttackCombo { get; init; } = new();

    /// <summary>A press continues the combo only while the next hit has one of these indices.</summary>
    public int[] AvailableForContinueAttackIndexes { get; init; } = [0, 1, 2, 4];

    public ContinueAirLauncherHit[] HitsForExit { get; init; } = [];

    /// <summary>With the floor this near below its centre the hero lands; otherwise it hovers.</summary>
    public float MinHoverHeight { get; init; } = 0.5f;

    /// <summary>Seconds.</summary>
    public float HoverTime { get; init; } = 1f;

    /// <summary>How far the hero sinks while hovering.</summary>
    public float HoverHeight { get; init; } = 0.3f;

    /// <summary>From the hover's normalized time to the sinking's progress.</summary>
    public Curve HoverCurve { get; init; } = new();

    /// <summary>From the hover's normalized time to the animator's speed.</summary>
    public Curve HoverAnimationsSlowDownCurve { get; init; } = new();

    /// <summary>The animator's float that is reset when the fall begins.</summary>
    public string FallingStateKey { get; init; } = "FallingState";

    public string BeginFallTrigger { get; init; } = "Fall";

    /// <summary>The variant of <see cref="BeginFallTrigger"/>.</summary>
    public int BeginFallId { get; init; } = 1;

    /// <summary>Scales <see cref="HoverAnimationsSlowDownCurve"/>.</summary>
    public float AnimationsSlowDownFactor { get; init; } = 1f;

    /// <summary>The fraction of the hover after which the fall animation begins.</summary>
    public float DelayBeforeFalling { get; init; } = 0.2f;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new AirLauncherAttackSkill(unit, this, container.Resolve<IConfigProviderService>());
}
