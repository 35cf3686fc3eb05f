using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Offers.Previews;

/// <summary>A preview of the skill that the campaign features after a level.</summary>
public sealed class OneTimeOfferViewModel : OfferViewModel
{
    public SkillPreviewViewModel Skill { get; } = new();
}
