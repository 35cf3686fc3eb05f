using Skyline.Content.Ui.Kit;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The windows that hand out rewards.</summary>
public static class RewardWindows
{
    public static WindowList Create(UiKit kit) => new()
    {
        Popups = [(PopupLayer.FlyingIcons, FlyingIconsWindow.Create()), (PopupLayer.Bulletin, BulletinWindow.Create(kit))],
    };
}
