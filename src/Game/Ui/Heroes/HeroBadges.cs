using Skyline.Metagame.Core.Identifiers;
using TabType = Skyline.Ui.Heroes.TabButtonView.TabType;

namespace Skyline.Ui.Heroes;

/// <summary>Names the counters of what can be bought for a hero.</summary>
internal static class HeroBadges
{
    public static (TabType Tab, string Key)[] GetKeys(CharacterId hero) =>
        [(TabType.Skills, $"{hero}_skills"), (TabType.Gadgets, $"{hero}_gadgets"), (TabType.Skins, $"{hero}_skins")];
}
