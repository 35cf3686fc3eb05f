using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Engine.Time;

namespace Skyline.Engine.Tests.Physics;

/// <summary>A running game with nothing in it but what a test puts there.</summary>
public abstract class PhysicsScene : IDisposable
{
    protected Runtime Game { get; } = new(new ManualTimeSource());

    protected PhysicsWorld World => Game.Physics;

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected T Put<T>(T collider, Vector3 position, Quaternion? rotation = null, int layer = 0) where T : Component
    {
        var thing = new SceneObject($"{typeof(T).Name} at {position}") { Layer = layer };
        thing.SetPlace(position, rotation ?? Quaternion.Identity);
        thing.Add(collider);
        Game.Scenes.Place(thing);
        return collider;
    }

    protected BoxCollider PutBox(Vector3 position, Vector3 size, Quaternion? rotation = null, int layer = 0) =>
        Put(new BoxCollider { Size = size }, position, rotation, layer);

    protected void Steps(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            Game.Frame(1f / 60f);
        }
    }
}
