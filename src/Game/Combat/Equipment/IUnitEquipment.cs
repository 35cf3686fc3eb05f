using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Combat.Equipment;

/// <summary>What a unit wears on top of its skin.</summary>
public interface IUnitEquipment
{
    void Equip(EquipmentId equipmentId);

    void Remove(EquipmentId equipmentId);

    bool CanEquip(EquipmentId equipmentId);

    IReadOnlyCollection<EquipmentId> GetEquipment();
}
