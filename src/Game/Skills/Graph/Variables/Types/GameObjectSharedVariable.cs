using Skyline.Engine.Scenes;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a scene object.</summary>
public sealed class GameObjectSharedVariable(SceneObject? value = null) : GenericSharedVariable<SceneObject?>(value)
{
    public static implicit operator GameObjectSharedVariable(SceneObject value) => new(value);
}
