using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Pools;

/// <summary>Keeps a pool for each exact class of element and each tag.</summary>
public abstract class AbstractPoolsManager(Container container, string holderPrefix, bool keepsWorldPlace)
{
    private readonly Dictionary<(Type Class, string Tag), PoolContainer> _pools = [];

    /// <summary>Retrieves an element, or null if there is no pool for exactly this class and tag.</summary>
    public T? RetrieveElement<T>(string key, Action<T>? preCreate = null) where T : AbstractPoolableElement =>
        _pools.GetValueOrDefault((typeof(T), key))?.RetrieveElement(preCreate);

    public void ReturnElement(AbstractPoolableElement element, string key) => _pools[(element.GetType(), key)].ReturnElement(element);

    public void ReturnElements<T>(string key) where T : AbstractPoolableElement => _pools[(typeof(T), key)].ReturnAllElements();

    public List<T?> GetActiveElements<T>(string key) where T : AbstractPoolableElement =>
        _pools[(typeof(T), key)].GetActiveElements<T>();

    public void DestroyElements<T>(string key) where T : AbstractPoolableElement => _pools[(typeof(T), key)].DestroyElements();

    /// <summary>Called once per element, after it is instantiated.</summary>
    protected virtual void OnElementCreated(AbstractPoolableElement element)
    {
    }

    protected void AddElementPrefab(string tag, ITemplate<AbstractPoolableElement> prefab)
    {
        var key = (prefab.MainType, tag);
        if (!_pools.TryGetValue(key, out var pool))
        {
            _pools.Add(key, pool = new PoolContainer(holderPrefix + tag, container, keepsWorldPlace, OnElementCreated));
        }

        pool.AddElementPrefab(prefab);
    }
}
