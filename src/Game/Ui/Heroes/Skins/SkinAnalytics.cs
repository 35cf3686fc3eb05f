using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Goals;
using Skyline.Services.Reporting;

namespace Skyline.Ui.Heroes.Skins;

/// <summary>Reports how a skin was unlocked.</summary>
internal static class SkinAnalytics
{
    public static void SendSkinUnlockedEvent(CharacterId hero, CharacterSkinId skin, CharacterSkinCellType type, IGoal? goal) =>
        Analytics.SkinUnlocked(hero, skin, GetPriceType(type), GetGoalName(goal), goal?.Current, goal?.Target);

    private static string GetPriceType(CharacterSkinCellType type) => type switch
    {
        CharacterSkinCellType.Get => "free",
        CharacterSkinCellType.Cash => "cash",
        CharacterSkinCellType.Ad => "ad",
        _ => throw new NotImplementedException($"The skin cell type {type} is not supported."),
    };

    private static string? GetGoalName(IGoal? goal) => goal switch
    {
        null => null,
        CompleteMissionGoal => "mission",
        KillEnemyGoal => "kill",
        OpenLootBoxGoal { LootBoxType: LootBoxType.Chest } => "chest",
        OpenLootBoxGoal { LootBoxType: LootBoxType.Graffiti } => "graffiti",
        _ => throw new NotImplementedException($"The goal type {goal.GetType().Name} is not supported."),
    };
}
