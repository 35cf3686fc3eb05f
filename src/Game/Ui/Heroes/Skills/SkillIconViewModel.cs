using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>A skill's icon, tinted by whether the player has it.</summary>
public sealed class SkillIconViewModel : ComponentViewModelBase
{
    public enum SkillUpgradeState
    {
        Locked = 0,
        CanUpgrade = 1,
        MaxLevel = 2,

        /// <summary>The player has the skill until the mission ends.</summary>
        Lent = 3,

        /// <summary>The player lacks the skill, and its hero is only on loan.</summary>
        LentHero = 4,
    }

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("SkillUpgradeState")]
    public IReactiveProperty<SkillUpgradeState> SkillState { get; } = new ReactiveProperty<SkillUpgradeState>();
}
