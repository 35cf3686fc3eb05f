using Skyline.Content.Ui.Kit;

namespace Skyline.Content.Ui.Progression;

/// <summary>The windows of district progression, the unlock screens and the daily gift.</summary>
public static class ProgressionWindows
{
    public static WindowList Create(UiKit kit) => new()
    {
        Screens =
        [
            ProgressionScreen.Create(kit),
            LevelUpScreen.Create(kit),
            UnlockScreens.CreateSkin(kit),
            UnlockScreens.CreateFeature(kit),
            UnlockScreens.CreateSkill(kit),
            UnlockScreens.CreateGadget(kit),
        ],
        Popups =
        [
            (PopupLayer.Hud, ExperienceToast.Create(kit)),
            (PopupLayer.Dialog, CollectRewardWindow.Create(kit)),
            (PopupLayer.Dialog, DailyGiftWindow.Create(kit)),

            // These may open while the loading screen is still up.
            (PopupLayer.Fade, AnnouncementWindows.CreateNewFeature(kit)),
            (PopupLayer.Fade, AnnouncementWindows.CreateBusiness(kit)),
            (PopupLayer.Fade, AnnouncementWindows.CreateChinatown(kit)),
        ],
        Components =
        [
            DistrictTab.Create(kit),
            ProgressionScreen.CreateCounter(kit),
            RewardCells.CreateRegular(kit),
            RewardCells.CreateHighlight(kit),
            DailyGiftWindow.CreateItem(kit),
        ],
    };
}
