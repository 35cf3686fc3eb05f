using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Scenes;
using Skyline.Skills.Combat.Summons.Drones;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Bodies;

namespace Skyline.Tests.Skills.Combat;

/// <summary>A drone whose target is on another level than itself.</summary>
public sealed class FireflyDroneTests : GameTest
{
    private const float RoofHeight = 8f;

    [Theory]
    [InlineData(-2f, RoofHeight, 4f, 0f, 1)]
    [InlineData(4f, 0f, -2f, RoofHeight, 1)]
    [InlineData(12f, 0f, 12f, 6f, 0)]
    public void It_teleports_between_a_roof_and_the_street_at_once_and_waits_below_whoever_is_in_the_air(
        float x, float y, float targetX, float targetY, int teleports)
    {
        var whole = new Bounds(new Vector3(-20f, 0f, -20f), new Vector3(20f, 0f, 20f));
        var roof = new Bounds(new Vector3(-20f, 0f, -20f), new Vector3(0f, RoofHeight, 20f));
        var mesh = new NavMesh(whole);
        mesh.AddSurface(whole, NavAreas.Walkable);
        mesh.AddObstacle(roof);
        mesh.AddSurface(roof, NavAreas.Walkable);
        Game.Scenes.Add(new SceneObject("Mesh")).Add(new NavMeshSurface(mesh));

        var target = new Vector3(targetX, targetY, 0f);
        var body = Dummy.Of<IUnitBody>((nameof(IUnitBody.Position), target));
        var (agent, effects) = (Place<NavMeshAgent>("Drone"), 0);
        var state = new FireflyDroneState { Body = agent.Object, Gun = agent.Object, Target = Dummy.Of<IUnit>((nameof(IUnit.Body), body)) };
        var model = new FireflyDroneModel
        {
            PrefabId = new("Drone"), MoveSpeed = 7f, DesiredDistance = 1f, TeleportDistance = 3f, AttackRange = 7f,
        };
        var move = new FireflyDroneMoveToTargetState(state, model, agent, () => effects++);
        agent.Warp(new Vector3(x, y, 0f));
        move.Enter();
        for (var frame = 0; frame < 60; frame++)
        {
            move.OnUpdate();
            Frames(1);
        }

        Assert.Equal(2 * teleports, effects);
        Assert.InRange((agent.Object.Position - target).Flat().Length(), 0f, 1.1f);
    }
}
