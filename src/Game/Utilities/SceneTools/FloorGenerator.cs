using System.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.SceneTools;

/// <summary>Puts a thin slab under each building among its children, so that nobody sees through a building's base.</summary>
public sealed class FloorGenerator : Component
{
    private readonly List<SceneObject> _floors = [];

    public void FloorsGenerationUnderBuildings()
    {
        foreach (var (index, building) in Object.Children.Index())
        {
            var floor = new SceneObject($"floor_clone_{index}", building)
            {
                Rotation = Quaternion.Identity,
                LocalScale = new Vector3(0.97f, 0.01f, 0.97f),
            };
            if (building.Get<MeshRenderer>() is { } renderer)
            {
                floor.Add(new MeshRenderer(renderer.Lods, renderer.Material));
            }

            _floors.Add(floor);
        }
    }

    public void RemoveFloors()
    {
        _floors.ForEach(static floor => floor.Destroy());
        _floors.Clear();
    }
}
