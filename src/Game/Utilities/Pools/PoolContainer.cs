using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Randomness;

namespace Skyline.Utilities.Pools;

/// <summary>
/// The active and idle elements of one kind. It grows by one when empty. Returned elements keep either their world or their local
/// transform.
/// </summary>
public sealed class PoolContainer(
    string holderName, Container container, bool keepsWorldPlace, Action<AbstractPoolableElement>? onCreated = null)
{
    private readonly List<ITemplate<AbstractPoolableElement>> _elementPrefabs = [];
    private readonly List<AbstractPoolableElement> _activeElements = [];
    private readonly List<AbstractPoolableElement> _inactiveElements = [];
    private readonly SceneObject _holder =
        Runtime.Current.Scenes.Add(new SceneObject(holderName), scene: Runtime.Current.Scenes.Persistent);

    public void AddElementPrefab(ITemplate<AbstractPoolableElement> element) => _elementPrefabs.Add(element);

    /// <summary>Retrieves an element; the action runs before it is activated.</summary>
    public T RetrieveElement<T>(Action<T>? preCreate = null) where T : AbstractPoolableElement
    {
        var random = RandomServiceProvider.GetDefault();
        var element = (T)(_inactiveElements.Count > 0 ? TakeInactive(random) : Create(random));
        preCreate?.Invoke(element);
        _activeElements.Add(element);
        element.Activate();
        element.Subscribe();
        element.OnRetrieved();
        return element;
    }

    /// <summary>Returns an element; ignores one that is not in use, so that it is never pooled twice.</summary>
    public void ReturnElement(AbstractPoolableElement element)
    {
        if (!_activeElements.Remove(element) || !element.IsAlive)
        {
            return;
        }

        element.Unsubscribe();
        element.OnReturned();
        element.Deactivate();
        element.Object.SetParent(_holder, keepsWorldPlace);
        _inactiveElements.Add(element);
    }

    public void ReturnAllElements()
    {
        while (_activeElements.Count > 0)
        {
            ReturnElement(_activeElements[0]);
        }
    }

    /// <summary>A new list of the active elements, with null for each of another class.</summary>
    public List<T?> GetActiveElements<T>() where T : AbstractPoolableElement =>
        _activeElements.ConvertAll(static element => element as T);

    public void DestroyElements()
    {
        foreach (var element in _activeElements.Concat(_inactiveElements))
        {
            element.Object.Destroy();
        }

        _activeElements.Clear();
        _inactiveElements.Clear();
    }

    /// <summary>The element or its parent was destroyed.</summary>
    internal void Forget(AbstractPoolableElement element)
    {
        _activeElements.Remove(element);
        _inactiveElements.Remove(element);
    }

    private AbstractPoolableElement TakeInactive(IRandomService random)
    {
        var index = random.Range(0, _inactiveElements.Count);
        var element = _inactiveElements[index];
        _inactiveElements.RemoveAt(index);
        return element;
    }

    private AbstractPoolableElement Create(IRandomService random)
    {
        var prefab = _elementPrefabs[random.Range(0, _elementPrefabs.Count)];
        // Instantiated active, so that its components are initialized before first use.
        var element = container.InstantiateTemplate(prefab, Vector3.Zero, Quaternion.Identity, _holder);
        onCreated?.Invoke(element);
        element.Deactivate();
        element.InitPool(this);
        return element;
    }
}
