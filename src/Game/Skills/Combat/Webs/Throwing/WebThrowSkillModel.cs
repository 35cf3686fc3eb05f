using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Webs.Throwing;

/// <summary>Settings of a <see cref="WebThrowSkill"/>.</summary>
public sealed class WebThrowSkillModel : WebSkillModel
{
    /// <summary>What is thrown; everything but a weapon means the enemy itself.</summary>
    public enum ThrowTarget
    {
        Enemy,
        Weapon,
        EnvironmentItem,
    }

    public ThrowTarget ThrowTargetType { get; init; }

    /// <summary>The least and the greatest gap to an enemy that the throw can aim at.</summary>
    public Vector2 ValidTargetDistance { get; init; }

    /// <summary>Degrees that the object circles at least, the pull included.</summary>
    public float MinRotation { get; init; } = 540f;

    /// <summary>Degrees that belong to the pull, and again to the final swing.</summary>
    public float PullAngle { get; init; } = 120f;

    public AnimatorTriggerInfo PullTrigger { get; init; } = new();

    /// <summary>The hero's spin; it lasts one full turn.</summary>
    public AnimatorTriggerInfo RotateTrigger { get; init; } = new();

    /// <summary>The wind-up between the spin and the throw.</summary>
    public AnimatorTriggerInfo RotateToThrowTrigger { get; init; } = new();

    /// <summary>The fraction of the throw that is added to the final swing.</summary>
    public float ExtraRotationDuration { get; init; } = 0.3f;

    /// <summary>The radius of the circle.</summary>
    public float RotateDistance { get; init; }

    /// <summary>How far the object flies when there is nobody to aim at.</summary>
    public float ThrowDistance { get; init; }

    public float MinimalThrowDistance { get; init; }

    /// <summary>Seconds to draw the object onto the circle.</summary>
    public float CorrectDistanceDuration { get; init; }

    /// <summary>A last turn of fewer degrees than this gets a full extra one.</summary>
    public float RotateToThrowAngle { get; init; }

    /// <summary>The hero's throw; the flight lasts as long.</summary>
    public AnimatorTriggerInfo ThrowTrigger { get; init; } = new();

    /// <summary>Dealt to a thrown enemy when it lands.</summary>
    public DamageObject FallDamage { get; init; } = new();

    /// <summary>Dealt in its hitbox around the landing point.</summary>
    public DamageObject FallSplashDamage { get; init; } = new();

    /// <summary>Where units to knock off the circle are sought.</summary>
    public LayerMask KnockOffLayerMask { get; init; }

    public DamageObject KnockOffDamage { get; init; } = new();

    /// <summary>How high a spinning enemy rises.</summary>
    public float RotateHeight { get; init; } = 0.7f;

    /// <summary>How high a spinning weapon rises.</summary>
    public float RotateWeaponHeight { get; init; } = 0.1f;

    /// <summary>Eases the rise during the spin.</summary>
    public Curve RotateHeightCurve { get; init; } = new();

    /// <summary>The further rise during wind-up and flight; ending at -1 brings the object back down.</summary>
    public Curve ThrowHeightCurve { get; init; } = new();

    /// <summary>The enemy's animation when it is grabbed.</summary>
    public AnimatorTriggerInfo EnemyStunnTrigger { get; init; } = new();

    /// <summary>The enemy's animation when its weapon is torn away.</summary>
    public AnimatorTriggerInfo EnemyPullTrigger { get; init; } = new();

    /// <summary>The enemy's animation during the spin.</summary>
    public AnimatorTriggerInfo EnemyRotateLoopTrigger { get; init; } = new();

    /// <summary>The enemy's animation during the wind-up.</summary>
    public AnimatorTriggerInfo EnemyRotateToThrowTrigger { get; init; } = new();

    /// <summary>The enemy's animation in flight.</summary>
    public AnimatorTriggerInfo EnemyFallTrigger { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new WebThrowSkill(unit, this, container.Resolve<IConfigProviderService>());
}
