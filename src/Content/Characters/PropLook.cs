using Skyline.Engine.Drawing;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters;

/// <summary>What a thing looks like that can be held, thrown or left lying.</summary>
public sealed record PropLook(string Name, MeshLevels Levels, Material Material)
{
    /// <summary>An object that shows the thing; its origin is where a hand holds it.</summary>
    public SceneObject Make()
    {
        var thing = new SceneObject(Name);
        thing.Add(new MeshRenderer { Levels = Levels, Material = Material, Outline = 0.005f });
        return thing;
    }
}
