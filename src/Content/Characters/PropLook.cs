using Skyline.Engine.Drawing;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters;

/// <summary>The model of a prop that can be held, thrown or dropped.</summary>
public sealed record PropLook(string Name, MeshLevels Levels, Material Material)
{
    /// <summary>Creates an object that renders the prop, with its origin at the grip.</summary>
    public SceneObject Make()
    {
        var thing = new SceneObject(Name);
        thing.Add(new MeshRenderer { Levels = Levels, Material = Material, Outline = 0.005f });
        return thing;
    }
}
