using System.Globalization;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Skins;

namespace Skyline.Ui.Heroes.Skins;

/// <summary>Decides what the cell of a skin that the hero lacks offers.</summary>
internal static class SkinCellRules
{
    /// <remarks>A skin that has yet to be earned gets no icon, so that it stays a surprise.</remarks>
    public static CharacterSkinCellType SetupSkinView(
        SkinCellViewModel cell, CharacterSkin skin, ICharacterSkinUnlocker? unlocker, IAssetDatabase assets)
    {
        switch (unlocker)
        {
            case null:
                Log.Error($"The skin {skin.Id} has no unlocker, so nobody can obtain it.");
                return CharacterSkinCellType.Goal;
            case CharacterSkinEmptyUnlocker:
                return SetPrice(cell, skin, assets);
            case CharacterSkinGoalUnlocker or CharacterSkinProgressionRewardUnlocker when unlocker.CanUnlock:
                var type = SetPrice(cell, skin, assets);
                cell.CanObtainSkinWithGoal.Value = type == CharacterSkinCellType.Get;
                return type;
            case CharacterSkinGoalUnlocker goal:
                cell.GoalText.Value = $"{goal.Goal.Current}/{goal.Goal.Target}";
                cell.GoalCount = goal.Goal.Target;
                cell.GoalIcon.Value = assets.GetSprite(goal.GoalIconId);
                cell.GoalDescriptionKey.Value = goal.GoalLocalizedDescriptionKey;
                return CharacterSkinCellType.Goal;
            case CharacterSkinProgressionRewardUnlocker reward:
                cell.GoalIcon.Value = assets.GetSprite(reward.NameIconId);
                cell.GoalTextKey.Value = reward.LocalizedNameKey;
                cell.GoalDescriptionKey.Value = reward.LocalizedDescriptionKey;
                return CharacterSkinCellType.Goal;
            default:
                throw new NotImplementedException($"The skin unlocker of type {unlocker.GetType().Name} is not supported.");
        }
    }

    private static CharacterSkinCellType SetPrice(SkinCellViewModel cell, CharacterSkin skin, IAssetDatabase assets)
    {
        cell.Icon.Value = assets.GetSprite(skin.IconId);
        switch (skin.Price)
        {
            case ResourcePrice { IsZero: true }:
                return CharacterSkinCellType.Get;
            case ResourcePrice price when price.FindResource<Cash>() is { } cash:
                cell.CashPrice.Value = cash.Amount.ToString(CultureInfo.InvariantCulture);
                return CharacterSkinCellType.Cash;
            case ResourcePrice price when price.FindResource<AdToken>() is not null:
                return CharacterSkinCellType.Ad;
            default:
                throw new NotImplementedException("Not supported skin price.");
        }
    }
}
