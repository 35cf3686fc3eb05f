using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Units.Creation;

/// <inheritdoc cref="IGameObjectFactory"/>
public sealed class GameObjectFactory(Container container) : IGameObjectFactory
{
    public SceneObject Instantiate(ITemplate template, bool injectDependencies) =>
        Runtime.Current.Scenes.Add(template.Build(), inject: injectDependencies, injector: container);


    public SceneObject Instantiate(ITemplate template, Quaternion rotation, bool injectDependencies)
    {
        var created = Instantiate(template, injectDependencies);
        created.Rotation = rotation;
        return created;
    }
}
