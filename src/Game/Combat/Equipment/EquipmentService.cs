using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Combat.Equipment;

/// <inheritdoc cref="IEquipmentService"/>
public sealed class EquipmentService(
    IAssetDatabase assetDatabase, IGameObjectFactory gameObjectFactory, IEquipmentSetConfig equipmentSetConfig) : IEquipmentService
{
    public void Equip(IUnit unit, EquipmentId equipmentId)
    {
        if (equipmentSetConfig.FirstOrDefault(candidate => candidate.Id == equipmentId) is { } item)
        {
            item.Attach(gameObjectFactory.Instantiate(assetDatabase.GetGameObject(item.ObjectAssetId), injectDependencies: false), unit);
        }
    }

    public void Remove(IUnit unit, EquipmentId equipmentId)
    {
    }
}
