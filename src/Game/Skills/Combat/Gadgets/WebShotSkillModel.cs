using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>Settings of a <see cref="WebShotSkill"/>.</summary>
public sealed class WebShotSkillModel : WebSkillModel
{
    /// <summary>The fraction of a shot's animation after which the next may follow.</summary>
    public float ShootAnimationDurationScale { get; init; } = 0.8f;

    /// <summary>Asks for a volley of all charges.</summary>
    public ButtonState ShootAllChargesButton { get; init; } = ButtonState.Hold;

    public AnimatorTriggerInfo ShootAnimation { get; init; } = new();

    /// <summary>The volley's animation.</summary>
    public AnimatorTriggerInfo TakeAllAnimation { get; init; } = new();

    /// <summary>The event at which the volley fires one charge.</summary>
    public string TakeAllShootEvent { get; init; } = "";

    /// <summary>The volley passes through units with any of these, unless it is aimed at them.</summary>
    public List<UnitAttribute> ShootAllProjectileExcludeAttributes { get; init; } = [];

    /// <summary>The projectiles while webs are visible; a volley fires the first.</summary>
    public List<SingleWebShootData> ShootsWeb { get; init; } = [];

    /// <summary>The projectiles while they are not.</summary>
    public List<SingleWebShootData> ShootsStun { get; init; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new WebShotSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IGameFeaturesConfiguration>());
}
