using Skyline.Engine.Scenes;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a scene object whose transform is used.</summary>
public sealed class TransformSharedVariable(SceneObject? value = null) : GenericSharedVariable<SceneObject?>(value)
{
    public static implicit operator TransformSharedVariable(SceneObject value) => new(value);
}
