using Skyline.Configuration.Assets;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Info;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>One step of the input that triggers a skill, or the mark of a passive skill.</summary>
public sealed class SkillComboViewModel : ComponentViewModelBase
{
    public bool IsPassive { get; init; }

    /// <summary>False is a hold.</summary>
    public bool IsTap { get; init; }

    public Sprite? Icon { get; init; }

    /// <summary>The input action whose key is shown: the last word of the icon's id, such as "Attack" of "Button.Attack".</summary>
    public string? InputAction { get; init; }

    public int Count { get; init; }

    /// <summary>Shows one icon and the count instead of that many icons.</summary>
    public bool UseCounter { get; init; }

    public static IReadOnlyList<SkillComboViewModel> GetComboViewModels(IReadOnlyList<SkillComboItemData> steps, IAssetDatabase assets) =>
        steps.Count == 0 ? [new() { IsPassive = true }] :
        [
            .. steps.Select(step => new SkillComboViewModel
            {
                Icon = assets.GetSprite(step.IconId),
                InputAction = step.IconId.ToString().Split('.')[^1],
                IsTap = step.Type == SkillComboItemData.ComboType.Tap,
                Count = step.Count,
                UseCounter = step.UseCounter,
            }),
        ];
}
