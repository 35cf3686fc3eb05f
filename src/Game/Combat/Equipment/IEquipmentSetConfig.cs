using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Combat.Equipment;

/// <summary>Finds what a unit can wear.</summary>
public interface IEquipmentSetConfig : IEnumerable<EquipmentItemConfig>
{
    EquipmentItemConfig? GetEquipmentItemConfig(EquipmentId equipmentId, string unitId);
}
