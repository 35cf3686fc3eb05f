/*
 * Shows a skill's sprite and turns its upgrade state into a background and a tint, both looked up
 * in one table.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>A skill's icon on a background that tells its state.</summary>
public sealed class SkillIconView : ComponentViewBase<SkillIconViewModel>
{
    public required Image SkillIcon { get; init; }

    public Image? Background { get; init; }

    /// <summary>
    /// Needs an entry for every state that can be assigned, even without a Background, because the
    /// tint is looked up regardless.
    /// </summary>
    public required IReadOnlyDictionary<SkillIconViewModel.SkillUpgradeState, (Sprite Background, Color Color)> Looks { get; init; }

    public Sprite? Icon
    {
        set => SkillIcon.Sprite = value;
    }

    public SkillIconViewModel.SkillUpgradeState SkillUpgradeState
    {
        set
        {
            Background?.Sprite = Looks[value].Background;
            SkillIcon.Color = Looks[value].Color;
        }
    }
}
