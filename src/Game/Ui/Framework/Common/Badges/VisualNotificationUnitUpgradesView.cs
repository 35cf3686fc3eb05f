/*
 * Derives four counter keys from a preset's id, for example 7, 7_skills, 7_gadgets and 7_skins.
 * SetUnit stores keys and service before it calls Initialize; until then the key list is empty.
 */
using Skyline.Services.Badges;
using Skyline.Units.Presets;

namespace Skyline.Ui.Framework.Common.Badges;

/// <summary>A badge for everything that can be bought for one hero.</summary>
public sealed class VisualNotificationUnitUpgradesView : AbstractVisualNotificationView
{
    private string[] _keys = [];

    protected override IReadOnlyList<string> Keys => _keys;

    public void SetUnit(IVisualNotificationsService service, UnitPreset preset)
    {
        var id = $"{preset.Id}";
        _keys = [id, $"{id}_skills", $"{id}_gadgets", $"{id}_skins"];
        VisualNotificationsService = service;
        Initialize();
    }
}
