using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Units.Creation;

/// <summary>Creates plain scene objects.</summary>
public interface IGameObjectFactory
{
    SceneObject Instantiate(ITemplate template, bool injectDependencies);

    SceneObject Instantiate(ITemplate template, Quaternion rotation, bool injectDependencies);
}
