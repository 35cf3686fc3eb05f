using Skyline.Content.Ui.Kit;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The windows that hand out rewards.</summary>
public static class RewardWindows
{
    public static WindowList Create(UiKit kit) => new()
    {
        Screens = [MissionCompleteWindow.Create(kit), HeroUnlockWindow.Create(kit), SkillChoiceWindow.Create(kit), CasesWindow.Create(kit)],
        Popups =
        [
            (PopupLayer.Hud, InstantMoneyWindow.Create(kit)),
            (PopupLayer.Dialog, DailyRewardsWindow.Create(kit)),
            (PopupLayer.FlyingIcons, FlyingIconsWindow.Create()),
            (PopupLayer.Bulletin, BulletinWindow.Create(kit)),
        ],
        Components = [SkillChoiceWindow.CreateCard(kit), CasesWindow.CreateCase(kit), DailyRewardsWindow.CreateStep(kit)],
    };
}
