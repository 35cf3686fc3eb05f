namespace Skyline.World.HeroSense;

/// <summary>The objects within the reach of a hero's sense, in order of arrival.</summary>
internal sealed class HeroSenseItemsStorage
{
    private readonly List<IHeroSenseObject> _items = [];

    public IReadOnlyList<IHeroSenseObject> Items => _items;

    public bool HasEnemy => _items.Exists(static item => item.ObjectType == HeroSenseObjectType.Enemy);

    public bool HasActiveLootBox => _items.Exists(static item => item is { ObjectType: HeroSenseObjectType.LootBox, IsActive: true });

    public void Add(IHeroSenseObject item)
    {
        // Enemies are destroyed without leaving, and would pile up between scans.
        RemoveInactiveItems();
        if (!_items.Contains(item))
        {
            _items.Add(item);
        }
    }

    public void Remove(IHeroSenseObject item) => _items.Remove(item);

    public void RemoveInactiveItems() => _items.RemoveAll(static item => !item.IsActive);
}
