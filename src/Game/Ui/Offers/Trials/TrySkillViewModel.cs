using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Offers.Trials;

/// <summary>An offer to try a skill.</summary>
public sealed class TrySkillViewModel : TrialViewModel
{
    public SkillPreviewViewModel Skill { get; } = new();
}
