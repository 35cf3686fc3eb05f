using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Tests.Movement;

/// <summary>A test with units that move over a wide floor, whose top is at height 0.</summary>
public abstract class MovementTest : GameTest
{
    private readonly IUnitFactory _factory = Dummy.Of<IUnitFactory>();

    protected MovementTest()
    {
        WorldLayers.NameAll(Game.Physics.Layers);
        Game.Cameras.Output.Rotation = Quaternion.Identity;
        Block(new Vector3(0f, -5f, 0f), new Vector3(400f, 10f, 400f));
        Place<UnitsMovementManager>().Construct(_factory);
    }

    protected Walker Spawn(MovementStats stats, Vector3 position = default, UnitType team = UnitType.Player, string id = "Velkar")
    {
        var walker = new Walker(stats, position, team, id);
        Dummy.Raise(_factory, nameof(IUnitFactory.OnSpawnUnit), walker.Unit);
        return walker;
    }

    /// <summary>Holds the stick in a direction of the world for a number of frames.</summary>
    protected void Steer(Walker walker, Vector2 stick, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            walker.Steer(stick.X, stick.Y);
            Game.Frame(FrameTime);
        }
    }

    protected SceneObject Block(Vector3 center, Vector3 size, string tag = "")
    {
        var block = new SceneObject("Block") { Position = center, Layer = Game.Physics.Layers[WorldLayers.Environment], Tag = tag };
        block.Add(new BoxCollider { Size = size });
        return Game.Scenes.Add(block);
    }
}
