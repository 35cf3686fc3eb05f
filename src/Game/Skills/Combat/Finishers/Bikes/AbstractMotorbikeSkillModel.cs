using Skyline.Combat.Damage;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;

namespace Skyline.Skills.Combat.Finishers.Bikes;

/// <summary>Settings shared by the skills that send a riderless bike at an enemy.</summary>
public abstract class AbstractMotorbikeSkillModel : ActiveSkillModel
{
    public required ITemplate BikePrefab { get; init; }

    /// <summary>Dealt to whoever the bike touches on its way.</summary>
    public required DamageObject KickDamage { get; init; }

    /// <summary>Dealt once to the enemy.</summary>
    public required DamageObject TargetDamage { get; init; }

    public required AnimatorTriggerInfo UnitPoseAnimation { get; init; }
}
