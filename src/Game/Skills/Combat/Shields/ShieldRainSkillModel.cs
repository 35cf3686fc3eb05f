using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Movement.Anchors;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.World.Cars;

namespace Skyline.Skills.Combat.Shields;

/// <summary>Settings of a <see cref="ShieldRainSkill"/>.</summary>
public sealed class ShieldRainSkillModel : AbstractShieldSkillModel
{
    public ShieldRainSkillModel() => LongAttackCheckTime = 0.2f;

    /// <summary>The share of each throw's animation that is waited for.</summary>
    public float SkillDurationScale { get; init; } = 0.8f;

    /// <summary>The share of the animation after which the next press counts.</summary>
    public float AllowContinueAfter { get; init; }

    /// <summary>The most throws in one use.</summary>
    public int ChargesCount { get; init; } = 3;

    /// <summary>How far ahead and how far aside the control points of a curved flight lie.</summary>
    public Vector2 CurvePathMultipliers { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new ShieldRainSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IGameObjectFactory>(),
        container.Resolve<IWebPositionProvider>(), container.Resolve<IMissionCarsRepository>());
}
