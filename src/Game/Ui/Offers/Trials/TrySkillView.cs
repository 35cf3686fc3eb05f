using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Offers.Trials;

/// <summary>Shows the skill that can be tried.</summary>
public sealed class TrySkillView : TrialView<TrySkillViewModel>
{
    public required SkillPreviewView SkillPreviewView { get; init; }

    protected override void OnBind()
    {
        base.OnBind();
        SkillPreviewView.Bind(ViewModel.Skill);
    }
}
