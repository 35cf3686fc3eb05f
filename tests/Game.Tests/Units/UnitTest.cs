/*
 * Gives unit tests their named layers, settings and builders. The constructor names the physics
 * layers, which Block depends on when it looks one up by name. NewUnit joins a StubUnit, real
 * state, a dummy body and a health system on one object and adds that to the scene.
 */
using System.Numerics;
using Skyline.Combat.Life;
using Skyline.Configuration.Settings;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.Presets;
using Skyline.Units.States;

namespace Skyline.Tests.Units;

/// <summary>Base of tests that need units and named physics layers.</summary>
public abstract class UnitTest : GameTest
{
    protected const float Gravity = 20f;
    protected const float FallSpeed = 40f;

    protected UnitTest() => WorldLayers.NameAll(Game.Physics.Layers);

    /// <summary>
    /// One static dummy is shared by the tests, so a value changed on it would carry over to
    /// others. Its empty list of conditions means that no rule adds attributes on its own.
    /// </summary>
    protected static IUnitSettings Settings { get; } = Dummy.Of<IUnitSettings>(
        (nameof(IUnitSettings.GravityAcceleration), Gravity),
        (nameof(IUnitSettings.MaxFallSpeed), FallSpeed),
        (nameof(IUnitSettings.CalculatedConditions), Array.Empty<ICalculatedUnitAttributeCondition>()));

    internal static UnitState NewState(IUnitSettings? settings = null, int attackPowerForUltimate = 33) => new(
        settings ?? Settings,
        Dummy.Of<IAttackPowerConfiguration>((nameof(IAttackPowerConfiguration.AttackPowerForUltimate), attackPowerForUltimate)));

    /// <summary>A unit with real state at a position; everything else is a stub.</summary>
    protected StubUnit NewUnit(Vector3 position = default, UnitType team = UnitType.Player, params Component[] parts)
    {
        // Enemies get the player layer too; only Team tells them apart.
        var thing = new SceneObject($"{team}") { Position = position, Layer = UnitUtils.PlayerLayer };
        var unit = thing.Add(new StubUnit { Team = team, State = NewState(), Settings = Settings });
        // The body reports the position given here and does not follow the object. A test that
        // moves a unit must set it with Dummy.Set.
        unit.Body = Dummy.Of<IUnitBody>(
            (nameof(IUnitBody.Transform), thing), (nameof(IUnitBody.Position), position), (nameof(IUnitBody.Forward), Vector3.UnitZ),
            (nameof(IUnitBody.Radius), 0.5f));
        unit.Health = thing.Add<HealthSystem>();
        // Extra parts join before the object enters the scene, so the unit arrives there complete.
        foreach (var part in parts)
        {
            thing.Add(part);
        }

        Game.Scenes.Add(thing);
        return unit;
    }

    /// <summary>A solid box, given by its centre and size.</summary>
    protected SceneObject Block(Vector3 center, Vector3 size, string layer = WorldLayers.Environment)
    {
        var block = new SceneObject("Block") { Position = center, Layer = Game.Physics.Layers[layer] };
        block.Add(new BoxCollider { Size = size });
        return Game.Scenes.Add(block);
    }
}
