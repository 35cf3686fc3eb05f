/*
 * Keeps the scene objects of the cosmetic items that a unit wears, keyed by equipment id.
 * Construct must have supplied the dependencies before Equip runs. Equip finds the item by the
 * unit's preset id, creates its object, attaches it and records it; Remove uses that record to
 * destroy the object again.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Combat.Equipment;

/// <inheritdoc cref="IUnitEquipment"/>
public sealed class UnitEquipment : UnitComponent, IUnitEquipment
{
    private readonly Dictionary<EquipmentId, SceneObject> _equippedObjects = [];
    private IAssetDatabase _assetDatabase = null!;
    private IGameObjectFactory _gameObjectFactory = null!;
    private IEquipmentSetConfig _equipmentSetConfig = null!;

    [Inject]
    public void Construct(IAssetDatabase assetDatabase, IGameObjectFactory gameObjectFactory, IEquipmentSetConfig equipmentSetConfig)
    {
        _assetDatabase = assetDatabase;
        _gameObjectFactory = gameObjectFactory;
        _equipmentSetConfig = equipmentSetConfig;
    }

    public void Equip(EquipmentId equipmentId)
    {
        // Equipping a worn id, or one with no entry for this unit's preset, silently does nothing.
        // The worn check also keeps the Add below from throwing on a duplicate key.
        if (!CanEquip(equipmentId)
            || _equipmentSetConfig.GetEquipmentItemConfig(equipmentId, Unit.Stats.Preset.Id!) is not { } item)
        {
            return;
        }

        var thing = _gameObjectFactory.Instantiate(_assetDatabase.GetGameObject(item.ObjectAssetId), injectDependencies: false);
        item.Attach(thing, Unit);
        _equippedObjects.Add(equipmentId, thing);
    }

    public void Remove(EquipmentId equipmentId)
    {
        if (_equippedObjects.Remove(equipmentId, out var thing))
        {
            thing.Destroy();
        }
    }

    public bool CanEquip(EquipmentId equipmentId) => !_equippedObjects.ContainsKey(equipmentId);

    /// <summary>
    /// This is a live view of the keys, so equipping an item while enumerating it makes the
    /// enumeration throw.
    /// </summary>
    public IReadOnlyCollection<EquipmentId> GetEquipment() => _equippedObjects.Keys;
}
