using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Physics;

/// <summary>Base for physics tests: an empty runtime.</summary>
public abstract class PhysicsScene : GameTest
{
    protected PhysicsWorld World => Game.Physics;

    protected T Put<T>(T component, Vector3 position, Quaternion? rotation = null, int layer = 0) where T : Component
    {
        var thing = new SceneObject($"{typeof(T).Name} at {position}") { Layer = layer };
        thing.SetPositionAndRotation(position, rotation ?? Quaternion.Identity);
        thing.Add(component);
        Game.Scenes.Add(thing);
        return component;
    }

    protected BoxCollider PutBox(Vector3 position, Vector3 size, Quaternion? rotation = null, int layer = 0) =>
        Put(new BoxCollider { Size = size }, position, rotation, layer);
}
