using Skyline.Engine.Core.Injection;
using Skyline.Utilities.Scenes;

namespace Skyline.Utilities.Pools;

/// <summary>Pools gameplay objects; persists across scenes.</summary>
public sealed class PoolsManager : Singletone<PoolsManager>
{
    private sealed class Pools : AbstractPoolsManager
    {
        public Pools(PoolableElementsStorage storage, Container container) : base(container, "pool.", keepsWorldPlace: false)
        {
            foreach (var element in storage.PoolableElements)
            {
                if (element.Prefab is { } prefab)
                {
                    AddElementPrefab(element.Tag, prefab);
                }
            }
        }
    }

    private Container _container = null!;
    private Pools _pools = null!;

    public PoolableElementsStorage Storage { get; set; } = new();

    public PoolableElementContainer[] Containers => Storage.PoolableElements;

    [Inject]
    public void Construct(Container container) => _container = container;

    /// <inheritdoc cref="AbstractPoolsManager.RetrieveElement"/>
    public T? RetrieveElement<T>(string key, Action<T>? preCreate = null) where T : PoolableElement =>
        _pools.RetrieveElement(key, preCreate);

    public void ReturnElement(PoolableElement element, string key) => _pools.ReturnElement(element, key);

    protected override void OnCreated()
    {
        Runtime.Scenes.Move(Object, Runtime.Scenes.Persistent);
        _pools = new Pools(Storage, _container);
    }
}
