/*
 * Holds the drone template and creates the skill, handing it the summons manager resolved from the
 * container.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Combat.Summons;
using Skyline.Skills.Combat.Summons.Drones;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>Settings of a <see cref="FireflyDronePassiveSkill"/>.</summary>
public sealed class FireflyDronePassiveSkillModel : PassiveSkillModel
{
    /// <summary>
    /// Also supplies the spawn and despawn delays. Each drone gets a copy whose summoner, extra
    /// damage and rocket flag are overwritten.
    /// </summary>
    public required FireflyDroneModel FireflyDroneModel { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) =>
        new FireflyDronePassiveSkill(this, unit, container.Resolve<ISummonsManager>());
}
