using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Offers.Previews;

/// <summary>Shows a featured skill.</summary>
public sealed class OneTimeOfferView : OfferView<OneTimeOfferViewModel>
{
    public required SkillPreviewView SkillPreviewView { get; init; }

    protected override void OnBind()
    {
        base.OnBind();
        SkillPreviewView.Bind(ViewModel.Skill);
    }
}
