namespace Skyline.Services.Badges;

/// <summary>The badges that several screens share.</summary>
public static class VisualNotificationsList
{
    public const string AvailableCharacterSkillsUpgrades = "TotalAvailableCharacterSkillsUpgrades";
    public const string AvailableGadgetsUpgrades = "TotalAvailableGadgetsUpgrades";
    public const string AvailableCharacterSkins = "TotalAvailableCharacterSkins";
    public const string DailyRewardReset = "DailyRewardReset";
    public const string SubscriptionDailyRewardUpdate = "SubscriptionDailyRewardUpdate";
}
