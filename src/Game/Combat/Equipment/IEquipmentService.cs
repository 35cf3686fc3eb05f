using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;

namespace Skyline.Combat.Equipment;

/// <summary>Puts cosmetic equipment on a unit, whatever unit kind the item was configured for.</summary>
public interface IEquipmentService
{
    void Equip(IUnit unit, EquipmentId equipmentId);

    /// <summary>Does nothing: the service keeps no record. Use <see cref="IUnitEquipment"/> for items that come off again.</summary>
    void Remove(IUnit unit, EquipmentId equipmentId);
}
