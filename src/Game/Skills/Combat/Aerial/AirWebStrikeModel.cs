using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Aerial;

/// <summary>Settings of an <see cref="AirWebStrikeSkill"/>.</summary>
public sealed class AirWebStrikeModel : ActiveSkillModel
{
    /// <summary>Played while the strand flies.</summary>
    public AnimatorTriggerInfo JumpPrepareAnimation { get; init; } = new();

    /// <summary>The flight lasts as long as this.</summary>
    public AnimatorTriggerInfo JumpAnimation { get; init; } = new();

    /// <summary>Its "check4Hit" event sends <see cref="StrikeDamage"/>.</summary>
    public AnimatorTriggerInfo DamageAnimation { get; init; } = new();

    /// <summary>From the flight's normalized time to its progress.</summary>
    public Curve JumpAcceleration { get; init; } = new();

    public DamageObject StrikeDamage { get; init; } = new();

    /// <summary>Seconds that the strand takes to vanish once it has arrived.</summary>
    public float WebLifetime { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new AirWebStrikeSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IWebSpawner>());
}
