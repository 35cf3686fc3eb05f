using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs;
using Skyline.Skills.Combat.Webs.Throwing;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Settings of a <see cref="WebSkillLauncher"/>. Its sub-skills count only while they are in the unit's skill set.</summary>
public sealed class WebSkillLauncherModel : ActiveSkillModel
{
    /// <summary>Its "spawnWeb" event shoots the strand.</summary>
    public AnimatorTriggerInfo WebShootTrigger { get; init; } = new();

    /// <summary>Seconds of each of the two input windows.</summary>
    public float WaitForContinueDuration { get; init; }

    /// <summary>Its sound plays when the strand reaches the enemy.</summary>
    public DamageObject WebImpactDamage { get; init; } = new();

    /// <summary>Tried before everything else.</summary>
    public required WebAirYankSkillModel WebAirYankSkillModel { get; init; }

    /// <summary>For a hold, in order.</summary>
    public WebThrowSkillModel[] WebThrowSkillModels { get; init; } = [];

    /// <summary>For a hold that no throw fits.</summary>
    public WebYankSkillModel[] WebYankSkillModels { get; init; } = [];

    /// <summary>For a tap, in order.</summary>
    public WebStrikeSkillModel[] WebStrikeSkillModels { get; init; } = [];

    /// <summary>Replaces <see cref="WebStrikeSkillModels"/> half of the time.</summary>
    public WebStrikeSkillModel[] WebStrikeSkillModelsVariant2 { get; init; } = [];

    public override IEnumerable<ActiveSkillModel> SubSkills =>
        [WebAirYankSkillModel, .. WebThrowSkillModels, .. WebYankSkillModels, .. WebStrikeSkillModels, .. WebStrikeSkillModelsVariant2];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new WebSkillLauncher(unit, this, container.Resolve<IWebSpawner>(), container.Resolve<IConfigProviderService>());
}
