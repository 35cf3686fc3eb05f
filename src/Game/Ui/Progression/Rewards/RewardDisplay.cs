using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;

namespace Skyline.Ui.Progression.Rewards;

/// <summary>What the collect and level-up windows share: a layout for each kind of reward, its title, pictures and preview.</summary>
public sealed class RewardDisplay
{
    /// <summary>The objects that each layout shows; those of the other layouts are hidden.</summary>
    public required IReadOnlyDictionary<DistrictProgressionRewardViewType, SceneObject[]> Layouts { get; init; }

    public required LocalizedCanvasTextController Title { get; init; }

    /// <summary>Takes the amount.</summary>
    public required LocalizedFrase CashTitleFrase { get; init; }

    public required Image DistrictIcon { get; init; }

    public required Image Icon { get; init; }

    public required Image SkinIcon { get; init; }

    public required RewardVideo Video { get; init; }

    public void ShowLayout(DistrictProgressionRewardViewType value, string? cashAmount, IReadOnlyList<ITemplate> heroClips)
    {
        var shown = Layouts.GetValueOrDefault(value) ?? throw new ArgumentOutOfRangeException(nameof(value), value, null);
        foreach (var part in Layouts.Values.SelectMany(static parts => parts))
        {
            part.IsActive = shown.Contains(part);
        }

        Video.PlayInTurn(value == DistrictProgressionRewardViewType.Character ? heroClips : []);
        if (value == DistrictProgressionRewardViewType.Cash)
        {
            ShowCashTitle(cashAmount);
        }
    }

    public void ShowCashTitle(string? amount)
    {
        Title.Parameter = amount;
        Title.SetKey(CashTitleFrase.FraseKey);
    }
}
