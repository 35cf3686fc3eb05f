namespace Skyline.Ui.Progression.Rewards;

/// <summary>The layout in which a window shows a reward.</summary>
public enum DistrictProgressionRewardViewType
{
    Cash = 0,
    Character = 1,
    Skill = 2,
    Gadget = 3,
    Skin = 4,
}
