using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Offers.Previews;

/// <summary>Shows the starter pack's skill and countdown.</summary>
public sealed class StarterPackHyperCasualView : OfferView<StarterPackHyperCasualViewModel>
{
    public required Label TimerLabel { get; init; }

    public required SkillPreviewView SkillPreviewView { get; init; }

    public string TimeLeft
    {
        set => TimerLabel.Text = value;
    }

    protected override void OnBind()
    {
        base.OnBind();
        SkillPreviewView.Bind(ViewModel.Skill);
    }
}
