/*
 * Looks up the cosmetic item configured for one pair of equipment id and unit id in the inherited
 * asset list.
 */
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Combat.Equipment;

/// <inheritdoc cref="IEquipmentSetConfig"/>
public sealed class EquipmentSetConfig : ConfigurationAssetList<EquipmentItemConfig>, IEquipmentSetConfig
{
    public EquipmentItemConfig? GetEquipmentItemConfig(EquipmentId equipmentId, string unitId)
    {
        AssertUtils.NotEmpty(equipmentId, nameof(equipmentId));
        AssertUtils.NotEmpty(unitId, nameof(unitId));
        // An unknown pair gives null, but SingleOrDefault throws when two entries match, so a pair
        // may be configured only once.
        return this.SingleOrDefault(item => item.Id == equipmentId && item.UnitId == (UnitId)unitId);
    }
}
