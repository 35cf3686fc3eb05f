using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Navigation;

/// <summary>Base for navigation tests: a mesh 100 m across, without surfaces yet.</summary>
public abstract class NavigationScene : GameTest
{
    protected NavigationScene() => Game.Scenes.Add(new SceneObject("Mesh")).Add(new NavMeshSurface(Mesh));

    protected NavMesh Mesh { get; } = new(Box(-50f, -50f, 50f, 50f));

    protected static Bounds Box(float minX, float minZ, float maxX, float maxZ, float top = 0f) =>
        new(new Vector3(minX, 0f, minZ), new Vector3(maxX, top, maxZ));

    protected static Vector3 At(float x, float z) => new(x, 0f, z);

    protected void AddGround() => Mesh.AddSurface(Box(-50f, -50f, 50f, 50f), NavAreas.Walkable);

    protected T Put<T>(T component, Vector3 position) where T : Component =>
        Game.Scenes.Add(new SceneObject(typeof(T).Name) { Position = position }).Add(component);
}
