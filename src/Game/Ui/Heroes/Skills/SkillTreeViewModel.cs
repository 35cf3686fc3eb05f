using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>The skill tree of a hero or a gadget.</summary>
public sealed class SkillTreeViewModel : ComponentViewModelBase
{
    /// <summary>The nodes by tier, roots first.</summary>
    public IReadOnlyList<IReadOnlyList<SkillViewModel>> Skills { get; set; } = [];

    public IEnumerable<SkillViewModel> Nodes => Skills.SelectMany(static tier => tier);

    /// <summary>Executed with the owner's id once <see cref="Skills"/> is complete.</summary>
    public INotifyCommand<string> UpdateSkillTree { get; } = new NotifyCommand<string>();

    public SkillDetailsViewModel SkillDetailsViewModel { get; } = new();

    /// <summary>Executed with a skill's id after its details were shown.</summary>
    public INotifyCommand<string> SelectSkillSlot { get; } = new NotifyCommand<string>();

    public IActionCommand HideSkillDetails { get; } = new ActionCommand();

    public IActionCommand ShowSkillDetails { get; } = new ActionCommand();
}
