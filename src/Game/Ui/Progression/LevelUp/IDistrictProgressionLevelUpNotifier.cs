using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ui.Progression.LevelUp;

/// <summary>Opens the screen that announces a district's new level and its reward.</summary>
public interface IDistrictProgressionLevelUpNotifier
{
    void Notify(DistrictId districtId);
}
