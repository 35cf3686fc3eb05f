using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Configuration;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Units.Creation;
using Skyline.Utilities;

namespace Skyline.World.Interaction;

/// <inheritdoc cref="IInteractableObjectsService"/>
public sealed class InteractableObjectsService(
    SignalBus signalBus, IAssetDatabase assetDatabase, IGameObjectFactory gameObjectFactory, ISpawnPointsProvider spawnPointsProvider)
    : IInteractableObjectsService
{
    private readonly OrderedDictionary<IInteractableObjectConfig, InteractableObject> _objects = new(ReferenceEqualityComparer.Instance);

    public IInteractableObject Spawn(IInteractableObjectConfig config, IndicatorType indicatorType)
    {
        AssertUtils.NotNull(config, nameof(config));
        AssertUtils.NotNull(config.AssetId, nameof(config.AssetId));
        AssertUtils.NotNull(config.SpawnPointId, nameof(config.SpawnPointId));
        if (_objects.ContainsKey(config))
        {
            throw new InvalidOperationException($"Attempt to instantiate existing interaction object {config}");
        }

        var position = spawnPointsProvider.Get(config.SpawnPointId).Position;
        var instance = gameObjectFactory.Instantiate(assetDatabase.GetGameObject(config.AssetId), injectDependencies: true);
        instance.Position = position;
        if (instance.Get<InteractableObject>() is not { } interactable)
        {
            instance.Destroy();
            throw new ConfigurationException($"Interaction object:{config} don't have InteractableObject Component!");
        }

        _objects.Add(config, interactable);
        interactable.Name = config.Name;
        signalBus.Fire(new OnSpawnedInteractableObjectSignal(interactable, indicatorType));
        return interactable;
    }

    public void Destroy(IInteractableObjectConfig config)
    {
        if (_objects.Remove(config, out var interactable))
        {
            signalBus.Fire(new OnBeginDestroyInteractableObjectSignal(interactable));
            interactable.Object.Destroy();
        }
    }

    public void DestroyAll() => _objects.Keys.ToList().ForEach(Destroy);

    // Reversed, so that the later of two equally near objects wins.
    public IInteractableObject? FindClosest(Vector3 position) =>
        _objects.Values.Reverse().MinBy(interactable => Vector3.DistanceSquared(interactable.Position, position));
}
