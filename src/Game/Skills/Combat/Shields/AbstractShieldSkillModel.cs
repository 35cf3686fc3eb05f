using Skyline.Combat.Damage;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;

namespace Skyline.Skills.Combat.Shields;

/// <summary>Settings shared by the skills that throw a unit's shield.</summary>
public abstract class AbstractShieldSkillModel : ActiveSkillModel
{
    /// <summary>The name of the bone at which the thrown shield appears.</summary>
    public required string ShieldBonePath { get; init; }

    /// <summary>The name of the carried shield, which is hidden meanwhile.</summary>
    public required string ShieldPath { get; init; }

    public required ITemplate ShieldPrefab { get; init; }

    /// <summary>Metres per second.</summary>
    public required float ShieldSpeed
    {
        get;
        init => field = value > 0f ? value : throw new ArgumentOutOfRangeException(nameof(ShieldSpeed), "The shield would never arrive.");
    }

    /// <summary>Units that took any hit within this many seconds are spared.</summary>
    public float LongAttackCheckTime { get; init; }

    /// <summary>The unit turns to a target that is fewer degrees aside than this.</summary>
    public float LookAtAngle { get; init; } = 60f;

    /// <summary>The animation event that releases the shield.</summary>
    public string ShieldMoveAnimationEvent { get; init; } = "shieldStartMove";

    /// <summary>The throw.</summary>
    public required AnimatorTriggerInfo AnimatorTriggerInfo { get; init; }

    /// <summary>Follows the flying shield.</summary>
    public EffectPreset? TrailEffectPreset { get; init; }

    /// <summary>A third of its collider's size also counts as having arrived.</summary>
    public required DamageObject Damage { get; init; }
}
