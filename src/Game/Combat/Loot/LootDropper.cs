using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Combat.Loot;

/// <summary>Holds resources and shows them as pickups when they are dropped. Granting them is up to the caller.</summary>
public sealed class LootDropper : Component, ILootDropper
{
    private static readonly Vector3 TargetOffset = new(0f, 0.5f, 0f);

    private readonly List<IResource> _loot = [];

    /// <summary>Adds a resource, merged with a held one of the same kind.</summary>
    public void AddLoot(IResource resource)
    {
        var index = _loot.FindIndex(resource.IsMatch);
        if (index < 0)
        {
            _loot.Add(resource);
        }
        else
        {
            _loot[index] = Resource.Add(_loot[index], resource);
        }
    }

    public void Drop(SceneObject target)
    {
        foreach (var resource in _loot)
        {
            SpawnLootManager.Instance?.Spawn(resource, Object.Position, resource.Amount, target, TargetOffset);
        }

        ResetLoot();
    }

    public void ResetLoot() => _loot.Clear();
}
