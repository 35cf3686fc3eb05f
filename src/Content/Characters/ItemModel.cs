using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters;

/// <summary>The model of a prop that can be held, thrown or dropped.</summary>
public sealed record ItemModel(string Name, MeshLods Levels, Material Material)
{
    /// <summary>Creates an object that renders the prop, with its origin at the grip.</summary>
    public SceneObject Instantiate()
    {
        var thing = new SceneObject(Name);
        thing.Add(new MeshRenderer { Lods = Levels, Material = Material, OutlineWidth = 0.005f });
        return thing;
    }
}
