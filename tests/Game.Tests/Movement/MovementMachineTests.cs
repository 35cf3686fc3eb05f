using System.Numerics;
using Skyline.Content.Heroes.Tolvark.Skills;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Movement.Machines;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Movement;

public sealed class MovementMachineTests : MovementTest
{
    [Theory]
    [InlineData(MovementStateMachineFactoryType.Morrath, "Empty Grounded Grounded")]
    [InlineData(MovementStateMachineFactoryType.Kelvo, "Empty Grounded Grounded")]
    [InlineData(MovementStateMachineFactoryType.Tolvark, "Initializing Empty Grounded")]
    [InlineData(MovementStateMachineFactoryType.Valdric, "Grounded Grounded Grounded")]
    public void Each_kind_of_hero_gets_from_his_arrival_onto_his_feet(MovementStateMachineFactoryType type, string expected)
    {
        var hero = Spawn(Walker.HeroSpeeds, Vector3.Zero);
        Frames(3);
        var configuration = new MovementStateMachineFactoryConfiguration
        {
            PlayerBaseFactoryType = type,
            PlayerBaseFactorySettings = new() { FloatInAirSettings = new TolvarkJets().CreateHover() },
        };
        var features = Dummy.Of<IGameFeaturesConfiguration>();
        var machine = new AbstractMovementStateMachineFactory(configuration, hero.Cameras, hero.Input, Dummy.Of<IRotationInput>(), features)
            .GetStateMachine(hero.Unit);
        hero.Unit.State.Attributes.TryApply(UnitAttributesUtility.Initialization);

        Assert.Equal($"LandingOnInitialization {expected}", $"{Next()} {Next()} {Next()} {Next()}");

        string Next()
        {
            machine.OnUpdate();
            return machine.CurrentState!.GetType().Name.Replace("MovementState", "");
        }
    }
}
